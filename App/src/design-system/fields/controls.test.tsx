import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { Badge } from '@/design-system/basics/Badge';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { themes } from '@/design-system/theme/theme';
import { CheckBox } from './CheckBox';
import { Input } from './Input';
import { PinInput } from './PinInput';
import { RadioInput } from './RadioInput';
import { Switch } from './Switch';
import { SwitchButton } from './SwitchButton';
import { TogglePill } from './TogglePill';
import { UserRatingCard } from './UserRatingCard';

test('a screen reader meets every control by its role, name and state', () => {
  const press = () => {};
  render(
    <>
      <Button title="Buy" />
      <Button title="Sell" isLoading />
      <Button icon="search_black" accessibilityLabel="Search" />
      <Pills label="1D" isActive onClick={press} />
      <Pills label="1W" isActive={false} onClick={press} />
      <Icon name="close_black_04" onClick={press} />
      <Icon name="crypto_symbol_lime_green" onClick={press} />
      <Card accessibilityLabel="Gold" onClick={press} />
      <CheckBox label="I agree" isSelected />
      <RadioInput label="Savings" />
      <SwitchButton labels={['1Y', '3Y']} defaultIndex={1} />
      <Input placeholder="Your name" />
      <Switch accessibilityLabel="Price alerts" onClick={press} />
    </>,
  );
  const controls = [
    ['button', 'Buy', { busy: false }],
    ['button', 'Sell', { busy: true }],
    ['button', 'Search', {}],
    ['button', '1D', { pressed: true }],
    ['button', '1W', { pressed: false }],
    ['button', 'close', {}],
    ['button', 'crypto symbol', {}],
    ['button', 'Gold', {}],
    ['checkbox', 'I agree', { checked: true }],
    ['radio', 'Savings', { checked: false }],
    ['radio', '3Y', { checked: true }],
    ['textbox', 'Your name', {}],
    ['switch', 'Price alerts', { checked: false }],
  ] as const;
  for (const [role, name, state] of controls) screen.getByRole(role, { name, ...state });
});

test.each([
  ['digits', <PinInput key="pin" numberOfPins={1e9} />],
  ['scores', <UserRatingCard key="rating" value={0} totalRating={1e9} onChange={() => {}} />],
])('a layout that asks for too many %s gets only as many as make sense', (_, control) => {
  expect(render(control).container.querySelectorAll('*').length).toBeLessThan(1000);
});

test('a disabled pill says why instead of acting', () => {
  const onClick = vi.fn();
  const onDisabledClick = vi.fn();
  const { rerender } = render(<Pills label="Sell" onClick={onClick} onDisabledClick={onDisabledClick} />);
  fireEvent.click(screen.getByRole('button', { name: 'Sell' }));
  expect(onClick).toHaveBeenCalledWith('Sell');
  rerender(<Pills label="Sell" isDisabled onClick={onClick} onDisabledClick={onDisabledClick} />);
  fireEvent.click(screen.getByRole('button'));
  expect([onClick.mock.calls.length, onDisabledClick.mock.calls]).toEqual([1, [[]]]);
  rerender(<Pills label="Sell" isDisabled onClick={onClick} />);
  expect((screen.getByRole('button') as HTMLButtonElement).disabled).toBe(true);
});

test('a pill takes its variant from the store if there is one', () => {
  const draw = (variant: string) => {
    const live = new LiveState({ getState: () => ({ picked: { variant } }), subscribe: () => () => {} });
    render(
      <LiveContext value={live}>
        <Pills label={`now "${variant}"`} variant="ghost" variantStateKey="picked.variant" />
      </LiveContext>,
    );
    return getComputedStyle(screen.getByText(`now "${variant}"`)).color;
  };
  const [fromStore, own] = [draw('tertiary'), draw('')];
  const { tertiary, ghost } = themes.dark.pill;
  const rgb = (hex: string) =>
    `rgb(${[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(', ')})`;
  expect([fromStore, own]).toEqual([rgb(tertiary.active.text), rgb(ghost.active.text)]);
});

test('a toggle pill steps through its labels, each with its own value', () => {
  const onClick = vi.fn();
  render(<TogglePill labels={['1D', '1W', '1M']} values={[1, 7]} index={1} onClick={onClick} />);
  for (const label of ['1W', '1M', '1D']) fireEvent.click(screen.getByRole('button', { name: label }));
  expect(onClick.mock.calls.flat()).toEqual([
    { label: '1M', value: undefined },
    { label: '1D', value: 1 },
    { label: '1W', value: 7 },
  ]);
});

test('a check box is ticked by its label and by the space key, but not by a link in the label', () => {
  const onClick = vi.fn();
  const onLinkClick = vi.fn();
  const { rerender } = render(<CheckBox label="I agree" onClick={onClick} />);
  fireEvent.click(screen.getByText('I agree'));
  fireEvent.keyDown(screen.getByRole('checkbox', { checked: false }), { key: ' ' });
  expect(onClick.mock.calls).toEqual([[true], [true]]);

  const label = "I accept the <a href='/terms'>terms</a>";
  rerender(<CheckBox isSelected hasLinks label={label} onClick={onClick} onLinkClick={onLinkClick} />);
  fireEvent.click(screen.getByRole('link'));
  expect(onLinkClick).toHaveBeenCalledWith('/terms');
  expect(onClick).toHaveBeenCalledTimes(2);
  fireEvent.click(screen.getByRole('checkbox', { name: 'I accept the terms', checked: true }));
  expect(onClick).toHaveBeenLastCalledWith(false);
});

test.each([
  ['completed', 'Completed'],
  ['Cancelled', 'Cancelled'],
  ['matured', 'given'],
  ['refunded', 'given'],
  ['constructor', 'given'],
])('a badge "%s" says "%s"', (variant, words) => {
  render(<Badge variant={variant as 'matured'}>given</Badge>);
  screen.getByText(words);
});

test('a field shows the text as its owner changes it, or as typed if no owner answers', () => {
  const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
  const shown = () => (screen.getByRole('textbox') as HTMLInputElement).value;
  const digits = (text: string) => text.replace(/\D/g, '');
  const onChange = vi.fn();

  // a layout may tell what is wrong, and yet leave the text to the field
  const { rerender } = render(<Input value="" errorMessage="" onChange={onChange} />);
  type('12');
  expect(shown()).toBe('12');
  rerender(<Input value="1,200" onChange={onChange} />);
  expect(shown()).toBe('1,200');
  rerender(<Input value="" onChange={onChange} />);
  expect(shown()).toBe('');

  rerender(<Input key="formatted" format={digits} onChange={onChange} />);
  onChange.mockClear();
  type('4a');
  type('4b');
  expect([shown(), onChange.mock.calls]).toEqual(['4', [['4']]]);
});
