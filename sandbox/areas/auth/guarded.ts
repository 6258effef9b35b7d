import { type Caller, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { isTheirs } from '../../world/bankAccounts';
import { beginCheck, type Check, type Consent } from '../../world/checks';

/** Tells the app the next step of a check and, for a bank account, whether it could be verified. */
export const next = ({ id, steps, done, bankAccount, texts }: Check, { email, pinTries }: Account) => ({
  success: true,
  secure_action_id: id,
  next_action: steps[done] ?? 'END',
  remaining_validation_count: pinTries,
  meta_data: {
    email,
    ...texts,
    ...(bankAccount && { verification_status: isTheirs(bankAccount) ? 'COMPLETED' : 'FAILED' }),
  },
});

interface Guarded {
  useCase: string;
  /** Called by the service as soon as the last code is right. */
  carryOut?: () => void;
  /** What the app does after the check: it opens a page, or runs an action. */
  final: (checkId: string) => object;
  texts: Consent | undefined;
}

/** Answers the app so that it leads the user through a check first. */
export function guarded(caller: Caller, { useCase, carryOut, final, texts }: Guarded) {
  const account = signedIn(caller);
  const check = beginCheck(account, useCase);
  Object.assign(check, { carryOut, texts });
  return {
    callback: {
      functionName: 'initSecureActionWrapper',
      callbackParams: {
        useCase,
        secureActionResponse: next(check, account),
        finalPageParams: final(check.id),
      },
    },
  };
}
