/*
 * Checks where the card's two figures come from and how little of the page a new price touches.
 * `draw` puts the card on the page and returns a setter for the store, so each test changes the
 * store and then looks at the document.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AssetCard } from './AssetCard';
import { draw } from './testing';

const btc = {
  coinSymbol: 'btc',
  coinName: 'Bitcoin',
  price: '100',
  priceStateKey: 'btc.price',
  percentChange: -2.5,
  percentageStateKey: 'btc.change',
};
/** The texts of the figures, which come after the initial in place of a logo and the two names. */
const figures = () => [...document.querySelectorAll('[dir=auto]')].slice(3).map((text) => text.textContent);

test('figures come from the store, or from the layout if the store has none or a price of 0', () => {
  const set = draw(<AssetCard {...btc} />);
  // The change of -2.5 is written without its sign.
  expect(figures()).toEqual(['₹100', '2.50%']);
  set({ btc: { price: '2,22,411', change: 0 } });
  expect(figures()).toEqual(['₹2,22,411', '0.00%']);
  expect(screen.getByLabelText('0.00%')).toBeTruthy();
  // A price of 0 counts as missing and gives way to the layout's 100, whereas the change of 0
  // above was shown as a figure.
  set({ btc: { price: 0, change: 1 } });
  expect(figures()).toEqual(['₹100', '1.00%']);
});

test('a price that moves changes its own text and nothing else', async () => {
  const set = draw(<AssetCard {...btc} />, { btc: { price: '100', change: 1 } });
  const changed: Node[] = [];
  const watcher = new MutationObserver((records) => changed.push(...records.map(({ target }) => target)));
  watcher.observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true });
  set({ btc: { price: '101', change: 1 } });
  // Mutation records arrive in a microtask. Without this wait, `disconnect` would throw away the
  // pending ones and the list would stay empty.
  await Promise.resolve();
  watcher.disconnect();
  expect(changed.map((node) => node.textContent)).toEqual(['₹101']);
});
