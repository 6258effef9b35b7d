/*
 * Drives `Rows` with a stubbed `IntersectionObserver`, since nothing really scrolls here. The stub
 * must stand before the render, because the groups start being observed as they mount; the test
 * then reports by hand which group is near.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { Rows } from './Rows';

test('rows exist while they are near the screen, and leave an equally high gap when they are removed', () => {
  let tell: (entries: object[]) => void = () => {};
  const groups: Element[] = [];
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(callback: typeof tell) {
        tell = callback;
      }
      /**
       * Groups are collected in the order they mount, so an index here is the group's place in the
       * list.
       */
      observe = (group: Element) => groups.push(group);
      unobserve = () => {};
    },
  );
  const scrolled = (near: number, height = 800) =>
    act(() =>
      tell(
        groups.map((target, i) => ({ target, isIntersecting: i === near, boundingClientRect: { height } })),
      ),
    );
  render(
    <Rows>
      {Array.from({ length: 25 }, (_, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        <Text key={i}>{`row ${i}`}</Text>
      ))}
    </Rows>,
  );
  const drawn = () => screen.queryAllByText(/row/).map((row) => row.textContent);
  expect(drawn()).toHaveLength(10);
  scrolled(2);
  // The 25 rows make groups of 10, 10 and 5, so group 2 holds the last five.
  expect(drawn()).toEqual(['row 20', 'row 21', 'row 22', 'row 23', 'row 24']);
  // Ten rows at the assumed 80 pixels each give 800.
  expect(groups.slice(0, 2).map((group) => (group as HTMLElement).style.height)).toEqual(['800px', '800px']);
  // a list in a closed tab keeps what it shows
  scrolled(-1, 0);
  expect(drawn()).toHaveLength(5);
  vi.unstubAllGlobals();
});
