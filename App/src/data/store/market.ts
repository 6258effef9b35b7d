import type { JsonRecord } from '@/core/layout';
import { slice } from './slice';

interface MarketHealth {
  gainers: JsonRecord;
  losers: JsonRecord;
}

const initialState = {
  marketHealth: { gainers: {}, losers: {} } as MarketHealth,
  /** The category that the market tabs are asked to open; empty once they did. */
  categoryKey: '',
};

const { reducer, on } = slice('market', initialState);

export { reducer as market };

const ranking = ({ gainers }: MarketHealth) => Object.keys(gainers ?? {}).join();

/** Only another ranking of the gainers counts as news. */
export const updateMarketHeath = on(
  'updateMarketHeath',
  ({ marketHealth }, { marketHealthData }: { marketHealthData: MarketHealth }) =>
    ranking(marketHealthData) === ranking(marketHealth) ? {} : { marketHealth: marketHealthData },
);
export const updateActiveCategoryKey = on(
  'updateActiveCategoryKey',
  (_, { categoryKey }: { categoryKey: string }) => ({ categoryKey }),
);
