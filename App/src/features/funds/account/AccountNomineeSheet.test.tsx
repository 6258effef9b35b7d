import { act, render, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { sleep } from '@/core/async';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';
import { AccountNomineeSheet } from './AccountNomineeSheet';

test('a user who closes the question about a nominee is not asked to confirm an answer', async () => {
  await sandbox.reset();
  await signInForTest();
  openScreens('HOME');
  const sheet = (isOpen: boolean) => (
    <AccountNomineeSheet
      isOpen={isOpen}
      words={{ skipButton: { enable: true } }}
      isNew
      leaves={false}
      onClose={() => {}}
    />
  );
  const { rerender } = render(sheet(true), { wrapper: Connected });
  const opened = () => openNames()?.slice(1);
  /** Chooses to name nobody. The check can begin when the sheet is as told. */
  const skip = async (isOpen: boolean) => {
    const begin = sandbox.hold('/mf/api/v1/secure-action/init');
    await press('Skip for now');
    rerender(sheet(isOpen));
    begin();
  };
  await skip(false);
  await act(() => sleep(100));
  expect(opened()).toEqual([]);
  rerender(sheet(true));
  await skip(true);
  await waitFor(() => expect(opened()).toEqual(['SECURE_ACTION_VERIFY_MOBILE']));
});
