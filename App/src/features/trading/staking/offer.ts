import { isRecord } from '@/core/records';

/** What a coin would earn for the user, as the pages hand it on. */
export interface StakingOffer {
  symbol: string;
  available_balance?: number;
  /** Decimals of the coin's amounts. */
  precision?: number;
  min_staking_amount?: number;
  max_staking_amount?: number;
  /** Days. */
  duration?: number;
  /** Percent a year. */
  interest_rate?: number;
  /** Address of the coin's icon. */
  logo?: string;
  /** What the user has entered, and is about to confirm. */
  staked_amount?: number;
  /** Further facts of what they confirm. */
  additional_info?: unknown;
}

export interface OfferParams {
  data?: StakingOffer;
}

/** The offer that a route carries. Undefined after a reload, because addresses leave it out. */
export const offerIn = (params: unknown): StakingOffer | undefined =>
  isRecord(params) && isRecord(params.data) && typeof params.data.symbol === 'string'
    ? (params.data as unknown as StakingOffer)
    : undefined;
