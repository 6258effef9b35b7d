/*
 * Draws a news card as a tile of fixed width: the picture on top, then the title with the reads
 * beside it, and the author at the bottom. NewsCard uses it when no variant is given. The badge
 * needs both a title and a variant, and hangs over the lower edge of the picture without taking
 * room. Reads made only of blanks are not drawn.
 */
import { View } from 'react-native';
import { Badge } from '@/design-system/basics/Badge';
import { Card } from '@/design-system/basics/Card';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import type { NewsVariantProps } from './NewsCard';

/**
 * Shared by the card and its picture, so that both stay equally wide.
 */
const WIDTH = 286;
/**
 * With the default height of 266, 111 are left for the texts. Their view grows into that space and
 * pushes the author down; longer texts make the tile taller, because the height is only a minimum.
 */
const PICTURE = 155;

/** The vertical news card, for rows that scroll sideways. */
export const NewsTile = ({ title, image, author, reads, height = 266, ...props }: NewsVariantProps) => (
  <Card
    color="black01"
    width={WIDTH}
    minHeight={height}
    role={props.onClick && 'button'}
    onClick={props.onClick}
    testId={props.testId}
  >
    <View>
      <Picture
        addresses={[image]}
        resizeMode="cover"
        style={{ width: WIDTH, height: PICTURE, borderRadius: 12 }}
      />
      {!!props.badgeTitle && props.badgeVariant && (
        <View style={{ position: 'absolute', left: space(4), bottom: -space(2) }}>
          <Badge variant={props.badgeVariant} accessibilityLabel={props.badgeTitleAccessLabel}>
            {props.badgeTitle}
          </Badge>
        </View>
      )}
    </View>
    <View style={{ flexGrow: 1, justifyContent: 'space-between', padding: space(4), gap: space(2) }}>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: space(2) }}>
        {!!title && (
          <Text variant="value4" numberOfLines={2} flexShrink={1} accessibilityLabel={props.titleAccessLabel}>
            {title}
          </Text>
        )}
        {!!reads?.trim() && (
          <View>
            <Text
              variant="value4"
              weight={800}
              color="grey01_black04"
              accessibilityLabel={props.readsAccessLabel}
            >
              {reads}
            </Text>
          </View>
        )}
      </View>
      {!!author && (
        <Text
          variant="value4"
          weight={800}
          color="grey01_black04"
          accessibilityLabel={props.authorAccessLabel}
        >
          {author}
        </Text>
      )}
    </View>
  </Card>
);
