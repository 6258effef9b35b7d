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
  /** Further facts of what he confirms. */
  additional_info?: unknown;
}

export interface OfferParams {
  data?: StakingOffer;
}

/** Nothing after a reload: an address does not carry it. */
export const offerIn = (params: unknown): StakingOffer | undefined =>
  isRecord(params) && isRecord(params.data) && typeof params.data.symbol === 'string'
    ? (params.data as unknown as StakingOffer)
    : undefined;
