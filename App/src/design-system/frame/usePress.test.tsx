import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { CheckBox } from '@/design-system/fields/CheckBox';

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
