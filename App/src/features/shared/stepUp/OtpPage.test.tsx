import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { receiveSms } from '@/core/platform/sms';
import { Toast } from '@/design-system/sheets/Toast';
import { OtpPage } from './OtpPage';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const right = { isWrong: false };
const type = (keys: string) => {
  for (const key of keys) fireEvent.keyDown(document.body, { key });
};
const wait = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
const resend = () => screen.queryByText('Resend OTP');

test('the user can request a new code after a minute, at most three times', async () => {
  const onResend = vi.fn();
  render(
    <>
      <OtpPage title="Check" onSubmit={async () => right} onResend={onResend}>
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

test('a code that is typed and also arrives by SMS is sent once', async () => {
  const onSubmit = vi.fn(() => new Promise<typeof right>((done) => setTimeout(done, 1000, right)));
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

test('a wrong code is cleared, and one that could not be checked stays, so that it can be sent again', async () => {
  const onSubmit = vi.fn(async (code: string) => ({ isWrong: code === '111111' }));
  render(
    <OtpPage title="Check" onSubmit={onSubmit} onResend={() => {}}>
      {null}
    </OtpPage>,
  );
  const send = async (keys: string) => {
    type(keys);
    fireEvent.keyDown(document.body, { key: 'Enter' });
    await wait(1);
  };
  await send('111111');
  await send('222222');
  await send('');
  expect(onSubmit.mock.calls).toEqual([['111111'], ['222222'], ['222222']]);
});
