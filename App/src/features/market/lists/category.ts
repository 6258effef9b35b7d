import type { LayoutNode } from '@/core/layout';
import { type AnyRecord, readPath } from '@/core/records';
import type { BottomFilterProps } from '@/features/market/filters/BottomFilter';
import type { HeaderFilterProps } from '@/features/market/filters/HeaderFilter';
import { findQueryTenant } from '@/sdui/kit/registries';

/** A list of assets inside the market, as the server describes it. */
export interface Category {
  key: string;
  title?: string;
  attributes?: {
    title?: string;
    /** The name by which other pages open the category. */
    categoryKey?: string;
    /** Name of the attribute by which rows are told apart. */
    keyExtractor?: string;
    /** A filter that asks the server for the rows in another order. */
    headerFilter?: Partial<HeaderFilterProps> & { isFilter?: boolean; defaultHeaderFilter?: string };
    /** A filter that reorders the loaded rows in the app. */
    bottomFilter?: Partial<BottomFilterProps> & { isFilter?: boolean; updateType?: string };
  };
  /** With "REALTIME" a gainer that becomes a loser leaves the gainers. */
  dataFetchType?: string;
  dataFetchDetails?: {
    query?: string;
    params?: AnyRecord;
    /** `offset` is the number of the first page. */
    pagination?: { isLoadMore?: boolean; limit?: number; offset?: number };
  };
  /** Shown until the server has answered. */
  subComponents?: readonly LayoutNode[];
  emptyView?: LayoutNode;
}

/** The service that answers the query of a list: "MUTUAL_FUNDS" for funds. */
export const tenantFor = (query: string | undefined, params: AnyRecord | undefined) =>
  findQueryTenant(query) ?? (readPath(params, 'context.tenant') as string | undefined);

/** The id of a row, which stays the same when the row moves to another place in the list. */
export const rowName = ({ attributes }: Category, row: LayoutNode): unknown =>
  readPath(row.attributes, attributes?.keyExtractor ?? 'coinSymbol') ?? row.uid;
