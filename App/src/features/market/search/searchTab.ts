import type { AnyRecord } from '@/core/records';

/** What is searched at the moment, and where. */
export interface SearchTab {
  assetTypes: readonly string[];
  tenant: string;
  /** A coin is picked for a price alert. */
  forPriceAlert: boolean;
  /** Logs the event of that name, as the page describes it. */
  log: (event: string, properties?: AnyRecord) => void;
}
