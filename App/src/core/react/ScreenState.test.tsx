import { act, screen as page, render } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, expect, test } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { clearStore } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { screenForTest } from '@/testing/screen';
import { ScreenState } from './ScreenState';

afterEach(clearStore);

test('a covered screen does not draw what changes, and is up to date as soon as it is seen again', () => {
  const draws: unknown[] = [];
  let drawAgain = () => {};
  function Price() {
    const [, setTimes] = useState(0);
    drawAgain = () => setTimes((times) => times + 1);
    const price = useStore((_, entry) => entry('price'));
    draws.push(price);
    return <p>{`₹${price}`}</p>;
  }
  const { wrapper, cover } = screenForTest();
  const become = (price: number) => act(() => setEntries({ price }));
  become(1);
  render(
    <ScreenState>
      <Price />
    </ScreenState>,
    { wrapper },
  );
  become(2);
  cover(true);
  become(3);
  become(4);
  expect(draws).toEqual([1, 2]);

  // while it is covered, something else draws it, but the price changes again before the user returns
  act(drawAgain);
  become(2);
  expect(draws).toEqual([1, 2, 4]);
  cover(false);
  expect(page.getByText('₹2')).toBeTruthy();
  become(5);
  expect(draws).toEqual([1, 2, 4, 2, 5]);
});
