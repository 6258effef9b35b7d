/*
 * Tests which address an icon or coin is loaded from and what takes its place when loading fails.
 * The tests render a component, fire load or error events at the `img` element by hand, and read
 * the address that is shown next, so no picture has to be fetched.
 */
import { act, fireEvent, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { CoinIcon } from './CoinIcon';
import { Icon } from './Icon';

/**
 * Cuts off the host and the asset folder, so that the tables hold paths only. Addresses elsewhere
 * stay whole, and without an `img` the result is undefined.
 */
const shown = () => document.querySelector('img')?.src.replace(/^.*halcyra-static-assets/, '');
const fail = () => fireEvent.error(document.querySelector('img')!);

// The light suffix goes in front of the last extension, so `a.b/c.svg` becomes `a.b/c_light.svg`
// and the dot in the folder is left alone. An address with a query gets no light variant.
test.each([
  [{ name: 'home_grey' }, '/icons/general/png/home_grey.png'],
  [{ name: 'phone_pe', theme: 'light' }, '/icons/general/png/phonepe_light.png'],
  [{ name: 'home_grey', theme: 'light', sameForLight: true }, '/icons/general/png/home_grey.png'],
  [{ name: 'home_grey', src: 'http://host/a.b/c.svg', theme: 'light' }, 'http://host/a.b/c_light.svg'],
  [{ src: 'http://host/c.png?v=2', theme: 'light' }, 'http://host/c.png?v=2'],
] as const)('the icon %o comes from %s', (props, address) => {
  render(<Icon {...props} />);
  expect(shown()).toBe(address);
});

// Unlike icons, coins keep one picture for both themes unless `sameForLight` is false.
// `constructor` exists on every plain object, so this row proves that inherited keys do not count
// as coins.
test.each([
  [{ name: 'btc', theme: 'light' }, '/icons/coins/bitcoin.svg'],
  [{ name: 'btc', theme: 'light', sameForLight: false }, '/icons/coins/bitcoin_light.svg'],
  [{ name: 'constructor', alt: 'bitcoin' }, undefined],
] as const)('the coin %o comes from %s', (props, address) => {
  render(<CoinIcon {...props} />);
  expect(shown()).toBe(address);
});

// The first failure moves from `a_light.png` to `a.png`, the second uses up the list and leaves
// the letter. A new address starts again at its light variant, and the accented initial checks
// that capitals work beyond ASCII.
test('a missing light variant falls back to the picture, then to a letter, until the address changes', () => {
  const { container, rerender } = render(<Icon src="http://host/a.png" label="énergie" theme="light" />);
  fail();
  expect(shown()).toBe('http://host/a.png');
  fail();
  expect(shown()).toBeUndefined();
  expect(container.textContent).toBe('É');
  rerender(<Icon src="http://host/b.png" label="énergie" theme="light" />);
  expect(shown()).toBe('http://host/b_light.png');
});

test('a picture that could not be loaded without a network is loaded when there is one again', async () => {
  const network = (isOnline: boolean) =>
    act(async () => {
      // The property has to change before the event is sent, so that a listener which reads
      // `navigator.onLine` finds the new state.
      vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
      window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
    });
  await network(false);
  render(<Icon src="http://host/a.png" theme="light" />);
  // The asynchronous `act` lets pending updates settle before the next expectation.
  await act(async () => void fail());
  expect(shown()).toBe('http://host/a.png');
  await network(true);
  // Back online, loading starts again from the light variant rather than from the fallback; a
  // failure now moves on to `a.png` as usual.
  expect(shown()).toBe('http://host/a_light.png');
  await act(async () => void fail());
  expect(shown()).toBe('http://host/a.png');
  vi.restoreAllMocks();
});

// The drawn arrow is recognised by its `path` element, which a loaded picture does not have.
test('an arrow is drawn by the app until its picture has loaded, and again if loading fails', () => {
  const { container } = render(<Icon name="left_arrow_white" />);
  const isDrawn = () => container.querySelector('path') !== null;
  expect(isDrawn()).toBe(true);
  fireEvent.load(document.querySelector('img')!);
  expect(isDrawn()).toBe(false);
  fail();
  expect(isDrawn()).toBe(true);
});
