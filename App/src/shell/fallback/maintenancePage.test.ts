import { act, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { isUnderMaintenance } from '@/data/maintenance/maintenance';
import { handleLogout } from '@/data/session/session';
import { mergeField } from '@/data/store/put';
import { openAppSignedIn } from '@/testing/app';
import { sandbox } from '@/testing/sandbox';

afterEach(() => act(handleLogout));

test('funds that were closed before the user came are closed to them, too', async () => {
  await sandbox.reset();
  await sandbox.document('maintenance_sheet/data', {
    isMFUnderMaintenance: true,
    maintenanceBottomSheetData: { users: [] },
  });
  await openAppSignedIn();
  await waitFor(() => expect(isUnderMaintenance('MUTUAL_FUNDS')).toBe(true));
  act(() => navigate('MF_MANAGE_SIP'));
  expect(currentRoute()?.name).toBe('MF_MANAGE_SIP');
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  await waitFor(() => expect(currentRoute()?.name).toBe('HOME'));
});
