import { useEffect, useLayoutEffect, useRef } from 'react';
import { useFocused } from '@/core/react/focus';
import { type AnyRecord, isRecord, readKeys } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { logRecord } from '@/core/telemetry/log';
import { entries, removeEntries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { fetchPad, orderPadOf, padKey } from '@/features/shared/orders/orderPad';
import type { AssetParams } from './route';

// Hooks for what the page of an asset does by itself while it is open.

/** Entries about one coin. The page of the next coin would take them for its own. */
const OF_THIS_COIN = [
  'coinPerformanceHighestPrice',
  'coinPerformanceLowestPrice',
  'currentCoinLtp',
  'resistance',
  'riskoMeterData',
  'showRiskoMeter',
  'showStateSelection',
  'support',
];

/**
 * Clears what the page of another coin has left in the store, and removes the entries about this coin when the page
 * closes.
 */
export function useOwnState() {
  useLayoutEffect(() => {
    put('graph', { timeIndexHighLow: {}, dayHighLow: {} });
    // these entries tell buttons of layouts to show that they are busy
    setEntries({ buyCta_isHaveLoading_main: false, sellCta_isHaveLoading_main: false });
    return () => removeEntries(OF_THIS_COIN);
  }, []);
}

/**
 * Tells the button "Buy", and the sheet that it opens, of this coin's risk. Another coin may have been opened above this
 * one.
 */
export function useRisk(riskoMeter: unknown) {
  const isFocused = useFocused();
  useEffect(() => {
    if (isFocused) setEntries({ riskoMeterData: isRecord(riskoMeter) ? riskoMeter : {} });
  }, [isFocused, riskoMeter]);
}

const padsOf = (symbol: string) => [orderPadOf(symbol, 'BUY'), orderPadOf(symbol, 'SELL')];
const forgetPads = (symbol: string) => Storage.multiRemove(padsOf(symbol).map(padKey));

/** Fetches the forms for buying and selling each time the user comes here, because they depend on what the user has. */
export function useOrderPads(symbol: string | undefined) {
  const isFocused = useFocused();
  useEffect(() => {
    if (!isFocused || !symbol) return undefined;
    const left = new AbortController();
    forgetPads(symbol);
    // a failure is not shown here: if a form is missing when the user presses its button, it is asked for again, and
    // then a failure is shown
    for (const pad of padsOf(symbol)) fetchPad(pad, { signal: left.signal }).catch(() => {});
    return () => left.abort();
  }, [isFocused, symbol]);
  useEffect(() => (symbol ? () => forgetPads(symbol) : undefined), [symbol]);
}

/** An identity check that begins here leads back to this asset. */
export function useReturnAfterCheck(symbol: string) {
  const isFocused = useFocused();
  useEffect(() => {
    if (isFocused) setEntries({ currentAssetSymbol: symbol, crypto_kyc_start_intent_screen_name: 'ASSET' });
  }, [isFocused, symbol]);
}

/** Shows once why an order has failed. A link from outside the app cannot set the message. */
export function useRefusal(params: AssetParams | undefined) {
  useEffect(() => {
    const { stopRealTimeFLow, msg, navigation } = params ?? {};
    if (stopRealTimeFLow && !navigation) showNotificationToast('error', msg, true);
  }, [params]);
}

/** Logs once what the user holds of the coin, as soon as it is known what that is worth. */
export function useHoldingLogged(symbol: string, event: unknown) {
  const isValued = useStore(
    (_, entry) => entry(`portfolioData.portfolio_balance.${symbol}.current_value_formatted`) !== undefined,
  );
  const isLogged = useRef(false);
  useEffect(() => {
    if (!isValued || !event || isLogged.current) return;
    isLogged.current = true;
    const held = readKeys(entries().portfolioData, ['portfolio_balance', symbol]) as AnyRecord;
    logRecord(event, {
      symbol,
      gainLoss: held.profit_loss_percentage_formatted ?? '',
      assetBalance: held.main_balance ?? '',
      currentValue: held.current_value_formatted_and_shortened ?? '',
      averageBuyPrice: held.buy_average_price ?? '',
      assetBalanceLocked: held.blocked_amount ?? held.total_blocked_balance ?? '',
      currentValueLocked: held.current_total_blocked_value_formatted ?? '',
    });
  }, [isValued, event, symbol]);
}
