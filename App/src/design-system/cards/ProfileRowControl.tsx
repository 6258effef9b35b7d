import type { ViewStyle } from 'react-native';
import { Pills } from '@/design-system/basics/Pills';
import { RadioButton } from '@/design-system/fields/RadioButton';
import { Switch } from '@/design-system/fields/Switch';
import type { PillVariant } from '@/design-system/theme/vocabulary';

export interface ProfileRowControlProps {
  isHaveSwitch?: boolean;
  isSwitchActive?: boolean;
  /** Without it the switch shows the state of its row, which a press on the row changes. */
  onSwitchClick?: (event?: unknown) => unknown;
  switchAccessLabel?: string;
  radio?: boolean;
  isRadioSelected?: boolean;
  isRadioDisabled?: boolean;
  radioValue?: unknown;
  radioPointerEvents?: ViewStyle['pointerEvents'];
  /** Without it the circle only shows whether its row is chosen. */
  onRadioSelect?: (value: unknown) => unknown;
  pill?: boolean;
  pillLabel?: string;
  pillVariant?: PillVariant;
  isPillDisabled?: boolean;
  pillGhostPadding?: boolean;
  onPillClick?: (label: string) => unknown;
}

/** The control of a row: a switch, a radio button or a pill. */
export const ProfileRowControl = ({ title, ...row }: ProfileRowControlProps & { title?: string }) => (
  <>
    {row.isHaveSwitch && (
      <Switch
        isActive={row.isSwitchActive === true}
        accessibilityLabel={row.switchAccessLabel ?? title}
        onClick={row.onSwitchClick}
      />
    )}
    {row.radio && (
      <RadioButton
        isSelected={row.isRadioSelected}
        isDisabled={row.isRadioDisabled}
        value={row.radioValue}
        pointerEvents={row.radioPointerEvents}
        accessibilityLabel={title}
        onClick={row.onRadioSelect}
      />
    )}
    {row.pill && (
      <Pills
        label={row.pillLabel}
        variant={row.pillVariant}
        isDisabled={row.isPillDisabled}
        hasGhostPadding={row.pillGhostPadding}
        onClick={row.onPillClick}
      />
    )}
  </>
);
