import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';
import { InputBoxWithControls } from './InputBoxWithControls';
import { InputLite } from './InputLite';

test('label, complaint and steps of a value follow expressions over the component state', async () => {
  onlyEntries({ qty_main: { value: '0.1', error: '' }, most_main: 5, step_main: 0.2 });
  const beside = vi.fn();
  const around = vi.fn();
  const onSwitchClick = vi.fn();
  const options = ['Shares', 'Amount', 'Lots'].map((label) => ({ key: label.toLowerCase(), label }));
  render(
    <InputLite
      stateKey="localState.componentState.qty_main.value"
      attributesFromRedux={{ increDecreValue: 'most_main * 2', isDisabled: 'most_main > 5' }}
      switchOptions={options}
      selectedOption="lots"
      onSwitchClick={onSwitchClick}
      specificConditions={{
        verifyEach: true,
        conditions: [
          {
            expression: 'qty_main < most_main',
            failureAttributes: { errorAttributes: { message: '"At most " + most_main' } },
          },
        ],
      }}
      increDecre
      incrementExpression="Number(qty_main) + step_main"
      decrementExpression="qty_main - missing_main"
      onIncreDecreClick={beside}
    />,
    { wrapper: Connected },
  );
  screen.getByText('10');
  await press('Lots, change to Shares');
  await press('Increase');
  await press('Decrease');
  expect([onSwitchClick.mock.calls, beside.mock.calls]).toEqual([
    [['shares']],
    [[{ value: 0.3, error: '' }]],
  ]);
  act(() => setEntries({ qty_main: { value: '7', error: '' } }));
  screen.getByText('At most 5');

  render(
    <InputLite
      increDecreWithInput
      increDecreWithInputDecrementExpression="step_main / 20000000"
      onIncreDecreInputClick={around}
    />,
    { wrapper: Connected },
  );
  fireEvent.click(screen.getAllByRole('button', { name: 'Decrease' })[1]!);
  expect(around).toHaveBeenCalledWith({ value: '0.00000001', error: '' });
});

test('the colour that an expression gives holds for a value and its label', () => {
  onlyEntries({ state_colour: 'error' });
  const lite = (props: object) => <InputLite label="Quantity" value="2" {...props} />;
  const { rerender } = render(lite({}), { wrapper: Connected });
  const colours = () =>
    [screen.getByText('Quantity'), screen.getByRole('textbox')].map((part) => getComputedStyle(part).color);
  const usual = colours();
  const successAttributes = { color: null };
  rerender(lite({ specificConditions: { verifyAll: true, conditions: [], successAttributes } }));
  expect(colours()).toEqual(usual);
  rerender(lite({ attributesFromRedux: { color: 'state_colour' } }));
  const [label, value] = colours();
  expect(label).toBe(value);
  expect(usual).not.toContain(label);
});

test('pills fill in a field by actions of their own, and show what the component state holds', async () => {
  onlyEntries({ half: 'true', all: true, limit_main: { value: '5%', error: '' } });
  const takeAll = vi.fn();
  const pills = [
    { label: '50%', stateKey: 'half', onClickKey: 'constructor' },
    { label: 'All', stateKey: 'all', onClickKey: 'takeAll' },
  ];
  const limit = { percentageValueStateKey: 'limit_main', decrementIcon: 'minus', incrementIcon: 'plus' };
  render(
    <InputBoxWithControls
      {...{ takeAll }}
      title="Quantity"
      value="12500"
      useLocalisedInput
      pills={pills}
      incrementDecrementProps={limit}
    />,
    { wrapper: Connected },
  );
  const look = (label: string) => getComputedStyle(screen.getByText(label)).color;
  expect((screen.getByRole('textbox', { name: 'Quantity' }) as HTMLInputElement).value).toBe('12,500');
  expect(look('50%')).not.toBe(look('All'));
  await press('50%');
  await press('All');
  expect(takeAll).toHaveBeenCalledOnce();
  act(() => setEntries({ half: true, limit_main: '6%' }));
  expect(look('50%')).toBe(look('All'));
  screen.getByText('6%');
});
