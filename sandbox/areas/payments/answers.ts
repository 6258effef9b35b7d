import type { Page } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { note } from '@/core/nodes';
import { own } from '@/core/records';
import { row, strong, tile } from '../../parts';
import { type Area, signedIn, webPage } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { rupees } from '../../world/market';
import { walletOf } from '../../world/wallet';
import { linkedPage } from './bankAccount';
import { AMOUNT } from './wallet';
import { withdraw } from './withdrawal';

const banks = { HDFC: 'HDFC Bank', ICIC: 'ICICI Bank', SBIN: 'State Bank of India', UTIB: 'Axis Bank' };

/** How far the payment of each user is, in percent, and those that have arrived. */
const paymentsOf = perAccount(() => ({ percent: 100, paid: [] as readonly Page[] }));

/** Moves the progress bar of the app, which layouts reach by a condition that never holds. */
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
export const payments: Area = {
  operations: {
    getBankOfCode: ({ params: { code = '' } = {} }: { params?: { code?: string } }) => ({
      stateIdentifier: 'account_bank',
      data: code.length === 11 ? (own(banks, code.slice(0, 4)) ?? 'Another bank') : '',
    }),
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
    getPaymentProgress: (
      { params = {} }: { params?: { amount?: { value?: string }; isInitialCall?: boolean } },
      caller,
    ) => {
      const account = signedIn(caller);
      const payment = paymentsOf(account);
      const isUnderWay = payment.percent < 100;
      if (isUnderWay || params.isInitialCall) payment.percent = isUnderWay ? payment.percent + 25 : 25;
      if (payment.percent < 100) return { navigateTo: true, ...moveBar(payment.percent) };
      // whoever asks once more has not paid once more
      if (isUnderWay) {
        const sum = parseAmount(params.amount?.value) ?? 0;
        walletOf(account).rupees += sum;
        payment.paid = [tile(row(strong(rupees(sum)), note('Paid', { color: 'marketUp' }))), ...payment.paid];
      }
      const stateUpdates = {
        wallet_isPaying: false,
        wallet_payments: payment.paid,
        [AMOUNT]: { value: '', error: '' },
      };
      return { isPollingComplete: true, navigateTo: true, navigationParams: { stateUpdates } };
    },
  },
  rest: {
    'GET /pay': () => webPage('Payment', '<h1>₹500</h1><p>In the sandbox no money moves.</p>'),
  },
  pages: { HOOKS_LINKED: linkedPage },
};
