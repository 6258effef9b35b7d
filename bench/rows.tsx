/*
 * Draws 200 rows through the engine and again as hand-written elements of the same widgets, so
 * that the difference is the cost of turning nodes into elements. Each row is a card with four
 * texts, 1,000 widgets in all. The engine may take one and a half times as long.
 */
import type { LayoutNode } from '@/core/layout';
import { Card } from '@/design-system/basics/Card';
import { basics } from '@/design-system/basics/fragment';
import { Text } from '@/design-system/basics/Text';
import { renderNode } from '@/sdui/core/renderNode';
import { install } from '@/sdui/kit/registries';
import type { Figure } from './figure';
import { compare, draw } from './harness';

/**
 * Row 7 reads Bitcoin, BTC, ₹7 and 0.7 %.
 */
const rows = Array.from({ length: 200 }, (_, i) => ['Bitcoin', 'BTC', `₹${i}`, `${i / 10} %`]);

const nodes = rows.map(
  (texts, i): LayoutNode => ({
    type: 'cardContainer',
    uid: `row${i}`,
    attributes: { color: 'black1', p: 'sm' },
    subComponents: texts.map((text) => ({
      type: 'text',
      attributes: { variant: 'body', color: 'white', text },
    })),
  }),
);

export const byEngine = () => {
  // elements are kept for each place: in a new one the nodes are drawn as if they had just arrived
  const place = {};
  return nodes.map((node, i) => renderNode(node, i, place));
};

/**
 * Mirrors the attributes of the nodes. The third text holds the row's number and is therefore
 * unique as a key, which the first two are not.
 */
const byHand = () =>
  rows.map((texts) => (
    <Card key={texts[2]} color="black1" p="sm">
      {texts.map((text) => (
        <Text key={text} variant="body" color="white">
          {text}
        </Text>
      ))}
    </Card>
  ));

export async function renderedRows(): Promise<Figure[]> {
  // The engine looks up both types by name, so they must be registered before the first drawing.
  install([basics]);
  const times = await compare(
    () => draw(byEngine),
    () => draw(byHand),
  );
  return [
    { what: '200 rows by the engine, beside the same by hand', ...times, unit: 'ms', bound: { times: 1.5 } },
  ];
}
