import type { EventDetails } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { logEvent } from '@/core/telemetry/log';
import { FETCH_OFFER_DETAILS, FIXED_RATE_OFFER_SIP } from '@/data/catalogue/trading';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { put } from '@/data/store/put';
import { trade } from '@/data/store/trade';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { thisScreen } from '@/sdui/kit/thisScreen';

/** What the user gives, and what they get for it. */
interface Coins {
  depositCoin?: string;
  destinationCoin?: string;
}

/** The next page for one kind of order, and its parameters. */
export interface NextPage {
  page?: string;
  params?: AnyRecord & Coins & { eventDetails?: EventDetails };
  /** Variables of the request for a price. The page for a limit order gets them in place of `params`. */
  queryMutationParams?: AnyRecord & Coins;
}

interface Order {
  type: string;
  amount: number;
  /** Of the month, for a recurring order. */
  day: number;
  /** What the staking pages have sent along, for a user who buys the coin in order to stake it. */
  stakingData: AnyRecord;
}

function coinsOf({ depositCoin, destinationCoin }: Coins = {}): Required<Coins> {
  if (!depositCoin || !destinationCoin) throw new Error('the layout does not name both coins');
  return { depositCoin, destinationCoin };
}

/** Asks for a price. This orders nothing yet, so after a failure the user can simply try again. */
async function offerFor({ type, amount, day }: Order, next: NextPage): Promise<AnyRecord> {
  const depositCoinAmount = amount;
  const answer =
    type === 'LIMIT'
      ? await send(FETCH_OFFER_DETAILS, { ...coinsOf(next.queryMutationParams), depositCoinAmount })
      : await send(FIXED_RATE_OFFER_SIP, {
          ...coinsOf(next.params),
          depositCoinAmount,
          interval: 'monthly',
          intervalUnit: day,
        });
  const offer = readPath(answer, 'data');
  if (!isRecord(offer)) throw new Error('the answer is no offer');
  return offer;
}

const limitParams = (offer: AnyRecord, { queryMutationParams }: NextPage, order: Order) => ({
  ...queryMutationParams,
  depositCoinAmount: order.amount,
  destinationCoinAmount: offer.destinationCoinAmount,
  currentPrice: offer.rate,
  stakingData: order.stakingData,
});

const planParams = (offer: AnyRecord, { params }: NextPage) => ({
  ...params,
  startDate: offer.start_date,
  disclaimerData: offer.disclaimer_data,
  depositCoinAmount: offer.deposit_amount,
  destinationCoinAmount: offer.destination_amount,
  offerReferenceId: offer.offerReferenceId,
  currentPrice: offer.rate,
  feeObj: {
    ovd_actual_fee: offer.ovd_actual_fee,
    fee_discount_percentage: offer.fee_discount_percentage,
    fee_after_discount: offer.fee_after_discount,
  },
  tdsFeeText: offer.tds_fee_text,
  feeText: offer.fee_text,
});

const open = (next: NextPage, params: AnyRecord, lifetime: unknown) => {
  // the next page reads for how long the newest offer holds
  put('trade', { forceRefreshTimeInSec: lifetime as number });
  if (next.page) navigate(next.page, params);
};

/**
 * Leads on from the order pad to the next page for an order of this kind. For some it gets a price first, by which time
 * the user may want another order.
 */
export async function openNextPage(order: Order, next: NextPage, isStillWanted: () => boolean) {
  // a backend may offer kinds of orders that only later versions of the app know
  if (!['INSTANT', 'LIMIT', 'SIP'].includes(order.type)) return;
  logEvent(next.params?.eventDetails);
  if (order.type === 'INSTANT')
    return open(next, { ...next.params, depositCoinAmount: order.amount }, trade.forceRefreshTimeInSec);

  const screen = thisScreen();
  try {
    const offer = await offerFor(order, next);
    if (!screen.isInFront() || !isStillWanted()) return;
    if (order.type === 'LIMIT') open(next, limitParams(offer, next, order), offer.forceRefreshAfterInSec);
    else open(next, planParams(offer, next), offer.force_refresh_after_in_sec);
  } catch (error) {
    const words = error instanceof Refused ? error.message : '';
    if (!isOver(error) && screen.isInFront())
      showNotificationToast('error', words || 'We could not get a price. Please try again', true);
    throw error;
  }
}
