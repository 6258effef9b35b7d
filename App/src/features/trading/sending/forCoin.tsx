import type { ComponentType } from 'react';
import type { Routes, ScreenProps } from '@/core/navigation/routes';
import { readPath } from '@/core/records';

export interface CoinParams {
  /** "btc" */
  currency?: string;
  /** Links send `currency` under this name. */
  symbol?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    ADD_NOTIFICATION: CoinParams;
    ADD_WALLET_ADDRESS: CoinParams;
    SEND_CRYPTO: CoinParams;
  }
}

export interface CoinProps<N extends keyof Routes> {
  currency: string;
  /** A new record for each visit, so that a screen can tell them apart. */
  params: Partial<Routes[N]>;
}

const NONE = {};

/** The coin of a route. */
const currencyIn = (params: unknown) =>
  String(readPath(params, 'currency') || readPath(params, 'symbol') || 'btc').toLowerCase();

/** A screen for one coin. */
export function forCoin<N extends keyof Routes>(Screen: ComponentType<CoinProps<N>>) {
  return function CoinScreen({ route: { params = NONE } }: ScreenProps<N>) {
    const currency = currencyIn(params);
    return <Screen currency={currency} params={params} />;
  };
}
