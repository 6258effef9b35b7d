/*
 * Starts the purchase or sale of a coin and leads a purchase through the sheets that may come
 * before the order form. A sale opens the form directly, while `buy` does so only if neither the
 * risk nor the state has to be dealt with. After those sheets, `buyRisky` and `buyFrom` carry on
 * with the request that the backend's page supplied, or else with the form.
 */
import type { EventDetails, LayoutNode } from '@/core/layout';
import { cutAmount } from '@/core/money/decimal';
import { readKeys } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { forThisUser } from '@/data/graphql/ask';
import { isSuccess, reasonOf } from '@/data/rest/envelope';
import { entries, setEntries } from '@/data/store/entries';
import { storeProfile } from '@/data/store/mirrored';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { asksForState, tellsRisk } from '@/features/shared/orders/buyGate';
import { orderPadOf, type Side } from '@/features/shared/orders/orderPad';
import type { CallbackRequest } from '@/sdui/kit/callBack';
import { runAction } from '@/sdui/kit/runAction';
import { thisScreen } from '@/sdui/kit/thisScreen';
import type { PageCallBackActionsProps } from './PageCallBackActions';
import { saveUserState } from './requests';

function pressed(symbol: string, tradeType: Side): EventDetails {
  const coin = (field: string) => readKeys(entries().allCoins, [symbol, field]);
  const assetPrice = Number(cutAmount(coin('buy_rate'), Number(coin('coin_rate_precision') ?? 2)));
  return {
    event_name: 'Clicked',
    component_name: 'Trade Button',
    event_properties: {
      page: { value: 'ASSET' },
      assetClass: { value: 'Crypto' },
      assetSymbol: { value: symbol },
      assetPrice: { value: assetPrice },
      tradeType: { value: tradeType },
    },
  };
}

const openPad = (symbol: string, side: Side, eventDetails?: EventDetails) =>
  runAction('handleBuySellOrderPadNavigation', {
    page: 'DYNAMIC',
    params: { ...orderPadOf(symbol, side), eventDetails },
  });

export const sell = (symbol: string) => openPad(symbol, 'SELL', pressed(symbol, 'SELL'));

/** Opens the form for an order, or first the sheet that the user has to read or to fill in. */
export function buy(symbol: string): unknown {
  const event = pressed(symbol, 'BUY');
  // The order of the checks matters: the state is asked for only if the risk check returns nothing
  // truthy, so one press starts one sheet at most. The event is logged here only when a sheet
  // comes first; otherwise it goes along with the navigation to the form.
  return tellsRisk(symbol) || asksForState() ? logEvent(event) : openPad(symbol, 'BUY', event);
}

/** The requests that the backend's page wants to be sent after the sheets for the state and the risk. */
export const nextSteps = (nodes: readonly LayoutNode[]): PageCallBackActionsProps =>
  (nodes.findLast(({ type }) => type === 'pageCallBackActions')?.attributes ??
    {}) as PageCallBackActionsProps;

export function buyRisky(symbol: string, next?: CallbackRequest): unknown {
  setEntries({ showRiskoMeter: false });
  if (next?.action) return thisScreen().callBack(next);
  // No event is passed on, because `buy` has already logged this press before the sheet.
  return asksForState() || openPad(symbol, 'BUY');
}

/** Keeps the state that the user has chosen, and goes on to the form for what they wanted to buy. */
export async function buyFrom(state: string, symbol: string, next?: CallbackRequest) {
  // Taken before the first `await`: the user may have moved on when the answer arrives, and the
  // next steps belong to the screen where they chose.
  const screen = thisScreen();
  const answer = await forThisUser()(saveUserState(state));
  // The sheet goes away for a refused request too; then a toast gives the reason and the profile
  // stays as it was.
  setEntries({ showStateSelection: false });
  if (!isSuccess(answer)) return showNotificationToast('error', reasonOf(answer), true);
  storeProfile({ verified_state: state, is_verified_state_available: true });
  showNotificationToast('positive', 'Your state information is updated', true);
  if (next?.action) return screen.callBack(next);
  return screen.isInFront() && openPad(symbol, 'BUY');
}
