import { fireEvent, render, screen, waitFor } from '@testing-library/react';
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
