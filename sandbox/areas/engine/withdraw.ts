/*
 * Requests a withdrawal, then returns a guarded answer that holds the rest back in carryOut. The
 * id of the request runs through all steps: the release, the entry among the orders and the
 * receipt.
 */
import { parseAmount } from '@/core/money/parse';
import { type Answer, signedIn } from '../../server/area';
import { rupees } from '../../world/market';
import { ordersOf } from '../../world/orders';
import { requestWithdrawal } from '../../world/payments';
import { release } from '../auth/consents';
import { guarded } from '../auth/guarded';

/** Sends money to the user's bank after a check by PIN and OTP. */
export const withdraw: Answer = ({ params = {} }: { params?: { amount?: string | number } }, caller) => {
  const account = signedIn(caller);
  const sum = parseAmount(params.amount) ?? 0;
  const id = requestWithdrawal(account, { currency: 'inr', amount: sum });
  const released = release(account, id);
  // Paise are shown only when there are some: 500 has no decimals, 500.5 has two.
  const amount = rupees(sum, sum % 1 ? 2 : 0);
  const message = `${amount} is on its way to your bank account.`;
  return guarded(caller, {
    useCase: 'WITHDRAWAL',
    texts: released?.texts,
    // The new order goes to the front of the list.
    carryOut: () => {
      released?.carryOut();
      ordersOf(account).unshift({ id, kind: 'MONEY', title: 'Withdrawal', amount, words: message });
    },
    final: () => ({ route: 'DYNAMIC', params: { page: 'RECEIPT', order: id, message } }),
  });
};
