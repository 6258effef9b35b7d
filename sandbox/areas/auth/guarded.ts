import { type Caller, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { isTheirs } from '../../world/bankAccounts';
import { beginCheck, type Check } from '../../world/checks';

/** Tells the app the next step of a check and, for a bank account, whether it could be verified. */
export const next = ({ id, steps, done, bankAccount }: Check, { email, pinTries }: Account) => ({
  success: true,
  secure_action_id: id,
  next_action: steps[done] ?? 'END',
  remaining_validation_count: pinTries,
  meta_data: {
    email,
    ...(bankAccount && { verification_status: isTheirs(bankAccount) ? 'COMPLETED' : 'FAILED' }),
  },
});

interface Guarded {
  useCase: string;
  /** Called by the service as soon as the last code is right. */
  carryOut?: () => void;
  /** What the app does after the check: it opens a page, or runs an action. */
  final: (checkId: string) => object;
  /** For the pages of the check. */
  texts?: object;
}

/** Answers the app so that it leads the user through a check first. */
export function guarded(caller: Caller, { useCase, carryOut, final, texts }: Guarded) {
  const account = signedIn(caller);
  const check = beginCheck(account, useCase);
  check.carryOut = carryOut;
  const begun = next(check, account);
  return {
    callback: {
      functionName: 'initSecureActionWrapper',
      callbackParams: {
        useCase,
        secureActionResponse: { ...begun, meta_data: { ...begun.meta_data, ...texts } },
        finalPageParams: final(check.id),
      },
    },
  };
}
