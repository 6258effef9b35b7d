/*
 * Draws a list entry with two lines, each with a title at either end, and a rule beneath. The
 * bottom right title is the change: its direction and its given colour settle one colour, which
 * the text and the arrow share. The other titles take their props as overrides of the defaults.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { directionOf } from '@/core/money/change';
import { Arrow } from '@/design-system/basics/Arrow';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';

export interface TopOptionCardProps {
  topLeftTitle?: ReactNode;
  topLeftTitleProps?: TextRecord;
  topRightTitle?: ReactNode;
  topRightTitleProps?: TextRecord;
  bottomLeftTitle?: ReactNode;
  bottomLeftTitleProps?: TextRecord;
  /** The change. Its arrow points up unless its colour is "marketDown"; a change of 0.00% has none. */
  bottomRightTitle?: ReactNode;
  /**
   * The colour in here also chooses the arrow, so a falling change has to come with "marketDown";
   * the sign in the text does not turn the arrow.
   */
  bottomRightTitleProps?: TextRecord;
  containerProps?: CardProps;
}

/** One of the top options in a list. */
export const TopOptionCard = widget<TopOptionCardProps>('TopOptionCard', {}, (card) => {
  const { text } = useTheme();
  // The title may be any node, so the direction is read from it here and only an exact 0 counts as
  // still.
  const isStill = directionOf(card.bottomRightTitle) === 0;
  // Stillness comes first: "0.00%" is white even if the caller asks for "marketDown". Otherwise
  // the caller's colour holds, with "marketUp" as the default. The text gets this colour after its
  // spread props, so that they cannot bring back another one and part it from the arrow.
  const color = isStill ? 'white' : (card.bottomRightTitleProps?.color ?? 'marketUp');
  return (
    <Card radius="zero" gap={4} {...card.containerProps}>
      <View style={ends}>
        <Text variant="title2" weight={700} {...card.topLeftTitleProps}>
          {card.topLeftTitle ?? ''}
        </Text>
        <Text variant="title3" weight={700} textAlign="right" {...card.topRightTitleProps}>
          {card.topRightTitle ?? ''}
        </Text>
      </View>
      <View style={ends}>
        <Text variant="label2" weight={700} color="grey01_black04" {...card.bottomLeftTitleProps}>
          {card.bottomLeftTitle ?? ''}
        </Text>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
          {!isStill && <Arrow isUp={color !== 'marketDown'} colour={text[color]} />}
          <Text variant="label2" weight={700} {...card.bottomRightTitleProps} color={color}>
            {card.bottomRightTitle ?? ''}
          </Text>
        </View>
      </View>
      <Hr color="black02" />
    </Card>
  );
});

/**
 * Pushes the two titles of a line to opposite edges and keeps at least 12 between them.
 */
const ends = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  gap: 12,
} as const;
