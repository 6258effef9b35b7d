import type { TypedNode } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { note } from '@/core/nodes';
import { row, strong, tile } from '../../parts';
import { type Area, Refusal, signedIn } from '../../server/area';
import { type Account, perAccount } from '../../world/accounts';
import { rupees } from '../../world/market';
import { begin, end } from '../../world/payments';
import { bankOfCode, linkedPage } from './bankForm';
import { AMOUNT, LEAST, MOST } from './wallet';
import { withdraw } from './withdraw';

interface Payments {
  /** The payment that is on its way, with its progress in percent. */
  underWay?: { sum: number; percent: number } | undefined;
  paid: readonly TypedNode[];
}
const paymentsOf = perAccount<Payments>(() => ({ paid: [] }));

/** Adds the payment that is on its way to the wallet, once. */
function arrive(account: Account): void {
  const payments = paymentsOf(account);
  const { underWay, paid } = payments;
  if (!underWay) return;
  payments.underWay = undefined;
  end(begin(account, { purpose: 'DEPOSIT', way: 'UPI', currency: 'inr', amount: underWay.sum }).id, 'PAID');
  payments.paid = [tile(row(strong(rupees(underWay.sum)), note('Paid', { color: 'marketUp' }))), ...paid];
}

/** Moves the app's progress bar. Layouts can only do so as the fallback of a condition, so this one is never met. */
const moveBar = (value: number) => ({
  functionName: 'validateAndPush',
  navigationParams: {
    conditionParams: {
      reducerPath: 'user',
      stateCheckKey: 'userId',
      compareValue: 'nobody',
      fallBackParams: { action: 'stateUpdate', params: { stateKey: 'loadingProgress', value } },
    },
  },
});

/** Money that comes in and goes out, and the bank accounts for it. */
export const money: Area = {
  operations: {
    getBankOfCode: bankOfCode,
    getBankWait: () => ({
      navigateTo: true,
      functionName: 'updateComponentState',
      navigationParams: { identifiers: { wallet_wait: `${2 + (new Date().getSeconds() % 3)} minutes` } },
    }),
    getPaymentFee: ({ params: { amount = '' } = {} }: { params?: { amount?: string } }) => {
      const fee = (parseAmount(amount) ?? 0) > 10_000 ? rupees(5) : 'Free';
      return { attributes: { text: amount ? fee : '–' } };
    },
    withdraw,
    payIn: ({ params = {} }: { params?: { amount?: { value?: string } } }, caller) => {
      const account = signedIn(caller);
      const sum = parseAmount(params.amount?.value) ?? 0;
      if (sum < LEAST || sum > MOST)
        throw new Refusal(400, `You can add ${rupees(LEAST)} to ${rupees(MOST)}`);
      const { underWay } = paymentsOf(account);
      // a request that arrives twice is one payment
      if (underWay?.sum !== sum || underWay.percent) {
        arrive(account);
        paymentsOf(account).underWay = { sum, percent: 0 };
      }
      const identifiers = { wallet_isPaying: true, [AMOUNT]: { value: '', error: '' } };
      return { callback: { functionName: 'updateComponentState', callbackParams: { identifiers } } };
    },
    getPaymentProgress: (_, caller) => {
      const account = signedIn(caller);
      const { underWay } = paymentsOf(account);
      if (underWay) underWay.percent += 25;
      if (underWay && underWay.percent < 100) return { navigateTo: true, ...moveBar(underWay.percent) };
      arrive(account);
      const stateUpdates = { wallet_isPaying: false, wallet_payments: paymentsOf(account).paid };
      return { isPollingComplete: true, navigateTo: true, navigationParams: { stateUpdates } };
    },
  },
  pages: { HOOKS_LINKED: linkedPage },
};
