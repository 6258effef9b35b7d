import type { ComponentType } from 'react';
import { readPath } from '@/core/records';

export interface CoinParams {
  /** "btc" */
  currency?: string;
}

export interface CoinProps<P extends CoinParams = CoinParams> {
  currency: string;
  /** A new record for each visit, so that a screen can tell them apart. */
  params: Partial<P>;
}

const NONE = {};

/** The coin of a route. Links call the parameter "symbol". */
const currencyIn = (params: unknown) =>
  String(readPath(params, 'currency') || readPath(params, 'symbol') || 'btc').toLowerCase();

/**
 * A screen for one coin. Another coin is another screen: an address that was typed for the one must not be saved for
 * the other.
 */
export function forCoin<P extends CoinParams>(Screen: ComponentType<CoinProps<P>>) {
  return function CoinScreen({ route: { params = NONE } }: { route: { params?: P | typeof NONE } }) {
    const currency = currencyIn(params);
    return <Screen key={currency} currency={currency} params={params} />;
  };
}
