import { act, render, screen, waitFor } from '@testing-library/react';
import { expect } from 'vitest';
import { rootState } from '@/core/navigation/navigation';
import { App } from '@/shell/App';
import { fetchNext } from '@/shell/routes/files';
import { signInForTest } from './sandbox';

/** The whole app, where a signed-out user begins. */
export async function openApp() {
  render(<App />);
  await screen.findByText('Enter your Mobile Number');
  // the navigation tells where the user is only after the first screen is drawn
  await waitFor(() => expect(rootState()).toBeDefined());
}

/** The whole app as a user has it who is signed in and has unlocked it: the sandbox's returning user unless told. */
export async function openAppSignedIn(signIn = signInForTest) {
  await openApp();
  await fetchNext('signedIn');
  await act(signIn);
}
