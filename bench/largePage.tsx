/*
 * Checks how precisely a large page follows the store, and what that costs beside a page written
 * by hand. The page has 100 groups of ten nodes: the group itself, a value from a data hook, a
 * live price and seven plain texts. For each kind of write, one write is counted in hook runs and
 * drawn widgets, then series of writes are timed on both pages. The entries and registries must be
 * prepared before anything is drawn.
 */
import { type DataHook, fragment, type LayoutNode } from '@/core/layout';
import { appendEntry, setEntries } from '@/data/store/entries';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { useExpressionHook } from '@/sdui/hooks/expressions';
import { install } from '@/sdui/kit/registries';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import type { Figure } from './figure';
import { ran, Selected, Value } from './followers';
import { compare, draw, writing } from './harness';

const Group = widget('Group', {}, ({ children }) => {
  ran.widgets += 1;
  return <Card>{children}</Card>;
});

/**
 * Passes its arguments and its result through unchanged, so the expression hook works as usual
 * while its runs are counted.
 */
const useCounted: DataHook = (...args) => {
  ran.hooks += 1;
  return useExpressionHook(...args);
};

const groups = Array.from({ length: 100 }, (_, i) => ({
  typed: `state_${i}_main`,
  coin: `coin${i}`,
  price: `localState.componentState.allCoins.coin${i}.buy_rate`,
}));
const texts = ['one', 'two', 'three', 'four', 'five', 'six', 'seven'];

/** 1,000 nodes: each group holds what the user typed, fed by a data hook, a live price, and plain texts. */
export const nodes = groups.map(({ typed, price }): LayoutNode => {
  // For group 7 the expression is state_7_main_exp: the name of the entry with the suffix that
  // expressions use for a token.
  const attributes = { expression: `${typed}_exp`, expressionKey: 'text' };
  return {
    type: 'group',
    uid: typed,
    subComponents: [
      { type: 'value', hookType: 'DYNAMIC', hookIdentifier: 'useCounted', attributes },
      { type: 'value', attributes: { stateKey: price } },
      ...texts.map((text) => ({ type: 'value', attributes: { text } })),
    ],
  };
});

export function prepare() {
  install([fragment({ components: { group: () => Group, value: () => Value }, hooks: { useCounted } })]);
  setEntries({
    allCoins: Object.fromEntries(groups.map(({ coin }) => [coin, { buy_rate: '1.5', sell_rate: '1.4' }])),
    ...Object.fromEntries(groups.map(({ typed }) => [typed, { value: '1', error: '' }])),
  });
}

/**
 * One step as large as the list draws the whole page at once. Otherwise nodes that arrive later
 * would be counted as the effect of a write.
 */
const byEngine = <LayoutNodes nodes={nodes} steps={{ size: nodes.length, wait: 0 }} />;
/**
 * Has to show the same texts in the same order as the nodes, since compare throws when the two
 * pages differ in their text.
 */
const byHand = groups.map(({ typed, price }) => (
  <Card key={typed}>
    <Selected path={`localState.componentState.${typed}.value`} />
    <Selected path={price} />
    {texts.map((text) => (
      <Text key={text}>{text}</Text>
    ))}
  </Card>
));

/**
 * Next to each write stand the exact numbers of hook runs and drawn widgets that it may cause.
 * More means that widgets follow entries they do not show, fewer that a change was missed.
 */
const writes = [
  {
    name: 'a keystroke',
    // Of the 100 typed entries this touches one, which a single data hook reads.
    write: (n: number) => setEntries({ state_7_main: { value: `${n}`, error: '' } }),
    hooks: 1,
    widgets: 1,
  },
  {
    name: 'a tick of two prices',
    // Two coins change in one write, so two price widgets are drawn and no expression is computed
    // again.
    write: (n: number) =>
      appendEntry('allCoins', { coin3: { buy_rate: `${n}` }, coin8: { buy_rate: `${n}` } }),
    hooks: 0,
    widgets: 2,
  },
  { name: 'an unrelated write', write: (n: number) => setEntries({ other: n }), hooks: 0, widgets: 0 },
];

export async function largePage(): Promise<Figure[]> {
  prepare();
  const figures: Figure[] = [];
  for (const { name, write, hooks, widgets } of writes) {
    await draw(() => byEngine);
    // The first drawing has counted all hooks and widgets; only what the write causes may remain.
    Object.assign(ran, { hooks: 0, widgets: 0 });
    // -1 differs from the prepared '1' and from the numbers 0 to 49 that writing uses, so it is a
    // real change.
    write(-1);
    await null;
    figures.push(
      { what: `hooks run by ${name}`, measured: ran.hooks, bound: { exactly: hooks } },
      { what: `widgets drawn by ${name}`, measured: ran.widgets, bound: { exactly: widgets } },
      {
        what: `${name}, beside a selector a row`,
        ...(await compare(
          () => writing(byEngine, write),
          () => writing(byHand, write),
        )),
        unit: 'ms',
        bound: { times: 2 },
      },
    );
  }
  return figures;
}
