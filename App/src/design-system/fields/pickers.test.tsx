import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { Button } from '@/design-system/basics/Button';
import { press } from '@/testing/user';
import { AutoComplete, type Option } from './AutoComplete';
import { DateTimePicker } from './DateTimePicker';
import { Dropdown } from './Dropdown';
import { InputRange } from './InputRange';
import { ReturnsCalculator } from './ReturnsCalculator';
import { SIPDateInput } from './SIPDateInput';

const turn = (name: string, key: string) => fireEvent.keyDown(screen.getByRole('slider', { name }), { key });
const shown = (name: string) => screen.getByRole('slider', { name }).getAttribute('aria-valuetext');

test('the wheels of a date are turned by keys, and no further than the limits', () => {
  const onDateChange = vi.fn();
  render(<DateTimePicker selectedDate="2026-01-31" maxDate="2026-06-15" onDateChange={onDateChange} />);
  turn('Month', 'ArrowDown');
  expect(['Day', 'Month', 'Year'].map(shown)).toEqual(['28', 'February', '2026']);
  turn('Month', 'End');
  turn('Year', 'ArrowDown');
  expect(onDateChange.mock.calls.flat()).toEqual(['2026-02-28', '2026-06-15']);
});

test('a slider without a step moves by a hundredth, and reports where it was released', () => {
  const onDragEnd = vi.fn();
  render(
    <InputRange min={0} max={200} step={0} value={50} accessibilityLabel="Share" onDragEnd={onDragEnd} />,
  );
  for (const key of ['ArrowRight', 'ArrowUp', 'Home', 'End', 'End']) turn('Share', key);
  expect(onDragEnd.mock.calls.flat()).toEqual([52, 54, 0, 200]);
});

test('a slider whose owner limits it goes back to what the owner allows, and reports that', async () => {
  const left = vi.fn();
  function Owner() {
    const [sum, setSum] = useState(50);
    return (
      <InputRange
        // as layouts write numbers
        {...({ min: '0', max: '200', step: '10' } as unknown as { min: number; max: number })}
        value={sum}
        accessibilityLabel="Sum"
        onSliderChange={(next) => setSum(Math.min(next, 100))}
        onDragEnd={left}
      />
    );
  }
  render(<Owner />);
  for (const key of ['ArrowRight', 'End', 'End', 'ArrowLeft']) turn('Sum', key);
  expect(left.mock.calls.flat()).toEqual([60, 100, 100, 90]);
  expect(screen.getByRole('slider').getAttribute('aria-valuenow')).toBe('90');
});

const risks = ['All', 'Low', 'High'].map((label) => ({ label, value: label.toLowerCase() }));

test('one option is reported at once and closes the sheet', async () => {
  const onSelect = vi.fn();
  render(<Dropdown isPill label="Risk" options={risks} onSelect={onSelect} />);
  await press('Risk');
  await press('Low', 'radio');
  expect(onSelect.mock.calls).toEqual([['low', 'Low']]);
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
});

test('an unanswered question shows its label', () => {
  render(<Dropdown label="Risk" options={risks} selected={null as unknown as string} />);
  screen.getByRole('button', { name: 'Risk' });
});

test('several options are gathered until a button reports them, and forgotten when the sheet is closed', async () => {
  const onSelect = vi.fn();
  const ticked = () => screen.getAllByRole('checkbox', { checked: true }).map((box) => box.textContent);
  render(
    <Dropdown
      isPill
      isMultiSelect
      label="Risk"
      options={risks}
      selected={['low']}
      resetOption="all"
      overRideChildrenOnclick
      onSelect={onSelect}
    >
      {[<Button key="apply" title="Apply" />]}
    </Dropdown>,
  );
  await press('Risk');
  await press('High', 'checkbox');
  expect(ticked()).toEqual(['Low', 'High']);
  fireEvent.keyUp(document, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByRole('checkbox')).toBeNull());

  await press('Risk');
  expect(ticked()).toEqual(['Low']);
  await press('All', 'checkbox');
  expect(ticked()).toEqual(['All']);
  await press('All', 'checkbox');
  expect((screen.getByRole('button', { name: 'Apply' }) as HTMLButtonElement).disabled).toBe(true);
  await press('High', 'checkbox');
  await press('Apply');
  expect(onSelect.mock.calls).toEqual([[['high']]]);
});

