import { formatCurrency } from '@/core/money/format';
import type { Account } from '../../world/accounts';
import type { Consent } from '../../world/checks';
import { fundNamed } from '../../world/fundOrders';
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

export const toRedeem = ({ scheme, amount }: FundDeal, account: Account): Consent =>
  consent(
    `Withdraw ${inFull(amount)}`,
    `By entering the OTP, you agree to sell units of ${fundNamed(scheme).name}. The money goes to ${ownBank(account)}.`,
  );
