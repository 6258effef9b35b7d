import { node, text } from '@/core/nodes';
import { film, named, picture, press, type Samples } from '@/design-system/frame/samples';

const known = { videoId: 'M7lc1UVf-VE', thumbnailUrl: picture('banner_4'), apiKey: 'none' };

export const samples: Samples = {
  title: 'Films',
  about: 'Films of the public video site, and films behind a card.',
  nodes: [
    named('A press plays it', node('video', known), node('videoCard', { ...known, radius: 32 })),
    named(
      'Behind a card',
      node(
        'videoCardContainer',
        {
          videoLink: film('market'),
          backgroundImage: picture('story_5'),
          color: 'black19',
          colorOpacity: '80',
          muted: true,
          p: 'lg',
          minHeight: 160,
          justifyContent: 'flex-end',
          actions: press,
        },
        text('Words on a film', { variant: 'header3', weight: 800, color: 'white_white' }),
      ),
    ),
    named('Without a film', node('videoCardContainer', { color: 'black02', p: 'lg' }, text('A card'))),
  ],
};
