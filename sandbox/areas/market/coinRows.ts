import type { AttributesOf } from '@/core/layout';
import { node } from '@/core/nodes';
import { keyed } from '../../parts';
import { type Coin, coinLogo, type Listing, marketCap, priceOf } from '../../world/market';

const LIVE = 'localState.componentState.allCoins';

const figuresOf = (coin: Coin) => {
  const { buy_rate, change_day } = priceOf(coin);
  return { price: buy_rate, percentChange: change_day, marketCap: marketCap(coin) };
};

/**
 * The attributes of a coin in all cards of the market: its current figures, if there are any, and the paths of the live
 * ones.
 */
export function coinAttributes(
  coin: Listing | Coin,
  origin: string,
  section: string,
): AttributesOf<'assetCardLite'> & AttributesOf<'assetCard'> {
  const value = (of: string) => ({ value: of });
  const eventDetails = {
    event_name: 'Clicked',
    component_name: 'Asset Card',
    event_properties: { page: value('HOME'), section: value(section), assetSymbol: value(coin.symbol) },
  };
  return {
    coinSymbol: coin.symbol,
    coinName: coin.name,
    coinNameAccessLabel: coin.name,
    coinIcon: coinLogo(coin, origin),
    ...('opening' in coin ? figuresOf(coin) : undefined),
    priceStateKey: `${LIVE}.${coin.symbol}.buy_rate`,
    percentageStateKey: `${LIVE}.${coin.symbol}.change_day`,
    actions: {
      onClick: {
        name: 'goToPage',
        page: 'ASSET',
        params: { symbol: coin.symbol, assetType: 'CRYPTO', eventDetails },
      },
    },
  };
}

export const coinRow = (coin: Listing, origin: string, section: string) =>
  keyed(coin.symbol, node('assetCardLite', coinAttributes(coin, origin, section)));

export const coinTile = (coin: Coin, origin: string, section: string) =>
  keyed(coin.symbol, node('assetCard', { ...coinAttributes(coin, origin, section), variant: 'horizontal' }));
