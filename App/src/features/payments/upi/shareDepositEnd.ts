import { useEffect, useEffectEvent } from 'react';
import { isScreen, push } from '@/core/navigation/navigation';
import { type AnyRecord, isRecord } from '@/core/records';
import { IE_DEPOSIT_STATUS } from '@/data/catalogue/payments';
import { ask } from '@/data/graphql/ask';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { openPlace, placesToLook, pointTo } from '@/features/shared/outcome/placesToLook';
import { openAfter } from '@/sdui/kit/openAfter';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { type PaymentOutside, useFollowedPayment } from './followPayment';
import { shareDeposits } from './keptPayments';

/** The page that the backend wants to open when a payment has ended. Only that page tells whether it was successful. */
export interface ShareDepositEnd {
  redirectionPage: string;
  page: string;
  params?: AnyRecord;
  /** How many screens to close first. */
  extraPopCount?: number | string;
}

export interface ShareDepositParams {
  deposit_id?: string;
  /** The payment app that the user has chosen. */
  upi_app?: string;
}

const { transactions } = placesToLook;

/** Describes a payment for Indian shares to `followPayment`. */
export const shareDeposit = ({
  deposit_id = '',
  upi_app,
}: ShareDepositParams): PaymentOutside<ShareDepositEnd> =>
  shareDeposits.untilKnown(deposit_id, {
    interval: 1000,
    async ask() {
      const answer = await ask(IE_DEPOSIT_STATUS, { params: { deposit_id, upi_app } });
      if (!isRecord(answer) || !answer.shouldRedirect || !answer.redirectionPage || !answer.page)
        return undefined;
      holdingsHaveChanged('INDIAN_STOCKS');
      return answer as unknown as ShareDepositEnd;
    },
    tell: (end) =>
      tellEnd(
        'pending',
        end
          ? `There is an update on your payment. Please check ${transactions.words}`
          : `We cannot confirm yet whether you have paid. Please check ${transactions.words} before you pay again`,
      ),
  });

/** The end of a payment for Indian shares, once it has started. */
export function useShareDepositEnd(params: ShareDepositParams, isStarted = true) {
  const id = isStarted ? params.deposit_id : undefined;
  const keep = useEffectEvent((id: string) => shareDeposits.keep(id, params.upi_app ?? ''));
  useEffect(() => {
    if (id) keep(id);
  }, [id]);
  return useFollowedPayment(id, shareDeposit(params));
}

/** Opens the page that tells how a payment has ended. */
export function openEnd(name: string, { page, params }: ShareDepositEnd) {
  const told = pointTo(transactions, 'There is an update on your payment');
  if (isScreen(name)) openAfter(told, () => push(name, { page, params }));
  else void openPlace(transactions);
}
