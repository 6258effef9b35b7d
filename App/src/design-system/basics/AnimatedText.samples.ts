import { makeMutable } from 'react-native-reanimated';
import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

const textList = [
  'Buy Bitcoin from ₹100',
  'Invest in US stocks',
  'Earn up to 8.5% a year with fixed deposits',
];
const look = { textHeight: 32, textColor: 'white', textVariant: 'title1' } as const;

export const samples: Samples = {
  title: 'Moving texts',
  about: 'Texts that take turns, and texts that follow an animated value.',
  nodes: [
    named('In turn', node('animatedText', { textList, ...look })),
    named('The first one alone', node('animatedText', { textList, ...look, isTextAnimation: false })),
    named(
      'Cut',
      node('animatedText', { textList: textList.slice(2), ...look, width: 200, numberOfLines: 1 }),
    ),
    named('An animated value', node('sharedText', { sharedValue: makeMutable('₹1,23,456.70'), weight: 800 })),
  ],
};
