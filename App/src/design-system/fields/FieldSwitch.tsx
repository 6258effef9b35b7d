import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { PressableView } from '@/design-system/frame/PressableView';
import { space } from '@/design-system/theme/spacing';
import type { IconName, TextColour } from '@/design-system/theme/vocabulary';

export interface FieldSwitchProps {
  /** Label of a switch at the end of the field, which changes its unit, for example. */
  switchLabel?: string;
  switchIcon?: IconName;
  /** A text in place of the switch's label and icon. */
  rightText?: string;
  rightTextColor?: TextColour;
  onSwitchPress?: (event: unknown) => unknown;
  switchLabelAccessLabel?: string;
}

export function FieldSwitch({ switchLabel, rightText, rightTextColor, ...props }: FieldSwitchProps) {
  const label = rightText || switchLabel;
  if (!label) return null;
  return (
    <PressableView
      accessibilityLabel={props.switchLabelAccessLabel ?? label}
      onClick={(event) => props.onSwitchPress?.(event)}
      style={{ flexDirection: 'row', alignItems: 'center', gap: space(1), marginRight: space(4) }}
    >
      <Text variant="label2" weight={700} color={rightText ? (rightTextColor ?? 'grey01_black04') : 'blue01'}>
        {label}
      </Text>
      {!rightText && <Icon name={props.switchIcon ?? 'sort'} size="xxs" />}
    </PressableView>
  );
}
