import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { useExpressionHook } from '@/sdui/hooks/expressions';
import { onlyEntries } from '@/testing/entries';
import { Connected } from '@/testing/screen';
import { ExpressionButton } from './ExpressionWidgets';
import { LocalExpressionText } from './LocalExpression';
import { OrderPadFooter } from './OrderPadFooter';
import { useStateExpressions } from './useStateExpressions';

const filled = (value: string) => ({ value, error: '' });
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';

test.each([
  ['qty_main * price_main', 300],
  ['qty_main.value + qty_main.error', '2'],
  ['state_quotes.btc.buy_rate', '56,12,345.10'],
  ['!later_main.value', true],
  ['price_main > 200', false],
  ['12-01-2025', '12-01-2025'],
  ['"₹" + later_main', undefined],
  ['"₹" + emptied_main.value', undefined],
  ['price_main / later_main', undefined],
  ['later_main.form.value', undefined],
  ['Enter qty_main here', undefined],
])('%s gives %s', (expression, value) => {
  onlyEntries({
    qty_main: filled('2'),
    price_main: 150,
    emptied_main: { value: null, error: '' },
    state_quotes: { btc: { buy_rate: '56,12,345.10' } },
  });
  const { result } = renderHook(() => useStateExpressions({ shown: expression }), { wrapper: Connected });
  expect(result.current).toEqual(value === undefined ? {} : { shown: value });
});

test('a text shows the newest value of its newest expression, and its own words while there is none', () => {
  onlyEntries({ qty_main: 0, fee_main: 5 });
  const text = (children: string, words?: string) => (
    <LocalExpressionText attributesFromRedux={{ children }}>{words}</LocalExpressionText>
  );
  const { rerender, container } = render(text('qty_main', 'Enter a quantity'), { wrapper: Connected });
  expect(container.textContent).toBe('Enter a quantity');
  act(() => setEntries({ qty_main: 0.0000005 }));
  expect(container.textContent).toBe('0.0000005');
  rerender(text('fee_main'));
  act(() => setEntries({ fee_main: 0 }));
  expect(container.textContent).toBe('0');
});

test('the foot of an order form follows the form', () => {
  onlyEntries({});
  const buy = vi.fn();
  const add = vi.fn();
  render(
    <OrderPadFooter
      rightLabel="Available"
      leftButtonTitle="Buy BTC"
      onRightPress={add}
      onLeftButtonPress={buy}
      attributesFromRedux={{
        rightValue: 'state_balance',
        leftButtonTitle: '"Buy for " + state_total',
        leftButtonDisabled: '!qty_main.value || qty_main.error != ""',
        hideRightButton: 'state_balance > 100',
      }}
    />,
    { wrapper: Connected },
  );
  expect(isDisabled('Buy BTC')).toBe(true);
  screen.getByRole('button', { name: 'Add Money' });

  act(() => setEntries({ qty_main: filled('2'), state_total: '₹300', state_balance: 500 }));
  expect(screen.queryByRole('button', { name: 'Add Money' })).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Buy for ₹300' }));
  fireEvent.click(screen.getByRole('button', { name: /Available.*500/ }));
  expect([buy, add].map((press) => press.mock.calls.length)).toEqual([1, 1]);
});

test('expressions that name no part of the footer count for all its texts, or for both buttons', () => {
  onlyEntries({ state_word: 'Closed' });
  const attributesFromRedux = { children: 'state_word', title: '"Market " + state_word' };
  render(<OrderPadFooter leftLabel="Required" {...{ attributesFromRedux }} />, { wrapper: Connected });
  expect(screen.getAllByText('Closed')).toHaveLength(5);
  expect(screen.getAllByRole('button', { name: 'Market Closed' })).toHaveLength(2);
});

test('a button with a data hook keeps the properties that the hook does not change', () => {
  onlyEntries({ qty_main: 2 });
  const onClick = vi.fn();
  const hookParams = { attributes: { expressionKey: 'title', expression: 'qty_main_exp * 50' } };
  const button = (props: object) => (
    <ExpressionButton useExpression={useExpressionHook} hookParams={hookParams} {...props} />
  );
  const { rerender } = render(button({}), { wrapper: Connected });
  rerender(button({ onClick }));
  fireEvent.click(screen.getByRole('button', { name: '100' }));
  expect(onClick).toHaveBeenCalledOnce();
  rerender(button({ onClick, disabled: true }));
  expect(isDisabled('100')).toBe(true);
});
