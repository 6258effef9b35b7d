import { useState } from 'react';
import { Refused } from '@/data/graphql/outcomes';
import { tellEnd, tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import type { BankCheck } from './BankCheckSheet';

interface Sheets<S> {
  /** Shown while the verification runs, if the page has words of its own for that. */
  running?: S;
  /** Shown after a success. Without it the sheet closes, and the page moves on. */
  verified?: S;
  refusedBy: (refusal: Refused) => S;
}

/**
 * Follows the check of a bank account, and keeps what `BankCheckSheet` is to show. `ends` are the messages for a user
 * who no longer sees the sheet.
 */
export function useCheckSheet<S extends BankCheck>(ends: Parameters<typeof tellFailure>[1] & object) {
  const [sheet, show] = useState<S>();

  /**
   * Waits for the end of a verification. Returns true if the account is verified and the user is still on this page.
   */
  async function follow(check: Promise<unknown>, { running, verified, refusedBy }: Sheets<S>) {
    const screen = thisScreen();
    show(running ?? ({ isLottie: true, ctaLabel: '' } as S));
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
