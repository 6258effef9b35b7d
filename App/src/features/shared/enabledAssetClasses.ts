import { type AnyRecord, isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { attempt } from '@/core/telemetry/attempt';
import { GET_ASSET_CLASS_STATUS_DATA } from '@/data/catalogue/start';
import { client } from '@/data/graphql/client';
import { sameSession } from '@/data/session/session';

const KEPT = 'whitelistedAssetClasses';

/** Which asset classes are open to the user, such as `isIndianEquitiesEnabled`. Asked once in a session. */
export async function getEnabledAssetClasses(): Promise<Readonly<AnyRecord>> {
  const known = Storage.readJson<AnyRecord>(KEPT);
  if (known) return known;
  const isStillOurs = sameSession();
  const answer = await attempt(() => client.query({ query: GET_ASSET_CLASS_STATUS_DATA }));
  const switches = answer?.data?.getAssetClassStatusDataV2;
  if (!isRecord(switches)) return {};
  if (isStillOurs()) Storage.writeJson(KEPT, switches);
  return switches;
}

/** Adds to the switches that the device keeps. A record of this one alone would pass for all of them. */
export function rememberMutualFunds(isMutualFundsEnabled: boolean) {
  const known = Storage.readJson<AnyRecord>(KEPT);
  if (isRecord(known)) Storage.writeJson(KEPT, { ...known, isMutualFundsEnabled });
}
