import type { JsonRecord } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { GET_OPTIONS_SECTIONS } from '@/data/catalogue/stocks';
import { ask } from '@/data/graphql/ask';
import { store } from '@/data/store/store';

export interface Contract {
  /** The contract as the exchange names it; `streamSym` is the name of its live values. */
  symObj: JsonRecord & { compName?: string; streamSym: string; expiry?: string };
}

/** The contracts on a share that end on the same day, and what is known of them. */
export interface Chain {
  optionsData?: { call?: readonly Contract[]; put?: readonly Contract[] };
  /** Both by stream symbol. */
  assetInfo?: AnyRecord;
  assetStats?: AnyRecord;
  streamSymbols?: readonly string[];
}

export async function loadChain(symObj: unknown, expiryDate: string, signal: AbortSignal): Promise<Chain> {
  const { ieAccessToken, ieUserID, ieAppId } = store.getState().authReducer;
  const params = { symObj, ieAccessToken, ieUserID, ieAppId, expiryDate };
  const answer = await ask(GET_OPTIONS_SECTIONS, { params }, { signal });
  return isRecord(answer) ? answer : {};
}
