import type { AnyRecord } from '@/core/records';

/** The open tab of the search: the kinds of assets that it finds, and the backend that it asks. */
export interface SearchTab {
  assetTypes: readonly string[];
  tenant: string;
  /** The user is looking for the coin of a price alert. */
  forPriceAlert: boolean;
  /** Logs the event of that name, as the page describes it. */
  log: (event: string, properties?: AnyRecord) => void;
}
