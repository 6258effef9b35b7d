import { chance } from './random';

export interface Coin {
  symbol: string;
  name: string;
  /** Price in rupees when the market opens. */
  opening: number;
  /** How far the price moves on a usual day, as a share of it. */
  swing: number;
  /** Key of its picture, where that is not the symbol. */
  picture: string;
  rateDecimals: number;
  quantityDecimals: number;
}

/** Live price of one coin, as the app's price feeds carry it. */
export interface CoinPrice {
  coin_name: string;
  buy_rate: string;
  sell_rate: string;
  ltp_rate: string;
  is_ltp_enabled: boolean;
  change_day: number;
  coin_rate_precision: number;
  coin_qty_precision: number;
}

type Row = [symbol: string, name: string, opening: number, picture?: string, swing?: number];

const ROWS: readonly Row[] = [
  ['btc', 'Bitcoin', 5612345, 'bitcoin', 0.02],
  ['eth', 'Ethereum', 285410, 'ethereum', 0.025],
  ['usdt', 'Tether', 85.42, undefined, 0.001],
  ['bnb', 'BNB', 50980],
  ['sol', 'Solana', 12640],
  ['xrp', 'XRP', 50.85],
  ['doge', 'Dogecoin', 12.38, undefined, 0.045],
  ['ada', 'Cardano', 37.94],
  ['trx', 'TRON', 11.21],
  ['avax', 'Avalanche', 2384],
  ['shib', 'Shiba Inu', 0.001524, 'shibainu', 0.05],
  ['dot', 'Polkadot', 518.4, 'dot'],
  ['link', 'Chainlink', 1192],
  ['matic', 'Polygon', 46.72],
  ['bch', 'Bitcoin Cash', 32450],
  ['ltc', 'Litecoin', 6354],
  ['near', 'NEAR Protocol', 431.5],
  ['uni', 'Uniswap', 642.8],
  ['icp', 'Internet Computer', 758.3],
  ['etc', 'Ethereum Classic', 1948],
  ['apt', 'Aptos', 781.6],
  ['xlm', 'Stellar', 8.912],
  ['atom', 'Cosmos', 588.1, 'atom'],
  ['fil', 'Filecoin', 384.7],
  ['hbar', 'Hedera', 5.884],
  ['arb', 'Arbitrum', 68.35],
  ['op', 'Optimism', 157.9],
  ['inj', 'Injective', 1876],
  ['vet', 'VeChain', 2.318],
  ['aave', 'Aave', 8146],
  ['algo', 'Algorand', 13.07],
  ['grt', 'The Graph', 15.83, 'thegraph'],
  ['mkr', 'Maker', 212300, 'maker'],
  ['theta', 'Theta Network', 118.2, 'thetanetwork'],
  ['ftm', 'Fantom', 48.16, 'fantom'],
  ['sand', 'The Sandbox', 27.93, 'thesandbox'],
  ['mana', 'Decentraland', 29.88, 'decentraland'],
  ['axs', 'Axie Infinity', 509.3, 'axie'],
  ['gala', 'Gala', 1.894, 'gala'],
  ['egld', 'Elrond', 2652, 'elrond'],
  ['chz', 'Chiliz', 6.117, 'chiliz'],
  ['crv', 'Curve DAO Token', 25.74, 'curvedaotoken'],
  ['enj', 'Enjin Coin', 14.58, 'enjincoin'],
  ['zil', 'Zilliqa', 1.421, 'ziliqa'],
  ['1inch', '1inch', 31.86, '1inch'],
  ['lrc', 'Loopring', 14.22, 'loopring'],
  ['one', 'Harmony', 1.248, 'harmony'],
  ['sushi', 'SushiSwap', 61.94, 'sushiswap'],
  ['knc', 'Kyber Network', 45.77, 'kybernetwork'],
  ['celr', 'Celer Network', 1.352, 'celer'],
  ['coti', 'COTI', 9.186, 'coti'],
  ['chr', 'Chromia', 21.69, 'chromia'],
  ['xno', 'Nano', 87.65, 'nano'],
  ['req', 'Request', 9.417, 'request'],
  ['dia', 'DIA', 34.12, 'dia'],
  ['ren', 'Ren', 4.063, 'ren'],
  ['keep', 'Keep Network', 10.94, 'keepnetwork'],
];

/** About five digits of a price matter, and a thousandth of a rupee of a quantity. */
const coin = ([symbol, name, opening, picture = symbol, swing = 0.035]: Row): Coin => {
  const size = Math.ceil(Math.log10(opening));
  return {
    symbol,
    name,
    opening,
    swing,
    picture,
    rateDecimals: opening >= 10 ? 2 : 5 - size,
    quantityDecimals: Math.min(8, Math.max(0, size + 3)),
  };
};

export const coins: readonly Coin[] = ROWS.map(coin);
export const coinBySymbol = new Map(coins.map((each) => [each.symbol, each]));

export const coinLogo = ({ picture }: Coin, origin: string) =>
  `${origin}/halcyra-static-assets/icons/coins/${picture}.svg`;

export const DAY = 86_400_000;
// any text gives a market; this one opens on a day with winners and losers among the big coins
const SEASON = 'monsoon';
// every run begins with the same market, whatever the day: the same coins gain and lose
const opened = Date.now();

/**
 * Where a wandering line stands at a moment: smooth waves, each four times as long and twice as high as the
 * one before. Unlike a walk step by step it can be asked for any moment, so that charts end at the live price.
 */
function wander(seed: string, time: number): number {
  let height = 0;
  for (let length = 2000; length < 500 * DAY; length *= 4) {
    const place = time / length;
    const start = Math.floor(place);
    const part = place - start;
    const from = chance(`${SEASON} ${seed} ${length} ${start}`);
    const to = chance(`${SEASON} ${seed} ${length} ${start + 1}`);
    height += (from + (to - from) * part * part * (3 - 2 * part)) * Math.sqrt(length / DAY);
  }
  return height;
}

/** Price of a coin in rupees at any moment, past ones included. */
export function rateAt({ symbol, opening, swing }: Coin, moment = Date.now()): number {
  return opening * Math.exp(2 * swing * (wander(symbol, moment - opened) - wander(symbol, 0)));
}

/** A price as text, its digits grouped the Indian way. */
export const grouped = (amount: number, decimals: number): string =>
  amount.toLocaleString('en-IN', { minimumFractionDigits: decimals, maximumFractionDigits: decimals });
export const rupees = (amount: number, decimals = 2): string => `₹${grouped(amount, decimals)}`;

export function priceOf(coin: Coin, now = Date.now()): CoinPrice {
  // the smaller a coin, the longer its price stands still; and no two move in step
  const place = coins.indexOf(coin);
  const beat = 1000 * Math.ceil(place / 12 + 0.5);
  const moment = now - ((now + place * 700) % beat);
  const rate = rateAt(coin, moment);
  return {
    coin_name: coin.name,
    buy_rate: grouped(rate * 1.001, coin.rateDecimals),
    sell_rate: grouped(rate * 0.999, coin.rateDecimals),
    ltp_rate: grouped(rate, coin.rateDecimals),
    is_ltp_enabled: false,
    change_day: Number(((rate / rateAt(coin, moment - DAY) - 1) * 100).toFixed(2)),
    coin_rate_precision: coin.rateDecimals,
    coin_qty_precision: coin.quantityDecimals,
  };
}
