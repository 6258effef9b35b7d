/*
 * Maps the names that layout nodes use to this folder's widgets. The carousels and story parts are
 * imported directly, while the film and pager widgets go through `later` with a dynamic import of
 * `./widgets`.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { BottomSheetCarousel } from './BottomSheetCarousel';
import { Carousel } from './Carousel';
import { StoryCarousel } from './StoryCarousel';
import { StoryCarouselItems } from './StoryCarouselItems';
import { StoryIcon } from './StoryIcon';

export const slides = fragment({
  components: {
    bottomSheetCarousel: () => BottomSheetCarousel,
    // Both names lead to the same widget.
    carouselContainer: () => Carousel,
    rnCarouselContainer: () => Carousel,
    storyCarousel: () => StoryCarousel,
    storyCarouselItems: () => StoryCarouselItems,
    storyIcon: () => StoryIcon,
    ...later(
      () => import('./widgets'),
      ['verticalGesture', 'verticalGestureView', 'video', 'videoCard', 'videoCardContainer'],
    ),
  },
});
