import { View } from 'react-native';
import { Image } from '@/design-system/basics/Image';
import { Margin } from '@/design-system/basics/Margin';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { useReelPage } from '@/design-system/slides/reelPage';
import { StoryCarousel } from '@/design-system/slides/StoryCarousel';
import { VerticalGestureView } from '@/design-system/slides/VerticalGestureView';
import { space } from '@/design-system/theme/spacing';
import { type CryptoByte, type Pictures, pictureOf, shareByte } from './bytes';

export interface StoryCardProps {
  item: CryptoByte & { meta_data?: readonly { story_banners?: Pictures }[] };
  onStoryEnd?: () => unknown;
}

/** The feed's header lies over the page, and its share button reaches furthest down. */
const BELOW_HEADER = space(37);

/** A few pictures that follow each other on a page of the feed. */
export const StoryCard = widget<StoryCardProps>(
  'StoryCard',
  { required: ['item'] },
  ({ item, onStoryEnd }) => {
    const { isPaused } = useReelPage();
    return (
      // dark in both themes, to match the shade under the carousel's lines
      <VerticalGestureView
        theme="dark"
        displayBackgroundGrid
        footerIndex={1}
        bottomPostion="flex-end"
        bottomMargin="6b"
        bottomPaddingX="4b"
      >
        <View style={{ height: BELOW_HEADER }} />
        <StoryCarousel pausedValue={isPaused} onStoryEnd={onStoryEnd}>
          {item.meta_data?.map(({ story_banners }, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
            <View key={i} style={{ alignItems: 'center' }}>
              <Margin margin="xl" />
              <Text variant="header3" textAlign="center">
                {item.heading}
              </Text>
              <Margin margin="lg" />
              <Image src={pictureOf(story_banners) ?? ''} width={300} />
            </View>
          ))}
        </StoryCarousel>
        <Pills
          label="Share Story"
          icon="share_white"
          variant="quinary"
          isBorder
          onClick={() => shareByte(item)}
        />
      </VerticalGestureView>
    );
  },
);
