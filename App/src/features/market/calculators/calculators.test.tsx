import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { Connected } from '@/testing/screen';
import { BoostSlider } from './BoostSlider';
import { CryptoReturnsCalculator, type CryptoReturnsCalculatorProps } from './CryptoReturnsCalculator';

const calculator: CryptoReturnsCalculatorProps = {
  pillTypeList: [],
  sortKeyList: [
    { key: '1Y', label: '1 year' },
    { key: '1M', label: '1 month' },
  ],
  currency: '₹',
  inputLabel: 'Amount',
  pillLabel: 'Over',
  returnsLabel: 'Worth',
  logServiceEvent: { assetReturnsCalculatorInvestmentTypeClicked: { name: 'Period Chosen' } },
};
const turn = (key: string) => fireEvent.keyDown(screen.getByRole('slider'), { key });
const figures = () => screen.getAllByText(/^₹|%/).map((figure) => figure.textContent);

test.each([
  ['a gain', {}, { '1Y': '25' }, ['₹500', '₹625', '(25.00%)'], ['₹1,00,000', '₹1,25,000', '(25.00%)']],
  ['a loss', {}, { '1Y': -40 }, ['₹500', '₹300', '(-40.00%)'], ['₹1,00,000', '₹60,000', '(-40.00%)']],
  ['an unknown gain', {}, {}, ['₹500', '₹500', '(0.00%)'], ['₹1,00,000', '₹1,00,000', '(0.00%)']],
  [
    'a gain, in steps that lead nowhere',
    { sliderRange: { min: 0, max: 2400 }, snapStep: 0 },
    { '1Y': 10 },
    ['₹0', '₹0', '(10.00%)'],
    ['₹2,400', '₹2,640', '(10.00%)'],
  ],
  [
    'a gain, from a range that ends between two steps',
    { sliderRange: { min: '500', max: '1200' } as object },
    { '1Y': 10 },
    ['₹500', '₹550', '(10.00%)'],
    ['₹1,000', '₹1,100', '(10.00%)'],
  ],
])('what an amount would have become after %s', (_, range, returns, least, most) => {
  render(<CryptoReturnsCalculator {...calculator} {...range} returns={returns} />, { wrapper: Connected });
  expect(figures()).toEqual(least);
  turn('End');
  expect(figures()).toEqual(most);
});

test('only a period that the user has chosen is logged', () => {
  const event = vi.spyOn(productAnalytics, 'event').mockReturnValue();
  render(<CryptoReturnsCalculator {...calculator} returns={{ '1M': 7 }} />, { wrapper: Connected });
  expect(event).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('button', { name: '1 year' }));
  expect(event.mock.calls.map(([, name, properties]) => [name, properties])).toEqual([
    ['Period Chosen', expect.objectContaining({ duration: '1M', return: 7 })],
  ]);
});

test('leverage multiplies gains and losses, and the result is cut to whole percents', () => {
  render(
    <BoostSlider
      trackPoints={[-20, 0, '12.5' as unknown as number]}
      selectedTrackPoint={12.5}
      pills={[1, 2, 5]}
    />,
    {
      wrapper: Connected,
    },
  );
  const boost = (times: string) => fireEvent.click(screen.getByRole('button', { name: times }));
  const returns = () => figures().slice(-2);
  expect(returns()).toEqual(['+12.5%', '+12%']);
  boost('5x');
  expect(returns()).toEqual(['+12.5%', '+62%']);
  expect(screen.getByRole('button', { pressed: true }).textContent).toBe('5x');
  turn('Home');
  expect(returns()).toEqual(['-20%', '-100%']);
});
