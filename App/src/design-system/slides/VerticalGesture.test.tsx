/*
 * Checks the pager at three levels: the bare rule for the header, a whole `VerticalGesture` that
 * is tapped and scrolled, and the grouping of children in a single page. Fixed sizes are faked
 * before each test, so a scroll offset divided by `HEIGHT` gives the page. What plays is read from
 * the `video` elements that exist, as a film page away from the user draws a picture instead.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { isHeaderShown, VerticalGesture } from './VerticalGesture';
import { VerticalGestureView } from './VerticalGestureView';

const HEIGHT = 800;

// the test browser can neither lay out a page nor play films
beforeEach(() => {
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(HEIGHT);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 390, HEIGHT));
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  vi.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
  // Vitest runs a function returned here after each test, so the faked sizes and media calls do
  // not outlast it.
  return () => vi.restoreAllMocks();
});

// A last page of 0 hides the header even at page 1, whereas an undefined one matches no page and
// leaves it visible.
test.each([
  [4, 5, true, true],
  [5, 5, true, false],
  [5, 5, false, true],
  [1, 0, true, false],
  [1, undefined, true, true],
])(
  'at page %d, with %s as the last page and hiding there set to %s, the header is visible: %s',
  (page, last, hides, isShown) => {
    expect(isHeaderShown(page, last, hides)).toBe(isShown);
  },
);

/** Scrolls the pager down by this many pixels. */
async function scrollTo(pixels: number) {
  // the library leaves out events that follow each other too closely
  await new Promise((done) => setTimeout(done, 20));
  let part = screen.getByText('Page').parentElement;
  // Scrolls every ancestor below the body, so the helper need not know which one belongs to the
  // pager.
  for (; part && part !== document.body; part = part.parentElement) {
    part.scrollTop = pixels;
    fireEvent.scroll(part);
  }
}
/**
 * The fifth character from the end of `/1.mp4` is the film's number, here 1.
 */
const players = () => [...document.querySelectorAll('video')].map(({ src, muted }) => [src.at(-5), muted]);
const sound = () => screen.getAllByRole('switch', { name: 'Sound' });

test('only the visible film plays, and all films share one sound setting', async () => {
  const onIndexChanged = vi.fn();
  let goFirst = () => {};
  render(
    <VerticalGesture
      onIndexChanged={onIndexChanged}
      gestureRef={(handle) => {
        goFirst = handle.goFirst;
      }}
    >
      <VerticalGestureView videoUrl="http://films.test/1.mp4" />
      <VerticalGestureView videoUrl="http://films.test/2.mp4" />
      <Text>Page</Text>
    </VerticalGesture>,
  );
  await waitFor(() => expect(players()).toEqual([['1', true]]));
  fireEvent.click(sound()[0]!);
  await waitFor(() => expect(players()).toEqual([['1', false]]));

  // 392 of 800 pixels still count as the first page; at 400 the second takes over.
  await act(() => scrollTo(0.49 * HEIGHT));
  expect(players()).toEqual([['1', false]]);
  await act(() => scrollTo(0.5 * HEIGHT));
  await waitFor(() => expect(players()).toEqual([['2', false]]));
  await act(() => scrollTo(2 * HEIGHT));
  await waitFor(() => expect(players()).toEqual([]));
  // Neither the start at page 0 nor the scroll that fell short is reported.
  expect(onIndexChanged.mock.calls).toEqual([[1], [2]]);

  const scroller = screen.getByText('Page').closest<HTMLElement>('[style*=snap-type]')!;
  expect(scroller.scrollTop).toBe(2 * HEIGHT);
  goFirst();
  expect(scroller.scrollTop).toBe(0);
});

test('a page has its first children at the top and its last ones at the bottom', () => {
  const words = ['one', 'two', 'three', 'four', 'five'];
  render(
    <VerticalGestureView headerIndex={1} footerIndex={1}>
      {words.map((word) => (
        <Text key={word}>{word}</Text>
      ))}
    </VerticalGestureView>,
  );
  // Goes from the text to its group and on to the page, whose children are the groups.
  const groups = [...screen.getByText('one').parentElement!.parentElement!.children];
  expect(groups.map(({ textContent }) => textContent)).toEqual(['one', 'twothreefour', 'five']);
});
