import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { comesToFront } from '@/core/react/inFront';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { ifRead } from './usePress';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test.each<[string, (onClick: () => unknown) => ReactElement]>([
  ['button', (onClick) => <Button title="Save" onClick={onClick} />],
  ['button', (onClick) => <Pills label="Save" onClick={onClick} />],
  ['button', (onClick) => <Card accessibilityLabel="Save" onClick={onClick} />],
  ['checkbox', (onClick) => <CheckBox label="Save" onClick={onClick} />],
])('a %s shows that its work takes long, and when it is done', async (role, control) => {
  let answer = () => {};
  render(control(() => new Promise<void>((done) => (answer = done))));
  const isBusy = () => screen.getByRole(role).getAttribute('aria-busy') === 'true';
  fireEvent.click(screen.getByRole(role));
  await wait(299);
  expect(isBusy()).toBe(false);
  await wait(1);
  expect(isBusy()).toBe(true);
  answer();
  await wait(0);
  expect(isBusy()).toBe(false);
});

test('a press by finger counts as read only when the button has stood there long enough, and nothing has covered it', async () => {
  const remove = vi.fn();
  const { rerender } = render(<Button title="Delete" throttleDuration={0} onClick={ifRead(remove)} />);
  const button = screen.getByRole('button');
  const tap = () => fireEvent.click(button, { detail: 1 });
  tap();
  await wait(600);
  tap();
  expect(remove).not.toHaveBeenCalled();
  await wait(100);
  tap();
  expect(remove).toHaveBeenCalledOnce();

  comesToFront();
  tap();
  expect(remove).toHaveBeenCalledOnce();
  // a keyboard or a screen reader has told what the button says
  fireEvent.click(button);
  expect(remove).toHaveBeenCalledTimes(2);

  rerender(<Button key="new" title="Delete all" throttleDuration={0} onClick={ifRead(remove)} />);
  fireEvent.click(screen.getByRole('button'), { detail: 1 });
  expect(remove).toHaveBeenCalledTimes(2);
});
