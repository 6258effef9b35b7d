import { expect, test } from 'vitest';
import { articleAddress } from './articles';

const article = (link?: string) => [{ id: 7, link }];
const tree = [
  { id: 1, articles: article('top') },
  {
    id: 2,
    topics: [
      null,
      { id: 3, articles: article('part') },
      { id: 4, topics: [{ id: 1 }, { id: 5, articles: article('') }] },
    ],
  },
];

test.each([
  ['a topic before a smaller one of the same number', 1, tree, 'top'],
  ['a part of a topic, whose number comes as a text', '3', tree, 'part'],
  ['an article without an address in the list', 5, tree, 'found'],
  ['a topic that the list lacks', 9, tree, 'found'],
  ['a list that is still to come', 1, undefined, 'found'],
])('the address of an article: %s', (_, topic_id, topics, address) => {
  expect(articleAddress({ id: 7, topic_id, heading: 'KYC', link: 'found' }, topics)).toBe(address);
});
