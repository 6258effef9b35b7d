/*
 * Tests the sheet from outside: its place above the keyboard, its height and scrolling, the ways
 * to close it, focus, and two sheets at once. Since nothing is really laid out, the helpers play
 * the part of the browser: `keyboard` shrinks the visual viewport and `layOut` reports a height
 * for the panel. The tests then read the inline styles, the focus and the calls of the callbacks.
 * Steps that depend on an animation or a timer are awaited.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text, TextInput } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { BottomSheet } from './BottomSheet';

// the test browser has no layout: the sizes of window and keyboard are set here, and the height of the panel by
// `layOut`
const viewport = vi.hoisted(() => {
  // A real `EventTarget`, so that code under test can listen for `resize`. `vi.hoisted` runs this
  // before the imports, so modules that look for the viewport while loading find it too.
  const viewport = Object.assign(new EventTarget(), { width: 390, height: 844, offsetTop: 0, scale: 1 });
  Object.defineProperty(window, 'visualViewport', { value: viewport, configurable: true });
  return viewport;
});
beforeEach(() => {
  // The page keeps its 844 pixels while the visual viewport shrinks; the difference between the
  // two is the keyboard.
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 390, 844));
  // the test before may have left a window without a height
  window.dispatchEvent(new Event('resize'));
  // Vitest runs a function returned from `beforeEach` after the test.
  return () => vi.restoreAllMocks();
});
/**
 * `keyboard(300)` leaves 544 of the 844 pixels visible, and `keyboard(0)` closes it again.
 */
const keyboard = (height: number) =>
  act(() => {
    viewport.height = 844 - height;
    viewport.dispatchEvent(new Event('resize'));
  });
/**
 * Found by its inline `max-height`, so it works only while exactly one dialog is open and the
 * panel sets that style.
 */
const panel = () => screen.getByRole('dialog').querySelector<HTMLElement>('[style*="max-height"]')!;
/**
 * Calls the handler that React Native for Web keeps on the element for `onLayout`, as no real
 * layout will trigger it.
 */
const layOut = (height: number) =>
  act(() =>
    (panel() as never as { __reactLayoutHandler: (event: unknown) => void }).__reactLayoutHandler({
      nativeEvent: { layout: { height } },
    }),
  );
/**
 * The panel is moved up by its own height plus that of the keyboard; waiting gives the animation
 * time to arrive.
 */
const raisedBy = (height: number) =>
  waitFor(() => expect(panel().style.transform).toBe(`translateY(${-height}px)`));

test('a sheet stays above the open keyboard when its content grows', async () => {
  render(
    <BottomSheet isVisible>
      <Text>Code</Text>
    </BottomSheet>,
  );
  layOut(230);
  keyboard(300);
  layOut(250);
  // 250 for the grown panel and 300 for the keyboard. With the old height of 230 it would be 530.
  await raisedBy(550);
  keyboard(0);
  await raisedBy(250);
});

test('a sheet closes the keyboard of the page before it opens, and stays while the user types in it', async () => {
  const page = (isVisible: boolean) => (
    <>
      <TextInput aria-label="Amount" />
      <BottomSheet isVisible={isVisible}>
        <Text>Code</Text>
      </BottomSheet>
    </>
  );
  const { rerender } = render(page(false));
  const field = screen.getByLabelText('Amount');
  act(() => field.focus());
  keyboard(300);
  rerender(page(true));
  // The field loses focus at once, but the content must wait until the keyboard has gone.
  expect(document.activeElement).not.toBe(field);
  expect(screen.queryByText('Code')).toBeNull();
  keyboard(0);
  await screen.findByText('Code');
  // This time the keyboard belongs to the open sheet, which must not take it as a reason to hide.
  keyboard(300);
  expect(screen.getByText('Code')).toBeTruthy();
  keyboard(0);
});

test('with the keyboard open, a sheet leaves the upper edge of the screen free', async () => {
  render(
    <BottomSheet isVisible>
      <Text>Terms</Text>
    </BottomSheet>,
  );
  keyboard(300);
  // 844 less 300 for the keyboard leaves 544, and 40 of these stay free at the top. Without the
  // keyboard it is 844 less 40.
  await waitFor(() => expect(panel().style.maxHeight).toBe('504px'));
  keyboard(0);
  await waitFor(() => expect(panel().style.maxHeight).toBe('804px'));
});

