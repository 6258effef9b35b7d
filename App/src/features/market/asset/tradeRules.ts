import { useEffect, useEffectEvent, useState } from 'react';
import { calculatedENV } from '@/core/config/settings';
import { momentOf } from '@/core/indianTime';
import { useLatest } from '@/core/react/useLatest';
import { type AnyRecord, isRecord, own, readKeys } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { remoteDocument } from '@/data/cloud/remoteDocument';
import type { RootState } from '@/data/store/store';

/** Warnings about coins, and whether they can be traded. The backend may change both while the app runs. */
interface TradeRules {
  warnings?: Readonly<AnyRecord>;
  /** Whether each pair can be traded. A pair that is missing cannot. */
  offers?: Readonly<AnyRecord>;
}

async function read(collection: string, id: string, before: TradeRules[keyof TradeRules]) {
  // a company without a store has no such rules
  if (!calculatedENV('CLOUD_PROJECT')) return undefined;
  try {
    return (await remoteDocument<AnyRecord>(collection, id).read()) ?? {};
  } catch (error) {
    handleError(error);
    return before;
  }
}

/** The rules as last read, so that the page of the next coin has them at once. */
let known: TradeRules = {};

async function readRules(): Promise<TradeRules> {
  const [warnings, offers] = await Promise.all([
    read(calculatedENV('WARNINGS_COLLECTION') || 'fe_warnings', 'TRADE', known.warnings),
    read('rates', 'fixed_rate_offers', known.offers),
  ]);
  known = { warnings, offers };
  return known;
}

function warningFor(symbol: string, { warnings = {} }: TradeRules): string | undefined {
  const warning = own(warnings, `${symbol.toUpperCase()}_INR`);
  if (!isRecord(warning) || warning.is_active !== true || !warning.message) return undefined;
  const end = momentOf(warning.active_till);
  return end && end > Date.now() ? String(warning.message) : undefined;
}

/** Whether a pair cannot be traded. Until the list of pairs has loaded, every pair counts as open. */
const isClosed = (pair: string, { offers }: TradeRules) =>
  offers !== undefined && readKeys(offers, [pair, 'isActive']) !== true;

export const rulesFor = (symbol: string, rules: TradeRules) => ({
  warning: warningFor(symbol, rules),
  isBuyClosed: isClosed(`inr_${symbol}`, rules),
  isSellClosed: isClosed(`${symbol}_inr`, rules),
});

/** The current warning about a coin, and whether buying and selling it are closed. */
export function useTradeRules(symbol: string) {
  const [rules, setRules] = useState(known);
  const load = useLatest(readRules, setRules, { repeats: true });
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), []);
  return rulesFor(symbol, rules);
}

/** Whether the user has completed all that a trade needs, such as the identity check and the bank account. */
export const isReadyToTrade = ({ user }: RootState) => {
  const { is_kyc_complete, is_rekyc_enabled, is_pmla_done, is_verified_email } = user.userInfo;
  return (
    user.isBankAccountVerified &&
    is_kyc_complete === true &&
    is_rekyc_enabled !== true &&
    is_pmla_done === true &&
    is_verified_email === true
  );
};
