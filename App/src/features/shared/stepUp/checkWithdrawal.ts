import type { AnyRecord } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { ordering } from '@/sdui/kit/gated';
import type { FinalPage, UseCase } from './check';
import { initSecureAction } from './initSecureAction';

/**
 * Asks a user who has confirmed a withdrawal on a sheet to prove who they are. The sheet closes first: nothing on it can
 * then be cancelled or changed in vain. A user who changes the amount before the check begins is not asked.
 */
export const checkWithdrawal = ordering(
  async (_, useCase: UseCase, data: Readonly<AnyRecord> | undefined, final: FinalPage) => {
    setEntries({ isVisible: false });
    const { inputValue } = entries();
    put('withdraw', { isStarting: true });
    await initSecureAction(useCase, data, {
      ...final,
      isStillWanted: () => entries().inputValue === inputValue,
    });
    put('withdraw', { isStarting: false });
  },
);