test('a sheet scrolls as soon as it is as high as it may be, also where a phone has rounded that', () => {
  render(
    <BottomSheet isVisible>
      <Text>Terms</Text>
    </BottomSheet>,
  );
  const overflow = () => getComputedStyle(panel().querySelector('[class*=overflowY]')!).overflowY;
  layOut(600);
  expect(overflow()).toBe('hidden');
  // A hair below the limit of 804: a strict comparison would leave the end of the content out of
  // reach.
  layOut(803.99999);
  expect(overflow()).toBe('auto');
});

// The number is how often `onClose` is expected: once for Escape, and once more for the single
// press on the veil if that is allowed.
test.each([
  [{}, 2],
  [{ keepOpenOnOverlayClick: true }, 1],
])('with %o the back key closes a sheet, a press beside it only if allowed', (props, calls) => {
  const onClose = vi.fn();
  render(
    <BottomSheet isVisible onClose={onClose} {...props}>
      <Text>Terms</Text>
    </BottomSheet>,
  );
  fireEvent.keyUp(document, { key: 'Escape' });
  // Queried rather than required, since there may be no such element when a press beside the sheet
  // is not allowed to close it.
  const veil = screen.queryByLabelText('Close');
  if (veil) {
    // the second half of the double tap that opened the sheet does not close it
    fireEvent.click(veil, { detail: 2 });
    fireEvent.click(veil);
  }
  expect(onClose).toHaveBeenCalledTimes(calls);
});

test('the back button of the browser closes a sheet instead of the page, but only when the user presses it', () => {
  // Stands in for the browser's `navigation` object, so the test can send `navigate` events
  // itself.
  const history = new EventTarget();
  vi.stubGlobal('navigation', history);
  const onClose = vi.fn();
  const sheet = (isVisible: boolean) => (
    <BottomSheet isVisible={isVisible} onClose={onClose}>
      <Text>Terms</Text>
    </BottomSheet>
  );
  // `dispatchEvent` returns false if a listener has prevented the event, so true means that the
  // navigation goes ahead.
  const leaves = (how: object) =>
    history.dispatchEvent(Object.assign(new Event('navigate', { cancelable: true }), how));
  const back = { navigationType: 'traverse', userInitiated: true };
  const { rerender } = render(sheet(true));
  // Neither a step back made by code nor a push by the user may be stopped.
  expect([leaves({ ...back, userInitiated: false }), leaves({ ...back, navigationType: 'push' })]).toEqual([
    true,
    true,
  ]);
  expect(onClose).not.toHaveBeenCalled();
  expect(leaves(back)).toBe(false);
  expect(onClose).toHaveBeenCalledOnce();
  rerender(sheet(false));
  // Once the sheet is closed, going back leaves the page as usual.
  expect(leaves(back)).toBe(true);
  vi.unstubAllGlobals();
});

// The owner removes the content in the same render that hides the sheet, so the text can only come
// from the props that the sheet has kept.
test('a closing sheet keeps its content, releases the page at once, and reports no error', async () => {
  const onError = vi.fn();
  const sheet = (isVisible: boolean) => (
    <>
      <button type="button">Open</button>
      <BottomSheet isVisible={isVisible} onError={onError}>
        {isVisible && <Text>Terms</Text>}
      </BottomSheet>
    </>
  );
  const { rerender } = render(sheet(false));
  const opener = screen.getByText('Open');
  opener.focus();
  rerender(sheet(true));
  expect(screen.getByRole('dialog')).toBe(document.activeElement);
  rerender(sheet(false));
  expect(screen.getByText('Terms')).toBeTruthy();
  // Focus is back on the opener while the sheet is still sliding out; the content disappears only
  // afterwards.
  expect(document.activeElement).toBe(opener);
  await waitFor(() => expect(screen.queryByText('Terms')).toBeNull());
  expect(onError).not.toHaveBeenCalled();
});

// The sheet that comes later in the tree is the upper one. The lower is `inert` meanwhile and must
// be released when the upper closes.
test('of two sheets that open at once, the upper one can be used first, then the other', () => {
  const sheets = (isUpperOpen: boolean) => (
    <>
      <BottomSheet isVisible>
        <Text>Lower</Text>
      </BottomSheet>
      <BottomSheet isVisible={isUpperOpen}>
        <Text>Upper</Text>
      </BottomSheet>
    </>
  );
  const { rerender } = render(sheets(true));
  const isUsable = (text: string) => !screen.getByText(text).closest<HTMLElement>('[role=dialog]')!.inert;
  expect([isUsable('Lower'), isUsable('Upper')]).toEqual([false, true]);
  rerender(sheets(false));
  expect(isUsable('Lower')).toBe(true);
});
