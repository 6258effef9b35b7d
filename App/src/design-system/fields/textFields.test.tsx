/*
 * Renders the text fields in a simulated page and checks what they show against what they report.
 * Most tests change a field through `type`, read it back through `field`, and compare the whole
 * series of results at once. Where a field takes its text from a store, `stored` supplies a small
 * one that the test can also change from outside. Tests about pauses switch to fake timers before
 * they render, and move the clock by hand inside `act`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { Toast } from '@/design-system/sheets/Toast';
import { showToast } from '@/design-system/sheets/toasts';
import { FormattedTextInput } from './FormattedTextInput';
import { Input } from './Input';
import { LocalisedInput } from './LocalisedInput';
import { SearchInput } from './SearchInput';
import { TextInput, type TextInputProps } from './TextInput';
import { TextInputStepper } from './TextInputStepper';
import { TextInputWithIncrement } from './TextInputWithIncrement';

// Runs after a failed test too, so that fake timers never leak into the next one, which may wait
// for real time.
afterEach(() => void vi.useRealTimers());

/**
 * Throws unless exactly one text box matches. Without a name, the page may therefore hold only
 * one.
 */
const field = (name?: string) => screen.getByRole('textbox', { name }) as HTMLInputElement;
/**
 * Replaces the whole text in one event, as pasting does; single keys at a caret need the `key`
 * helper further down.
 */
const type = (value: string, name?: string) => fireEvent.change(field(name), { target: { value } });

/** A store with one text, which the field itself changes. */
function stored(text: string) {
  // Lives outside React, so a change only reaches the field through the listeners.
  let state = { text, error: '' };
  const listeners = new Set<() => void>();
  const live = new LiveState({
    getState: () => state,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  });
  // The new state must be in place before the listeners run, because they read it through
  // `getState`.
  const change = (changed: Partial<typeof state>) => {
    state = { ...state, ...changed };
    for (const listener of listeners) listener();
  };
  const Stored = (props: TextInputProps) => (
    <LiveContext value={live}>
      <TextInput
        {...props}
        stateKey="text"
        errorMessageStateKey="error"
        onChange={(typed) => change({ text: typed })}
      />
    </LiveContext>
  );
  return { Stored, change };
}

// Before any typing, the empty text in the store gives way to `value`, hence 500. After typing,
// the same empty text counts, and 500 must not come back.
test('a field shows the text in the store, and stays empty when the user has emptied it', () => {
  const { Stored, change } = stored('');
  render(<Stored title="Amount" value="500" />);
  expect(field('Amount').value).toBe('500');
  type('70');
  expect(field().value).toBe('70');
  type('');
  expect(field().value).toBe('');

  act(() => change({ error: 'At least ₹100' }));
  screen.getByText('At least ₹100');
  expect(screen.queryByText('Amount')).toBeNull();
  // The error has taken the place of the visible title, yet the field must still be found under
  // its name.
  expect(field('Amount').getAttribute('aria-invalid')).toBe('true');
  act(() => change({ error: '' }));
  screen.getByText('Amount');
});

test('a toast that may cover an error goes if it could be read already', () => {
  vi.useFakeTimers();
  const { Stored, change } = stored('');
  render(
    <>
      <Stored title="Amount" />
      <Toast />
    </>,
  );
  act(() => void showToast({ visibilityTime: 6000, props: { title: 'Your order is placed' } }));
  // Half of the 6000 ms have passed, so the toast is still there and only the error can be what
  // removes it.
  act(() => vi.advanceTimersByTime(3000));
  screen.getByText('Your order is placed');
  act(() => change({ error: 'At least ₹100' }));
  // Moving the clock by 0 runs the timers that are due at once, without letting the toast's own
  // time run out.
  act(() => vi.advanceTimersByTime(0));
  expect(screen.queryByText('Your order is placed')).toBeNull();
});

test('a text is reported after a pause in typing, but not the one that the field opens with', () => {
  vi.useFakeTimers();
  const { Stored, change } = stored('');
  const rested = vi.fn();
  const { unmount } = render(<Stored debouncedCallback={rested} />);
  const rest = (ms: number) => act(() => vi.advanceTimersByTime(ms));
  // The text comes from the store and not from typing, so it counts as the one the field opens
  // with: 2000 ms later nothing has been reported.
  act(() => change({ text: '500' }));
  rest(2000);
  type('5000');
  rest(900);
  // Typing again after 900 ms starts the pause anew. 5000 is never reported, and 5 only after a
  // full 1000 ms.
  type('5');
  rest(999);
  expect(rested).not.toHaveBeenCalled();
  rest(1);
  type('');
  // Leaving the page drops the pending report of the empty text, so the list below holds 5 alone.
  unmount();
  rest(2000);
  expect(rested.mock.calls).toEqual([['5']]);
});

