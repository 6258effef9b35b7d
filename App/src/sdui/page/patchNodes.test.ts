import { expect, test } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { patchNodes } from './patchNodes';

test('a page with changed nodes keeps everything that holds none of them', () => {
  const named = (componentIdentifier: string, ...subComponents: LayoutNode[]): LayoutNode => ({
    componentIdentifier,
    subComponents,
    type: 'view',
  });
  const nodes = [named('card', named('price'), named('advert')), named('list', named('row'))];
  const [card, list] = nodes;
  const patches = {
    price: (node: LayoutNode) => ({ ...node, attributes: { text: '₹5' } }),
    advert: () => null,
  };
  const changed = patchNodes(nodes, patches);
  expect(changed).toEqual([
    { ...card, subComponents: [{ ...named('price'), attributes: { text: '₹5' } }] },
    list,
  ]);
  expect(changed[1]).toBe(list);
  expect(patchNodes(nodes, { elsewhere: () => null })).toBe(nodes);
  expect(patchNodes(nodes, { view: () => null })).toEqual([]);
});
