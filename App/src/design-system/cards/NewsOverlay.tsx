/*
 * Draws a news card as a picture with the headline on top, and with an optional bar below it. The
 * caller passes the aspect ratio. Whether the card is a film is settled first, since that decides
 * both what a press does and whether the play mark is drawn. The remaining props travel on as one
 * object, from which the bar takes its own.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { FullWidth } from '@/design-system/basics/FullWidth';
import { Gradient } from '@/design-system/basics/Gradient';
import { Icon } from '@/design-system/basics/Icon';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { PlayMark } from '@/design-system/slides/PlayMark';
import { playVideo } from '@/design-system/slides/playVideo';
import { space } from '@/design-system/theme/spacing';
import type { NewsVariantProps } from './NewsCard';

/** A large picture with the headline on it, or a film. */
export function NewsOverlay({
  aspectRatio,
  title,
  image,
  ...props
}: NewsVariantProps & { aspectRatio: number }) {
  const { videoId, onYoutubeVideoClick } = props;
  // A plain truth test would refuse the number 0, which is allowed here as an id and counts as a
  // film.
  const isFilm = videoId !== undefined && videoId !== null && videoId !== '';
  // A film never calls onClick: its own handler wins, and without one playVideo gets the id. If
  // there is neither a film nor an onClick, this is undefined and the card has no button role.
  const press = isFilm
    ? () => (onYoutubeVideoClick ? onYoutubeVideoClick() : playVideo(videoId))
    : props.onClick;
  // The picture is laid out absolutely and takes no room, so the ratio sets the height: at 1.6, a
  // width of 320 gives 200. It must come before the gradient, the play mark and the title, because
  // later siblings are drawn over earlier ones.
  return (
    <Card
      color="black19"
      isOverflowHidden
      hasTopRadius={props.borderRadiusTop}
      hasBottomRadius={props.borderRadiusBottom}
      role={press && 'button'}
      applyScalingFeedback={false}
      applyHapticFeedback
      onClick={press}
      testId={props.testId}
    >
      <FullWidth>
        <View style={{ aspectRatio, justifyContent: 'flex-end' }}>
          <Picture addresses={[image]} resizeMode="cover" style={StyleSheet.absoluteFill} />
          <Gradient
            colours={['#12131900', '#12131933', '#121319A1', '#121319BF']}
            locations={[0, 0.5, 0.9, 1]}
          />
          {isFilm && <PlayMark size="lg" />}
          {!!title && (
            <View style={{ padding: space(4) }}>
              <Text
                variant={props.titleVariant ?? 'value4'}
                weight={props.titleWeight ?? 800}
                color="white_white"
                accessibilityLabel={props.titleAccessLabel}
              >
                {title}
              </Text>
            </View>
          )}
        </View>
      </FullWidth>
      {props.hasBottomBar && <BottomBar {...props} />}
    </Card>
  );
}

/**
 * The default colour replaces only undefined; null passes through it and becomes green08 below.
 * The left view is drawn even without an author, so that space-between still keeps the icon and
 * the reads at the right edge.
 */
function BottomBar({
  author,
  reads,
  bottomIcon,
  bottomBarColor = 'peach_secondary07',
  ...props
}: NewsVariantProps) {
  const look = { variant: 'value4', weight: 700, color: props.bottomBarTextColor ?? 'black03' } as const;
  return (
    <Card
      color={bottomBarColor ?? 'green08'}
      radius="zero"
      px="sm"
      py="xs"
      gap={space(2)}
      flexDirection="row"
      justifyContent="space-between"
    >
      <View style={{ flexShrink: 1 }}>
        {!!author && (
          <Text {...look} accessibilityLabel={props.authorAccessLabel}>
            {author}
          </Text>
        )}
      </View>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: space(1) }}>
        {bottomIcon && <Icon name={bottomIcon} size="xxs" sameForLight />}
        {!!reads && (
          <Text {...look} accessibilityLabel={props.readsAccessLabel}>
            {reads}
          </Text>
        )}
      </View>
    </Card>
  );
}
