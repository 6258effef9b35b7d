/*
 * Draws a news card as one line, with the picture at the left and the texts beside it. NewsCard
 * chooses it for the horizontal variant and hands over its other props, of which reads, the badge
 * and the film are not used here. Texts that are empty are left out, and the dot needs both an
 * author and an age to stand between.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { NewsVariantProps } from './NewsCard';

/**
 * Serves as width and height, so the picture is a square; "cover" crops an image of another shape
 * instead of stretching it.
 */
const PICTURE = 74;
const small = { variant: 'label2', weight: 700, color: 'grey01_black04' } as const;

/** The horizontal news card, for lists. */
export function NewsRow({ title, image, author, passedTime, ...props }: NewsVariantProps) {
  // The dot is a plain view and needs a colour value from the theme, while Card and Text take
  // colour names.
  const { card } = useTheme();
  return (
    <Card
      color="black01"
      p="sm"
      gap={space(3)}
      flexDirection="row"
      alignItems="center"
      hasTopRadius={props.borderRadiusTop}
      hasBottomRadius={props.borderRadiusBottom}
      role={props.onClick && 'button'}
      onClick={props.onClick}
      testId={props.testId}
    >
      <Picture
        addresses={[image]}
        resizeMode="cover"
        style={{ width: PICTURE, height: PICTURE, borderRadius: 12 }}
      />
      <View style={{ flex: 1, gap: space(1) }}>
        {!!title && (
          <Text variant="title3" accessibilityLabel={props.titleAccessLabel}>
            {title}
          </Text>
        )}
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space(2) }}>
          {!!author && (
            <Text {...small} accessibilityLabel={props.authorAccessLabel}>
              {author}
            </Text>
          )}
          {!!author && !!passedTime && (
            <View style={{ width: 4, height: 4, borderRadius: 2, backgroundColor: card.black03 }} />
          )}
          {!!passedTime && (
            <Text {...small} accessibilityLabel={props.passedTimeAccessLabel}>
              {passedTime}
            </Text>
          )}
        </View>
      </View>
    </Card>
  );
}
