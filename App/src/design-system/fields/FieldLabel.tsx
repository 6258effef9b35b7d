import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import type { TextColour, TextVariant } from '@/design-system/theme/vocabulary';

export interface FieldLabelProps {
  title?: string;
  labelColor?: TextColour;
  isTitleCenter?: boolean;
  /** At the right end, when both of its texts are given. */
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

/** The line over a field: what belongs into it. */
export function FieldLabel({ title, labelColor = 'grey01', topRightText: right, ...props }: FieldLabelProps) {
  if (!title) return null;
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
      <Text variant="label1" weight={700} color={labelColor} flexShrink={1}>
        {title}
      </Text>
      {!!right?.title && !!right.value && (
        <View style={{ flexDirection: 'row', alignItems: 'flex-end', gap: space(1) }}>
          <Text variant={right.titleVariant ?? 'label2'} weight={700} color={right.titleColor ?? 'grey01'}>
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
