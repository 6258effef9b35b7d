import { singleFlight } from '@/core/async';
import { type AnyRecord, isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { GET_ASSET_CLASS_STATUS_DATA } from '@/data/catalogue/start';
import { ask } from '@/data/graphql/ask';

const KEPT = 'whitelistedAssetClasses';

/** The switches such as `isIndianEquitiesEnabled` that open the asset classes to the user. */
type Switches = Readonly<AnyRecord>;

/** What the device knows of the last visit. The company may have opened or closed a class since then. */
export const knownAssetClasses = () => Storage.readJson<Switches>(KEPT);

/** Asks which asset classes are open. A switch that the answer does not tell stays as it was. */
export const askAssetClasses = (): Promise<Switches> =>
  singleFlight([KEPT], async () => {
    const answer = await ask(GET_ASSET_CLASS_STATUS_DATA);
    const known = knownAssetClasses();
    if (!known && !isRecord(answer))
      throw new Error('the backend does not tell which asset classes are open');
    const told = Object.entries(answer ?? {}).filter(([, isOpen]) => typeof isOpen === 'boolean');
    const switches = { ...known, ...Object.fromEntries(told) };
    Storage.writeJson(KEPT, switches);
    return switches;
  });

/**
 * Updates the switch for mutual funds in the record on the device. Without a record it writes nothing, because one
 * switch alone would look like the complete record.
 */
export function rememberMutualFunds(isMutualFundsEnabled: boolean) {
  const known = knownAssetClasses();
  if (known) Storage.writeJson(KEPT, { ...known, isMutualFundsEnabled });
}
