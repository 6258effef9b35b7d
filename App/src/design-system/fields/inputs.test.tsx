import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { FooterCard } from '@/design-system/cards/FooterCard';
import { digitsIn, NumKeypad } from './NumKeypad';

test('in a browser the keyboard types on the pad, unless a text field or a sheet is in use', () => {
  const onChange = vi.fn();
  render(
    <>
      <NumKeypad onChange={onChange} />
      <input placeholder="name" />
      <input placeholder="shown" readOnly />
      <div role="dialog" aria-modal="true">
        terms
      </div>
    </>,
  );
  const type = (place: Element, ...keys: string[]) => {
    for (const key of keys) fireEvent.keyDown(place, { key });
  };
  type(document.body, '4', 'a', 'Backspace', 'Shift');
  type(screen.getByPlaceholderText('shown'), '2');
  type(screen.getByPlaceholderText('name'), '5');
  type(screen.getByText('terms'), '6');
  fireEvent.keyDown(document.body, { key: '7', ctrlKey: true });
  fireEvent.click(screen.getByRole('button', { name: '8' }));
  expect(onChange.mock.calls).toEqual([['4'], ['cl'], ['2'], ['8']]);
});

test.each([
  ['+91 98765 43210', '9876543210'],
  ['098765-43210', '9876543210'],
  ['9198765432', '9198765432'],
  ['Your OTP to withdraw ₹500 is 123456.', '123456'],
  ['Your OTP to withdraw Rs 100000 is 482913', '482913'],
  ['INR 100000.00 will be paid with 482913. Do not share it', '482913'],
  ['0123', '0123'],
])('of "%s" the digits %s are pasted', (text, digits) => {
  expect(digitsIn(text)).toBe(digits);
});

test.each([
  ['Earn <J>7 %</J> a year', 'Earn 7 % a year', '7 %'],
  ['<J>New:</J> transfers at night', 'New: transfers at night', 'New:'],
  ['All of it <J>free</J>', 'All of it free', 'free'],
  ['Not <J>closed', 'Not <J>closed', undefined],
])('in %s the marked words are highlighted, and the marks are not shown', (text, shown, marked) => {
  const { container } = render(<FooterCard text={text} textColor="grey01" textSecColor="green09" />);
  expect(container.textContent).toBe(shown);
  if (marked) expect(screen.getByText(marked).textContent).toBe(marked);
});
