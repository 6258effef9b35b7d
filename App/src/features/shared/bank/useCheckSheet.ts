import { useState } from 'react';
import { Refused } from '@/data/graphql/outcomes';
import { tellEnd, tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import type { BankCheck } from './BankCheckSheet';

interface Sheets<S> {
  running: S;
  /** Without one, success leads on by itself. */
  verified?: S;
  refusedBy: (refusal: Refused) => S;
}

/** What `BankCheckSheet` shows while the backend checks an account. `ends` are for whoever does not see the sheet. */
export function useCheckSheet<S extends BankCheck>(ends: Parameters<typeof tellFailure>[1] & object) {
  const [sheet, show] = useState<S>();

  /** Follows a check to its end. Answers whether the account is verified, and the user still there to go on. */
  async function follow(check: Promise<unknown>, { running, verified, refusedBy }: Sheets<S>) {
    const screen = thisScreen();
    show(running);
    try {
      await check;
      show(verified);
      if (!screen.isInFront()) tellEnd('positive', ends.done);
      return screen.isInFront();
    } catch (error) {
      const isTold = error instanceof Refused && screen.isInFront();
      show(isTold ? refusedBy(error) : undefined);
      if (!isTold) tellFailure(error, ends);
      return false;
    }
  }
  return { sheet, show, follow, close: () => show(undefined) };
}
