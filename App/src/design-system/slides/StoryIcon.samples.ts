/*
 * Samples of the ring in both states and of a larger icon. `press` is passed whole as the actions,
 * since the handler here is simply `onClick`.
 */
import { node } from '@/core/nodes';
import { picture, press, row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Story icon',
  about: 'Its ring is coloured until the story has been watched.',
  nodes: [
    row(
      node('storyIcon', { imageUrl: picture('story_1'), actions: press }),
      node('storyIcon', { imageUrl: picture('story_2'), isWatched: true, actions: press }),
      node('storyIcon', { imageUrl: picture('story_3'), size: 'xl', actions: press }),
    ),
  ],
};
