import { type AnyRecord, isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { GET_ASSET_CLASS_STATUS_DATA } from '@/data/catalogue/start';
import { ask } from '@/data/graphql/ask';

const KEPT = 'whitelistedAssetClasses';

/**
 * Which asset classes are open to the user, such as `isIndianEquitiesEnabled`. It is loaded once, and then kept on the
 * device.
 */
export async function getEnabledAssetClasses(): Promise<Readonly<AnyRecord>> {
  const known = Storage.readJson<AnyRecord>(KEPT);
  if (known) return known;
  const switches = await ask(GET_ASSET_CLASS_STATUS_DATA);
  if (!isRecord(switches)) throw new Error('the backend does not tell which asset classes are open');
  Storage.writeJson(KEPT, switches);
  return switches;
}

/**
 * Updates the switch for mutual funds in the record on the device. Without a record it writes nothing, because one
 * switch alone would look like the complete record.
 */
export function rememberMutualFunds(isMutualFundsEnabled: boolean) {
  const known = Storage.readJson<AnyRecord>(KEPT);
  if (isRecord(known)) Storage.writeJson(KEPT, { ...known, isMutualFundsEnabled });
}