test('confirming without a press on a day reports the marked day', async () => {
  const [onDateSelect, onConfirmDateSelect] = [vi.fn(), vi.fn()];
  // a backend may write the days as texts
  const days = [1, '7', 14].map((data) => ({ data: data as number, isEnabled: data !== 14 }));
  render(
    <SIPDateInput
      defaultValue={7}
      isCustomSIPDates
      sipEnabledDates={days}
      hideOnDateClick={false}
      showConfirmButton
      buttonTitle="Confirm"
      {...{ onDateSelect, onConfirmDateSelect }}
    />,
  );
  await press('Edit Date');
  await press('14th', 'radio');
  await press('Confirm');
  expect([onDateSelect.mock.calls, onConfirmDateSelect.mock.calls]).toEqual([[], [[7]]]);
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());

  await press('Edit Date');
  await press('1st', 'radio');
  screen.getByText('7th of every month');
  await press('Confirm');
  screen.getByText('1st of every month');
  expect(onConfirmDateSelect).toHaveBeenLastCalledWith(1);
});

test('an instalment day that has to be confirmed is not closed away by a press, and a new one of its owner holds', async () => {
  const onConfirmDateSelect = vi.fn();
  const input = (defaultValue: number) => (
    <SIPDateInput
      showConfirmButton
      buttonTitle="Confirm"
      {...{ defaultValue, onConfirmDateSelect }}
      showSelectedDateMessage={false}
    />
  );
  const { rerender } = render(input(2));
  await press('Edit Date');
  await press('12th', 'radio');
  screen.getByText('2nd of every month');
  await press('Confirm');
  screen.getByText('12th of every month');
  expect(onConfirmDateSelect.mock.calls).toEqual([[12]]);
  rerender(input(20));
  screen.getByText('20th of every month');
});

test('a search covers the whole list, including the popular options', async () => {
  const options = [{ label: 'Karnataka', isPopular: true }, { label: 'Kerala' }, { label: 'Goa' }];
  const names = () => screen.queryAllByRole('radio').map((option) => option.textContent);
  function Form() {
    const [state, setState] = useState<Option>();
    return (
      <AutoComplete
        isVisible
        label="State"
        searchPlaceholder="Search your state"
        options={options}
        selectedValue={state}
        onSelect={setState}
        onClose={() => {}}
      />
    );
  }
  render(<Form />);
  const search = (value: string) =>
    fireEvent.change(screen.getByPlaceholderText('Search your state'), { target: { value } });
  search('k');
  expect(names()).toEqual(['Karnataka', 'Kerala']);
  search('zz');
  within(screen.getByRole('dialog')).getByText('No result found');
  search('');
  await press('Goa', 'radio');
  screen.getByRole('radio', { name: 'Goa', checked: true });
});

test('a calculator reports its first choice and each new one', async () => {
  const onPillChange = vi.fn();
  const pills = [
    { key: 'sip', label: 'Monthly' },
    { key: 'once', label: 'One-time' },
  ];
  const years = ['1 year', '3 years'].map((label) => ({ key: label, label }));
  render(
    <ReturnsCalculator
      pillTypeList={pills}
      selectedIndex={1}
      sortKeyList={years}
      sliderRange={{ min: 500, max: 1000 }}
      currency="₹"
      inputLabel="Invested"
      pillLabel="Over"
      returnsLabel="Worth"
      formatedValue="₹500"
      formattedCalculatedValue="₹600"
      onSliderChange={() => {}}
      onPillChange={onPillChange}
    />,
  );
  await press('1 year');
  await press('3 years');
  await press('Monthly');
  await act(async () => {});
  expect(onPillChange.mock.calls.map(([pill, index]) => [pill.key, index])).toEqual([
    ['once', 0],
    ['once', 1],
    ['once', 0],
    ['sip', 0],
  ]);
});
