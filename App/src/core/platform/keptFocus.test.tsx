import { act, render, screen } from '@testing-library/react';
import { useEffect, useRef, useState } from 'react';
import { expect, test } from 'vitest';
import { followFocus } from './keptFocus';

function Form() {
  const frame = useRef<HTMLDivElement>(null);
  const [isLeft, setLeft] = useState(false);
  useEffect(() => followFocus(frame.current), []);
  return (
    <div ref={frame}>
      <input onBlur={() => setLeft(true)} />
      {isLeft && <p>Too little</p>}
    </div>
  );
}

test('a user can leave a field that shows a message then', async () => {
  render(<Form />);
  const field = screen.getByRole('textbox');
  field.focus();
  // without the help of "act", React draws as soon as it does in a browser
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  field.blur();
  await screen.findByText('Too little');
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  await act(async () => {});
  expect(document.activeElement).toBe(document.body);
});
