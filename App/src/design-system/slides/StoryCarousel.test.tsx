/*
 * Checks how a story moves on: by taps, by time and not at all while the keyboard is inside. Time
 * is faked, so each test moves the clock itself through `wait`, and the visible page is read from
 * `aria-hidden`, since all pages stay mounted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { StoryCarousel, type StoryHandle } from './StoryCarousel';

// the test browser has no layout, so it must be told its width
beforeEach(() => {
  // The clock must also drive `performance.now`, with which a paused line reckons the time it has
  // left.
  vi.useFakeTimers();
  vi.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(390);
  // Makes the window width be read again, so the mocked value must be in place first. With 390 the
  // middle is at 195: a tap at 10 turns back, one at 380 turns forward.
  window.dispatchEvent(new Event('resize'));
  // Runs after each test. The real width is restored before the event, so that it is the one read.
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
    window.dispatchEvent(new Event('resize'));
  };
});

const names = ['One', 'Two', 'Three'];
const pages = names.map((name) => <Text key={name}>{name}</Text>);
const shown = () => names.find((name) => !screen.getByText(name).closest('[aria-hidden=true]'));
const wait = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

test('a tap at either side turns the page, and a tap forward on the last page ends the story', () => {
  const [onStoryChange, onStoryEnd] = [vi.fn(), vi.fn()];
  render(
    <StoryCarousel onStoryChange={onStoryChange} onStoryEnd={onStoryEnd}>
      {pages}
    </StoryCarousel>,
  );
  // The text of a hidden page serves as well, because the click bubbles up to the one pressable
  // around all pages.
  const tap = (clientX: number) => fireEvent.click(screen.getByText('One'), { clientX });
  tap(10);
  expect(onStoryChange).not.toHaveBeenCalled();
  for (const x of [380, 380, 10]) tap(x);
  expect(onStoryChange.mock.calls).toEqual([
    [1, 'right'],
    [2, 'right'],
    [1, 'left'],
  ]);
  expect(shown()).toBe('Two');
  // From the second page the first tap shows the third, the next ends the story, and the last is
  // ignored because the index is already past the last page.
  for (const x of [380, 380, 380]) tap(x);
  expect(onStoryEnd).toHaveBeenCalledOnce();
  expect(shown()).toBe('Three');
});

test('pages follow each other by themselves; a pause takes nothing from their time', () => {
  const story = createRef<StoryHandle>();
  const onStoryEnd = vi.fn();
  render(
    <StoryCarousel ref={story} duration={5000} onStoryEnd={onStoryEnd}>
      {pages}
    </StoryCarousel>,
  );
  wait(5000);
  expect(shown()).toBe('Two');
  wait(3000);
  act(() => story.current?.pause());
  wait(60_000);
  act(() => story.current?.resume());
  // 3000 of the 5000 had passed before the pause, so 2000 remain: after 1900 the page still
  // stands, after 100 more it turns.
  wait(1900);
  expect(shown()).toBe('Two');
  wait(100);
  expect(shown()).toBe('Three');
  wait(5000);
  expect(onStoryEnd).toHaveBeenCalledOnce();
  expect(shown()).toBe('Three');
});

test('no page turns while the keyboard is inside', () => {
  render(
    <StoryCarousel duration={5000} headerShown onHeaderIconClick={() => {}}>
      {pages}
    </StoryCarousel>,
  );
  const close = screen.getByLabelText('Close');
  // the test browser does not know by what the focus has come
  vi.spyOn(close, 'matches').mockReturnValue(true);
  act(() => close.focus());
  // Longer than the 15 seconds that all three pages would take together.
  wait(20_000);
  expect(shown()).toBe('One');
  act(() => close.blur());
  wait(5100);
  expect(shown()).toBe('Two');
});
