import { createElement, useEffect, useState } from 'react';
import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { AnimatedCard, type AnimatedCardProps } from './AnimatedCard';
import { Text } from './Text';

const look = { color: 'blue06', radius: 'lg', p: 'sm' } as const;

/** Mounts the card again every three seconds, because a card that has faded out does not come back. */
function Again(props: AnimatedCardProps) {
  const [key, setKey] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setKey((key) => key + 1), 3000);
    return () => clearInterval(timer);
  }, []);
  return createElement(AnimatedCard, { key, ...props });
}

export const samples: Samples = {
  title: 'Card that comes and goes',
  about: 'It follows a value in the store.',
  state: { gallery_offer: 'Gold' },
  nodes: [
    fromCode(AnimatedCard, {
      ...look,
      displayStateKey: 'localState.componentState.gallery_offer',
      children: createElement(Text, { color: 'black01' }, 'There is an offer'),
    }),
    named(
      'It grows and fades',
      fromCode(Again, {
        ...look,
        fadeOutAndScale: true,
        scaleValue: 1.5,
        delay: 1500,
        children: createElement(Text, { color: 'black01' }, 'Goodbye'),
      }),
    ),
  ],
};
