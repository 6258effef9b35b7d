import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { navigate, navigationRef } from '@/core/navigation/navigation';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { setEntries } from '@/data/store/entries';
import { clearStore, store } from '@/data/store/store';
import { Toast } from '@/design-system/sheets/Toast';
import { openNames } from '@/testing/navigation';
import { Connected } from '@/testing/screen';
import { CodePage } from './CodePage';
import { EmailOtpVerification } from './EmailOtpVerification';

vi.mock('@/data/graphql/send', async (original) => ({ ...(await original<object>()), send: vi.fn() }));

beforeEach(() => {
  vi.useFakeTimers();
  clearStore();
  vi.mocked(send)
    .mockReset()
    .mockResolvedValue({ success: true } as never);
});
afterEach(() => void vi.useRealTimers());

const wait = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));

test('the code for a field of a layout can be sent again after a minute', async () => {
  render(
    <>
      <EmailOtpVerification />
      <Toast />
    </>,
    { wrapper: Connected },
  );
  const isSent = (state_kyc_email_verification_otp: boolean) =>
    act(() => setEntries({ state_kyc_email_verification_otp }));
  expect(screen.queryByText(/receive OTP/)).toBeNull();
  isSent(true);
  await wait(20);
  isSent(false);
  expect(screen.queryByText(/receive OTP/)).toBeNull();
  isSent(true);
  expect(screen.getByText(/Resend in 40s$/)).toBeTruthy();
  await wait(40);

  vi.mocked(send).mockRejectedValueOnce(new Refused('Too many codes'));
  fireEvent.click(screen.getByText('Resend OTP'));
  await wait(1);
  expect(screen.getByText('Too many codes')).toBeTruthy();
  fireEvent.click(screen.getByText('Resend OTP'));
  await wait(1);
  expect(screen.getByText(/Resend in 59s$/)).toBeTruthy();
});

const Stack = createNativeStackNavigator();
const Nothing = () => null;

test('a user who is opening an account for funds continues there, and cannot go back to the code', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="HOME" component={Nothing} />
        <Stack.Screen name="EMAIL" component={Nothing} />
        <Stack.Screen name="KYC_OTP" component={CodePage as never} />
        <Stack.Screen name="MF_PROCEED" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: Connected },
  );
  act(() => navigate('EMAIL'));
  act(() => navigate('KYC_OTP', { email: 'ravi@example.com', previousPage: 'MF' }));
  await wait(1);
  for (const key of ['1', '2', '3', '4', '5', '6', 'Enter']) fireEvent.keyDown(document.body, { key });
  await wait(1);
  expect(openNames()).toEqual(['HOME', 'MF_PROCEED']);
  expect(store.getState().user.userInfo).toMatchObject({
    email: 'ravi@example.com',
    is_verified_email: true,
  });
});
