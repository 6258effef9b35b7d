import { act, render, screen } from '@testing-library/react';
import { App } from '@/shell/App';
import { fetchNext } from '@/shell/routes/files';
import { signInForTest } from './sandbox';

/** The whole app, where a signed-out user begins. */
export async function openApp() {
  render(<App />);
  await screen.findByText('Enter your Mobile Number');
}

/** The whole app as the sandbox's returning user has it, signed in and unlocked. */
export async function openAppSignedIn() {
  await openApp();
  await fetchNext('signedIn');
  await act(signInForTest);
}
