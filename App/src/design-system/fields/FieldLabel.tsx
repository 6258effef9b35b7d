import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import type { TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { FieldAlert } from './FieldAlert';

export interface FieldLabelProps {
  title?: string;
  labelColor?: TextColour;
  isTitleCenter?: boolean;
  /** Two texts at the right end. They are only shown if both are given. */
  topRightText?: {
    title?: string;
    titleColor?: TextColour;
    titleVariant?: TextVariant;
    value?: string;
    valueColor?: TextColour;
    valueVariant?: TextVariant;
  };
  /** A text at the right end that can be pressed. */
  topRightPillTitle?: string;
  topRightPillColor?: TextColour;
  topRightPillVariant?: TextVariant;
  topRightPillOnClick?: (event?: unknown) => void;
}

interface OwnProps extends FieldLabelProps {
  error?: string;
}

/**
 * The line above a field: its label or, in the same place, its error message. So nothing moves when an error appears.
 */
export function FieldLabel({
  title,
  error,
  labelColor = 'grey01_black04',
  topRightText: right,
  ...props
}: OwnProps) {
  const words = error || title;
  if (!words) return null;
  const isSpread = !!right || !!props.topRightPillTitle;
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'flex-end',
        justifyContent: isSpread ? 'space-between' : props.isTitleCenter ? 'center' : 'flex-start',
        gap: space(2),
        marginBottom: space(2),
      }}
    >
      <FieldAlert error={error} style={{ flexShrink: 1 }}>
        <Text variant="label1" weight={700} color={error ? 'error' : labelColor}>
          {words}
        </Text>
      </FieldAlert>
      {!!right?.title && !!right.value && (
        <View style={{ flexDirection: 'row', alignItems: 'flex-end', gap: space(1) }}>
          <Text
            variant={right.titleVariant ?? 'label2'}
            weight={700}
            color={right.titleColor ?? 'grey01_black04'}
          >
            {right.title}
          </Text>
          <Text variant={right.valueVariant ?? 'label2'} weight={700} color={right.valueColor}>
            {right.value}
          </Text>
        </View>
      )}
      {!!props.topRightPillTitle && (
        <Text
          variant={props.topRightPillVariant ?? 'label2'}
          weight={700}
          color={props.topRightPillColor ?? 'blue01'}
          onClick={props.topRightPillOnClick}
        >
          {props.topRightPillTitle}
        </Text>
      )}
    </View>
  );
}
