import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Toast } from '@/design-system/containers/Toast';
import { OtpPage } from './OtpPage';
import { receiveSms } from './sms';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const type = (keys: string) => {
  for (const key of keys) fireEvent.keyDown(document.body, { key });
};
const wait = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
const resend = () => screen.queryByText('Resend OTP');

test('a code can be asked for again after a minute, three times', async () => {
  const onResend = vi.fn();
  render(
    <>
      <OtpPage title="Check" onSubmit={() => {}} onResend={onResend}>
        {null}
      </OtpPage>
      <Toast />
    </>,
  );
  for (let i = 0; i < 4; i++) {
    await wait(58);
    expect(resend()).toBeNull();
    await wait(2);
    fireEvent.click(resend()!);
  }
  expect(onResend).toHaveBeenCalledTimes(3);
  expect(screen.getByText('You have exceeded maximum resend limit')).toBeTruthy();
});

test('a code that is typed and comes by SMS is sent once', async () => {
  const onSubmit = vi.fn(() => new Promise((done) => setTimeout(done, 1000)));
  render(
    <OtpPage title="Check" onSubmit={onSubmit} onResend={() => {}} sms={0}>
      {null}
    </OtpPage>,
  );
  type('12345');
  fireEvent.keyDown(document.body, { key: 'Enter' });
  expect(onSubmit).not.toHaveBeenCalled();
  type('6');
  fireEvent.keyDown(document.body, { key: 'Enter' });
  act(() => receiveSms('Your code is 123456. Never tell it to anybody.'));
  expect(onSubmit.mock.calls).toEqual([['123456']]);
  await wait(1);
  act(() => receiveSms('12345'));
  act(() => receiveSms('OTP 65432100'));
  expect(onSubmit.mock.calls.slice(1)).toEqual([['654321']]);
});
