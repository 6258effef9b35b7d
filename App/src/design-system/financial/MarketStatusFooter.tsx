/*
 * Puts a title and a percentage in one row inside a card. The title takes the free width and is
 * kept to one line, which holds the figure at the right edge.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { type Paddings, space } from '@/design-system/theme/spacing';
import type { TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { ChangeText } from './kit/ChangeText';

/**
 * Whatever is not one of the four properties below is collected as `paddings` and spread on the
 * card.
 */
export interface MarketStatusFooterProps extends Paddings {
  percentChange: string | number;
  /**
   * Empty by default. Its flexible box is drawn even then, so the figure keeps its place.
   */
  title?: string;
  titleVariant?: TextVariant;
  titleColor?: TextColour;
}

/** How the whole market moves, in a line under its list. */
export const MarketStatusFooter = widget<MarketStatusFooterProps>(
  'MarketStatusFooter',
  {},
  ({ percentChange, title = '', titleVariant = 'body', titleColor = 'white', ...paddings }) => (
    <Card {...paddings}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: space(2), marginTop: space(1) }}>
        <View style={{ flex: 1 }}>
          <Text variant={titleVariant} color={titleColor} weight={700} numberOfLines={1}>
            {title}
          </Text>
        </View>
        <ChangeText value={percentChange} variant="value3" weight={800} />
      </View>
    </Card>
  ),
);
