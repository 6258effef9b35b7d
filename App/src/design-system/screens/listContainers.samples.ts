/*
 * Shows both list containers with the same coin cards: vertical with a full heading, then
 * horizontal with a title only. `fromCode` takes the component itself and its props, not a node
 * name.
 */
import { createElement } from 'react';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { fromCode, type Samples } from '@/design-system/frame/samples';
import { ListContainer, RNListContainer } from './listContainers';

/**
 * The cards are passed as an array, so React needs a key on each; the names serve as keys and must
 * stay unique.
 */
const children = ['Bitcoin', 'Ethereum', 'Polkadot', 'Cosmos', 'Solana'].map((name) =>
  createElement(
    Card,
    { key: name, color: 'black02_blue10', radius: 'md', p: 'sm' },
    createElement(Text, { weight: 700 }, name),
  ),
);

export const samples: Samples = {
  title: 'Lists from code',
  about: 'They hold whatever a screen draws.',
  nodes: [
    fromCode(RNListContainer, {
      title: 'Coins',
      subTitle: 'What others hold',
      pillLabel: 'View All',
      onCTAClick: () => {},
      children: children.slice(0, 2),
    }),
    fromCode(RNListContainer, { title: 'To the side', ishorizontal: true, children }),
    fromCode(ListContainer, { title: 'Under a title alone', isHorizontal: true, children }),
  ],
};
