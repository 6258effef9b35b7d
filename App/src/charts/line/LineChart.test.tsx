import { act, createEvent, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Profiler } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { coinPrice } from '@/charts/model/live';
import { setEntries } from '@/data/store/entries';
import { Connected } from '@/testing/screen';
import { LineChart } from './LineChart';

// the test browser has no layout, so it must be told its width
beforeEach(() => {
  const width = vi.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(390);
  window.dispatchEvent(new Event('resize'));
  return () => {
    width.mockRestore();
    window.dispatchEvent(new Event('resize'));
  };
});

const HOUR = 3_600_000;
const START = new Date(2024, 2, 4, 10).getTime();
const prices = (...prices: number[]) => prices.map((price, i) => ({ price, time: START + i * HOUR }));
const chart = (points: ReturnType<typeof prices>, onDraw = () => {}) => (
  <Profiler id="chart" onRender={onDraw}>
    <LineChart
      lines={[{ points, colour: '#123456' }]}
      live={coinPrice('btc')}
      look={{ symbol: '₹', decimals: 2 }}
      label="Bitcoin, 1D"
      hasClock
      hasTimes
      height={385}
    />
  </Profiler>
);

const path = () => document.querySelector('path')?.getAttribute('d');
/** Moves the mouse to a place on the chart, given as a share of its width. */
const point = (place: number) => {
  const chart = screen.getByRole('slider');
  const move = createEvent.pointerMove(chart, { pointerType: 'mouse' });
  fireEvent(
    chart,
    Object.defineProperty(move, 'offsetX', { value: place * Number.parseFloat(chart.style.width) }),
  );
};

test('the price under the mouse is shown without rendering a component', async () => {
  const onDraw = vi.fn();
  render(chart(prices(100, 120, 1234567, 90), onDraw), { wrapper: Connected });
  onDraw.mockClear();
  point(0);
  await screen.findByDisplayValue('₹100.00');
  point(0.7);
  await screen.findByDisplayValue('₹12,34,567.00');
  expect(screen.getByDisplayValue('4 MAR 24, 12:00 pm')).toBeTruthy();
  expect(onDraw).not.toHaveBeenCalled();
});

test('a chart is described in words, and the arrow keys read it price by price', async () => {
  render(chart(prices(100, 80, 110)), { wrapper: Connected });
  const shown = screen.getByRole('slider');
  expect(shown.getAttribute('aria-label')).toBe(
    'Bitcoin, 1D: from ₹100.00 on 4 MAR 24, 10:00 am to ₹110.00 on 4 MAR 24, 12:00 pm, up 10.00%, lowest ₹80.00, highest ₹110.00',
  );
  fireEvent.keyDown(shown, { key: 'ArrowLeft' });
  expect(shown.getAttribute('aria-valuetext')).toBe('₹80.00 on 4 MAR 24, 11:00 am');
  await screen.findByDisplayValue('₹80.00');
});

test('the line turns into the next one, and follows the live price', async () => {
  const { rerender } = render(chart(prices(100, 120, 110)), { wrapper: Connected });
  const first = path();
  const next = prices(100, 90, 110, 95);
  rerender(chart(next));
  expect(path()).toBe(first);
  await waitFor(() => expect(path()).not.toBe(first));
  await new Promise((done) => setTimeout(done, 400));
  const second = path();
  act(() => setEntries({ allCoins: { btc: { buy_rate: '130.00' } } }));
  await waitFor(() => expect(path()).not.toBe(second));
  await screen.findByText('130.00');
});

test('a second line joins the first', async () => {
  const look = { symbol: '₹' };
  const one = { points: prices(1, 2), colour: '#111111', name: 'Mine' };
  const other = { points: prices(3, 2), colour: '#222222', name: 'The market' };
  const { rerender } = render(<LineChart lines={[one]} look={look} height={300} />, { wrapper: Connected });
  rerender(<LineChart lines={[one, other]} look={look} height={300} />);
  point(0);
  await screen.findByDisplayValue('₹1');
  await screen.findByDisplayValue('₹3');
  expect(document.querySelectorAll('path[d^=M]').length).toBe(2);
});
