import { appendEntry, setEntries } from '@/data/store/entries';
import { ContractList } from '@/features/stocks/options/ContractList';
import type { Figure } from './figure';
import { draw, writing } from './harness';

/** The contracts that were drawn. */
const drawn = new Set<string>();

const contracts = Array.from({ length: 60 }, (_, i) => {
  const streamSym = `SHARE ${1000 + i * 12.5}CE`;
  return {
    symObj: {
      streamSym,
      get compName() {
        drawn.add(streamSym);
        return streamSym;
      },
    },
  };
});

const stats = (some: typeof contracts, n: number) =>
  Object.fromEntries(some.map(({ symObj }) => [symObj.streamSym, { ltp: `${n}.05`, OI: n, chngPer: n }]));
const tick = (some: typeof contracts) => (n: number) =>
  appendEntry('state_ie_asset_stats', stats(some, n + 1));

const list = <ContractList contracts={contracts} side="Call" priceType="Price" />;

export async function liveContracts(): Promise<Figure[]> {
  setEntries({ state_ie_asset_stats: stats(contracts, 0) });
  await draw(() => list);
  drawn.clear();
  tick(contracts.slice(0, 3))(0);
  await null;
  const count = drawn.size;
  const time = await writing(list, tick(contracts));
  return [
    { what: 'of 60 live contracts drawn by a tick of 3', measured: count, bound: { exactly: 3 } },
    { what: 'a tick of all 60', measured: time, unit: 'ms', bound: { most: 8 } },
  ];
}
