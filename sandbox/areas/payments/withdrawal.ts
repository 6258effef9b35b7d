import { randomUUID } from 'node:crypto';
import { parseAmount } from '@/core/money/parse';
import { type Answer, Refusal, signedIn } from '../../server/area';
import { rupees } from '../../world/market';
import { ordersOf } from '../../world/orders';
import { walletOf } from '../../world/wallet';
import { guarded } from '../auth/guarded';

/** Sends money to the user's bank as soon as a check has made sure of the user. */
export const withdraw: Answer = ({ params = {} }: { params?: { amount?: string | number } }, caller) => {
  const account = signedIn(caller);
  const wallet = walletOf(account);
  const sum = parseAmount(params.amount) ?? 0;
  if (sum <= 0) throw new Refusal(400, 'Please enter an amount');
  if (sum > wallet.rupees) throw new Refusal(400, 'Your balance is lower than that');
  const id = randomUUID();
  const amount = rupees(sum, sum % 1 ? 2 : 0);
  const message = `${amount} is on its way to your bank account.`;
  return guarded(caller, {
    useCase: 'WITHDRAWAL',
    carryOut: () => {
      wallet.rupees -= sum;
      ordersOf(account).unshift({ id, kind: 'MONEY', title: 'Withdrawal', amount, words: message });
    },
    final: () => ({ route: 'DYNAMIC', params: { page: 'RECEIPT', order: id, message } }),
  });
};
