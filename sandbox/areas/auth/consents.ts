import { formatCurrency } from '@/core/money/format';
import { own } from '@/core/records';
import type { Account } from '../../world/accounts';
import { knownBankOf, type SentAccount } from '../../world/bankAccounts';
import type { Consent } from '../../world/checks';
import { exitLoadOf, fundNamed } from '../../world/fundOrders';
import { quantity } from '../../world/orders';
import { withdrawalOf } from '../../world/payments';
import { transferOf } from '../../world/transfers';
import { ownBank } from '../payments/parts';

// A user who gets an OTP that they have not asked for has to see what it would release.

const consent = (title: string, disclaimerText: string): Consent => ({
  title,
  showDisclaimerText: true,
  disclaimerText,
});
const inFull = (amount?: number) => formatCurrency(amount, { stripTrailingZeros: true });

/** What leaves the wallet, and its new place. Undefined for an id that was never announced. */
export function release(account: Account, id?: string) {
  const transfer = transferOf(account, id);
  if (transfer) {
    const { coin, amount, to, carryOut } = transfer;
    const title = `Send ${quantity(coin, amount)}`;
    return { carryOut, texts: consent(title, `The coins go to “${to.label}”: ${to.address}`) };
  }
  const withdrawal = withdrawalOf(account, id);
  return (
    withdrawal && {
      carryOut: withdrawal.carryOut,
      texts: consent(`Withdraw ${inFull(withdrawal.amount)}`, `The money goes to ${ownBank(account)}.`),
    }
  );
}

/** The account to which withdrawals go from then on. */
export const toAddBank = ({ bank_account_number = '', ifsc_code = '' }: SentAccount): Consent =>
  consent(
    `Add ${knownBankOf(ifsc_code) ?? 'account'} ··${bank_account_number.slice(-4)}`,
    'By entering the OTP, you agree that your withdrawals go to this account.',
  );

/** An order for a fund, as the app or a page sends it. */
export interface FundDeal {
  scheme?: string;
  amount?: number;
  trade_type?: string;
}

export const toInvest = ({ scheme, amount, trade_type }: FundDeal): Consent =>
  consent(
    `Invest ${inFull(amount)}${trade_type === 'SIP' ? ' every month' : ''}`,
    `By entering the OTP, you agree to invest in ${fundNamed(scheme).name}.`,
  );

function toRedeem({ scheme, amount = 0 }: FundDeal, account: Account): Consent {
  const fund = fundNamed(scheme);
  const load = exitLoadOf(account, fund, amount);
  const received = load ? `After the exit load, ${inFull(amount - load)} goes` : 'The money goes';
  return consent(
    `Withdraw ${inFull(amount)}`,
    `By entering the OTP, you agree to sell units of ${fund.name}. ${received} to ${ownBank(account)}.`,
  );
}

const fundConsents: Readonly<Record<string, (deal: FundDeal, account: Account) => Consent>> = {
  NOMINEE_ADDITION: () => ({ title: 'Confirm your nominees', showDisclaimerText: false }),
  NOMINEE_SKIP: () =>
    consent(
      'Continue without a nominee',
      'By entering the OTP, you declare that you do not want a nominee now. You can add one later.',
    ),
  TRADE_SELL: toRedeem,
};
/** What the user agrees to on the app's pages about funds. */
export const fundConsent = (page: string, deal: FundDeal, account: Account): Consent =>
  (own(fundConsents, page) ?? toInvest)(deal, account);
