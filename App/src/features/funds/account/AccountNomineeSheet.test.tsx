import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { sleep } from '@/core/async';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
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
  /** Chooses to name nobody, and returns what has opened once the check can begin. */
  const skip = async (isOpen: boolean) => {
    const begin = sandbox.hold('/mf/api/v1/secure-action/init');
    fireEvent.click(screen.getByRole('button', { name: 'Skip for now' }));
    rerender(sheet(isOpen));
    begin();
    await act(() => sleep(1000));
    return openNames()?.slice(1);
  };
  expect(await skip(false)).toEqual([]);
  rerender(sheet(true));
  expect(await skip(true)).toEqual(['SECURE_ACTION_VERIFY_MOBILE']);
});
