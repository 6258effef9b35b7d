import { act } from '@testing-library/react';
import { expect, test } from 'vitest';
import { node, text } from '@/core/nodes';
import { put } from '@/data/store/put';
import { clearStore } from '@/data/store/store';
import { onScreen } from '@/testing/screen';
import { useAuthPinAttempts, useTOSButton, useTOSCheckBox } from './hooks';

test('terms are agreed to only once every box is ticked, also those that begin empty', () => {
  clearStore();
  const boxes = [true, false].map((isChecked) =>
    onScreen(useTOSCheckBox, { attributes: { tosType: `terms ${isChecked}`, isChecked } }),
  );
  const button = onScreen(useTOSButton, {});
  const isOff = () => button.shown()?.attributes?.disabled;
  expect(isOff()).toBe(true);
  const press = (isTicked: boolean) => {
    const tick = boxes[1]?.shown()?.attributes?.onClick;
    act(() => void (typeof tick === 'function' && tick(isTicked)));
  };
  press(true);
  expect(isOff()).toBe(false);
  press(false);
  expect(isOff()).toBe(true);
});

test('the tries that are left stand before their own text only', () => {
  const attempts = { ...text('Attempts Remaining'), componentIdentifier: 'auth_pinAttempts_text' };
  const line = onScreen(useAuthPinAttempts, node('view', {}, text('Careful'), attempts));
  act(() => put('phoneNumber', { userPinRetriesRemaining: 2 }));
  expect(line.shown()?.subComponents?.map(({ attributes }) => attributes?.text)).toEqual([
    'Careful',
    '2 Attempts Remaining',
  ]);
});