test('an amount can be typed even if its owner rewrites it', () => {
  const most = 20_000;
  // Keeps a number, not a text: "12." comes back as "12", and a sum above 20,000 is refused by
  // keeping the old one.
  function Owner() {
    const [sum, setSum] = useState(0);
    const keep = (text: string) =>
      setSum((old) => (Number(text.replace(/,/g, '')) <= most ? Number(text.replace(/,/g, '')) : old));
    return <LocalisedInput value={String(sum)} precision={2} onChange={keep} />;
  }
  render(<Owner />);
  const shown = ['1', '12', '12.', '12.0', '12.05', '₹12,345.60', '123456'].map((text) => {
    type(text);
    return field().value;
  });
  // While the typed text means the same as the owner's number it stays as typed, as in 12,345.60.
  // The refused 123456 differs, so the owner's 12,345.6 appears.
  expect(shown).toEqual(['1', '12', '12.', '12.0', '12.05', '12,345.60', '12,345.6']);
});

test('a number that is pasted into a field is first parsed, and then limited in length', () => {
  const reported = vi.fn();
  render(<TextInputStepper title="Amount" onChange={reported} />);
  // cut by the platform, ₹1,00,00,000 would be 1,00,000
  expect(field().maxLength).toBe(-1);
  const shown = ['₹1,00,00,000', '12345678901', '12abc', '1e9', '-50', '₹1,23,456.70'].map((text) => {
    type(text);
    return field().value;
  });
  // The four entries after the first are refused and leave 10000000 standing. `onChange` stays
  // silent for them, so only two texts are reported.
  expect(shown).toEqual([...Array(5).fill('10000000'), '123456.70']);
  expect(reported.mock.calls.flat()).toEqual(['10000000', '123456.70']);
});

test('a point between the digits of a number cuts none off', () => {
  render(<Input type="number" precision={2} value="51000" />);
  // A point set into 51000 would leave four decimals where two are allowed. The edit is refused as
  // a whole, since cutting it to 5.10 would lose digits.
  type('5.1000');
  expect(field().value).toBe('51000');
  type('510.00');
  // in other countries this means 12.5
  type('12,5');
  expect(field().value).toBe('510.00');
});

test('a field whose owner has no text is empty', () => {
  // The cast gets null past the type, as a layout without a text may do at run time.
  const none = null as unknown as string;
  const report = vi.fn();
  render(
    <>
      <Input value={none} accessibilityLabel="Name" onChange={() => {}} />
      <LocalisedInput value={none} accessibilityLabel="Amount" onChange={() => {}} />
      <TextInput value={none} title="City" onChange={() => {}} />
      <FormattedTextInput value={none} maxLength={4} />
      <FormattedTextInput value={{} as string} maxLength={4} onError={report} />
    </>,
  );
  expect(screen.getAllByRole('textbox').map((each) => (each as HTMLInputElement).value)).toEqual(
    Array(5).fill(''),
  );
  // Only the object is reported as an error; null simply counts as no text.
  expect(report.mock.calls).toMatchObject([[{ message: 'Error in FormattedTextInput getValueFragments' }]]);
});

test('a search is emptied by its cross, which comes with the first letter', () => {
  const onChange = vi.fn();
  const onIconClick = vi.fn();
  const cross = () => screen.queryByRole('button', { name: 'Clear' });
  const { rerender } = render(<SearchInput placeholder="Search" onChange={onChange} />);
  expect(cross()).toBeNull();
  type('b');
  fireEvent.click(cross()!);
  // The cross vanishes along with the text, and the focus is back in the field, ready for the next
  // search.
  expect([field().value, cross(), document.activeElement]).toEqual(['', null, field()]);
  expect(onChange.mock.calls).toEqual([['b'], ['']]);

  // The new key mounts a fresh field. With `onIconClick` given, the cross calls that instead: the
  // text stays, and `onChange` remains at two calls.
  rerender(<SearchInput key="own" value="btc" showIcon onChange={onChange} onIconClick={onIconClick} />);
  fireEvent.click(cross()!);
  expect([field().value, onChange.mock.calls.length, onIconClick.mock.calls.length]).toEqual(['btc', 2, 1]);
});

