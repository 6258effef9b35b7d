import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { isUnderMaintenance, openMaintenanceSheet } from '@/data/maintenance/maintenance';
import { handleLogout } from '@/data/session/session';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { sandbox } from '@/testing/sandbox';
import { Connected, sendAway } from '@/testing/screen';
import { FallBackScreen } from './FallBackScreen';

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, left: 0, right: 0, bottom: 0 };

function Form() {
  const [text, setText] = useState('');
  if (text === 'crash') throw new Error('cannot draw');
  return <input value={text} onChange={({ target }) => setText(target.value)} />;
}
const field = () => document.querySelector('input');
const type = (value: string) => fireEvent.change(field()!, { target: { value } });
/** Waits for a check to pass, with the clock running about ten times as fast. */
const until = (check: () => void) =>
  vi.waitFor(() => {
    vi.advanceTimersByTime(450);
    check();
  });
const sees = (text: string) => until(() => screen.getByText(text));
const isGone = (text: string) => until(() => expect(screen.queryByText(text)).toBeNull());

function device(isOnline: boolean) {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
}

/** Returns to the app, which then looks at its documents. */
function comeBack() {
  sendAway(true);
  sendAway(false);
}

beforeEach(async () => {
  await sandbox.reset();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <Connected>
        <FallBackScreen>
          <Form />
          <BottomSheet isVisible>
            <Text>A sheet</Text>
          </BottomSheet>
        </FallBackScreen>
      </Connected>
    </SafeAreaProvider>,
  );
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a longer loss of the network covers the app; afterwards it is as the user left it', async () => {
  type('half an address');
  await sandbox.fault({ path: '/health', kind: 'drop' });
  device(false);
  await sees('Internet Not Found');
  await sees('No Internet');
  await isGone('A sheet');
  expect(field()?.closest('[inert]')).not.toBeNull();

  await sandbox.reset();
  await sees('Back Online');
  await isGone('No Internet');
  await sees('A sheet');
  expect(field()?.value).toBe('half an address');
  expect(field()?.closest('[inert]')).toBeNull();
});

test('the backend can close the app and open it again', async () => {
  type('half an address');
  await sandbox.document('maintenance_screen/data', { status: true, subTitle: 'Until noon' });
  comeBack();
  await sees('Under Maintenance');
  screen.getByText('Until noon');
  await sandbox.document('maintenance_screen/data', { status: false });
  comeBack();
  await isGone('Under Maintenance');
  expect(field()?.value).toBe('half an address');
});

test('the announcement of closed asset classes stays after a sign-out, and its sheet can be opened', async () => {
  const maintenanceBottomSheetData = { title: 'Funds are closed', subTitle: 'Until noon', users: [] };
  await sandbox.document('maintenance_sheet/data', {
    isMFUnderMaintenance: true,
    maintenanceBottomSheetData,
  });
  comeBack();
  await until(() => expect(isUnderMaintenance('MUTUAL_FUNDS')).toBe(true));
  await handleLogout();
  expect(isUnderMaintenance('MUTUAL_FUNDS')).toBe(true);
  openMaintenanceSheet();
  await sees('Funds are closed');
});

test('an app that fails to draw is replaced by a page that can restart it', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  type('crash');
  await sees('Something Went Wrong');
  screen.getByRole('button', { name: 'Retry' });
});
