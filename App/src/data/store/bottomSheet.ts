import type { AnyRecord } from '@/core/records';

export const bottomSheet = {
  /** The sheet that lies above every page, or that a page shows when it sees its name; empty for none. */
  currentBottomSheet: '',
  error: '',
  payloadData: undefined as AnyRecord | undefined,
  /** Parameters for the query that fetches the sheet's content. */
  queryParams: undefined as AnyRecord | undefined,

  /** The sheet for one item of a page, such as an asset, which `name` and `id` tell. */
  showBottomSheet: false,
  name: '',
  id: undefined as string | number | undefined,
};