test('a code in groups is typed, pasted and deleted as one text', () => {
  const reported = vi.fn();
  function Owner() {
    const [code, setCode] = useState('');
    const keep = (text: string) => {
      reported(text);
      setCode(text);
    };
    return (
      <FormattedTextInput
        accessibilityLabel="Code"
        maxLength={9}
        spacing="four"
        value={code}
        onChange={keep}
      />
    );
  }
  render(<Owner />);
  const groups = screen.getAllByRole('textbox') as HTMLInputElement[];
  // The texts of all groups, followed by the index of the focused one, or -1 if the focus is
  // elsewhere.
  const state = () => [
    ...groups.map((group) => group.value),
    groups.indexOf(document.activeElement as never),
  ];
  const into = (group: number, value: string) => fireEvent.change(groups[group]!, { target: { value } });

  into(0, '1234');
  expect(state()).toEqual(['1234', '', '', 1]);
  // Backspace in an empty group only moves the focus back; it deletes nothing and reports nothing.
  fireEvent.keyDown(groups[1]!, { key: 'Backspace' });
  expect(state()).toEqual(['1234', '', '', 0]);
  into(0, '9876 5432 1');
  expect(state()).toEqual(['9876', '5432', '1', 2]);
  // A fifth character in the full second group would make ten in all, one above `maxLength`, so
  // the code stays unchanged.
  into(1, '54320');
  expect(state()).toEqual(['9876', '5432', '1', 2]);
  expect(reported.mock.calls.flat()).toEqual(['1234', '987654321']);
});

test('after a correction in a grouped code, typing continues at the caret', async () => {
  function Owner() {
    const [code, setCode] = useState('1111234');
    return <FormattedTextInput maxLength={10} spacing="four" value={code} onChange={setCode} />;
  }
  render(<Owner />);
  const groups = screen.getAllByRole('textbox') as HTMLInputElement[];
  act(() => groups[0]!.focus());
  /** Types one character into the focused field. Without one, it deletes the character after the caret. */
  const key = async (typed = '') => {
    const place = document.activeElement as HTMLInputElement;
    const { value, selectionStart } = place;
    const caret = selectionStart ?? 0;
    // Typing inserts at the caret; deleting skips the one character behind it.
    const next = value.slice(0, caret) + typed + value.slice(typed ? caret : caret + 1);
    const at = caret + typed.length;
    await act(
      async () =>
        void fireEvent.change(place, { target: { value: next, selectionStart: at, selectionEnd: at } }),
    );
  };
  groups[0]!.setSelectionRange(1, 1);
  // Two deletions turn 1111234 into 11234. XYZ5 then goes in after the first 1 and crosses into
  // the second group, giving 1XYZ51234.
  for (const typed of ['', '', 'X', 'Y', 'Z', '5']) await key(typed);
  expect(groups.map(({ value }) => value)).toEqual(['1XYZ', '5123', '4']);
});

test('buttons beside a number ask for a step, unless the store or the owner has switched them off', () => {
  const onIncrement = vi.fn();
  const onDecrement = vi.fn();
  const steps = { onIncrement, onDecrement };
  // The store switches a button off by any truthy value: `most` disables the increment, while 0 in
  // `least` leaves the decrement usable.
  const live = new LiveState({ getState: () => ({ most: true, least: 0 }), subscribe: () => () => {} });
  const press = () => {
    // Clicks the disabled button as well, so a count that stands still proves that it ignores the
    // press.
    for (const button of screen.getAllByRole('button')) fireEvent.click(button);
    return [onDecrement.mock.calls.length, onIncrement.mock.calls.length];
  };
  const { rerender } = render(
    <LiveContext value={live}>
      <TextInputWithIncrement
        {...steps}
        value="500"
        stateAttributes={{ incrementDisabled: 'most', decrementDisabled: 'least' }}
      />
    </LiveContext>,
  );
  expect(press()).toEqual([1, 0]);
  rerender(<TextInputStepper {...steps} value="500" decrementDisabled error="Too much" />);
  expect(press()).toEqual([1, 1]);
  // Without a given step the button asks for 100, and the stepper does not show the error's text.
  expect([onIncrement.mock.lastCall, screen.queryByText('Too much')]).toEqual([[100], null]);
});
