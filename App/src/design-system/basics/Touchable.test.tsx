import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Touchable } from './Touchable';

test('pressable content keeps its margins, and reports when it is released', async () => {
  const onPressOut = vi.fn();
  const gold = <p>Gold</p>;
  const { rerender, container } = render(
    <Touchable mt="2b" onPressOut={onPressOut} onClick={() => {}} accessibilityLabel="Gold">
      {gold}
    </Touchable>,
  );
  const target = screen.getByRole('button');
  expect(getComputedStyle(target).marginTop).toBe('8px');
  fireEvent.mouseDown(target, { button: 0 });
  expect(onPressOut).not.toHaveBeenCalled();
  fireEvent.mouseUp(target, { button: 0 });
  await waitFor(() => expect(onPressOut).toHaveBeenCalledOnce());

  rerender(<Touchable mt="2b">{gold}</Touchable>);
  expect(container.innerHTML).toBe('<p>Gold</p>');
});

test('while a row has the focus, its name does not follow the price in it, but a new state', async () => {
  const row = (price: string, state = 'Active') => (
    <Touchable role="button" onClick={() => {}}>
      <p>Bitcoin</p>
      <p>{price}</p>
      <p>{state}</p>
    </Touchable>
  );
  const { rerender } = render(row('₹100'));
  const button = screen.getByRole('button');
  act(() => button.focus());
  rerender(row('₹101'));
  await act(async () => {});
  expect(button.getAttribute('aria-label')).toBe('Bitcoin ₹100 Active');
  rerender(row('₹102', 'Paused'));
  await waitFor(() => expect(button.getAttribute('aria-label')).toBe('Bitcoin ₹102 Paused'));
  act(() => button.blur());
  expect(button.getAttribute('aria-label')).toBeNull();
});
