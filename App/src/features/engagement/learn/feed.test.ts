import { beforeAll, expect, test } from 'vitest';
import { text } from '@/core/nodes';
import { installRegistries } from '@/shell/registries';
import { grown, isSpecial, newFeed, turningPoint } from './feed';

beforeAll(installRegistries);

test.each([
  [1, 1],
  [3, 2],
  [5, 2],
  [20, 11],
])('with %d entries, more are loaded when the user reaches page %d, counted from 0', (count, page) => {
  expect(turningPoint(count)).toBe(page);
});

const kinds = ['article', 'quiz', 'poll', 'reel'];
test.each([
  ['a link', { navigation: 'LEARN', id: '42' }, { crypto_byte_id: 42, byte_types: kinds }],
  [
    'a page that is loaded again',
    { byteTypes: 'quiz,poll', articleId: '7', activeType: '' },
    { crypto_byte_id: 7, byte_types: ['quiz', 'poll'] },
  ],
  ['a tab that has what is meant for others', { navigation: 'LEARN', screen: 'HOME', id: '' }, {}],
])('%s asks for what it names', (_, params, variables) => {
  expect(newFeed(params).variables).toEqual(variables);
  expect(isSpecial(params)).toBe(Object.keys(variables).length > 0);
});

const byte = (id: number) => ({ crypto_byte_id: id, heading: `Entry ${id}`, author: null });
const answer = (...ids: number[]) => ({
  byteLayout: { components: ids.map((id) => text(`Page ${id}`)) },
  items: ids.map(byte),
  hasData: true,
});
const pairs = ({ entries }: ReturnType<typeof newFeed>) =>
  entries.map(({ node, byte }) => [node.attributes?.text, byte.heading]);

test('a page that cannot be drawn is left out, and one that comes twice is shown once', () => {
  const first = answer(1, 2, 3, 4);
  first.byteLayout.components.splice(1, 2, null as never, { type: 'hologram' } as never);
  const feed = grown(newFeed({}), first);
  expect(pairs(feed)).toEqual([
    ['Page 1', 'Entry 1'],
    ['Page 4', 'Entry 4'],
  ]);
  const more = grown(feed, answer(4, 5));
  expect(pairs(more).slice(1)).toEqual([
    ['Page 4', 'Entry 4'],
    ['Page 5', 'Entry 5'],
  ]);
  expect([more.sent, more.isOpen]).toEqual([6, true]);
  // an empty answer ends the feed: otherwise the user would wait at its end for ever
  expect(grown(more, answer()).isOpen).toBe(false);
});
