/*
 * Sample of a story with its close icon: three pictures as high as the 480 screen, with no
 * duration given, so the default applies.
 */
import { node } from '@/core/nodes';
import { picture, type Samples, screen } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Stories',
  about: 'Pictures that go on by themselves.',
  nodes: [
    screen(
      480,
      node(
        'storyCarousel',
        { headerShown: true },
        ...['story_1', 'story_2', 'story_3'].map((name) =>
          node('image', { src: picture(name), isFullWidth: true, height: 480 }),
        ),
      ),
    ),
  ],
};
