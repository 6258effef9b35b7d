/*
 * Keeps price alerts for each account and serves the pages to list, create and delete them. The
 * form page is the same for everyone; what it sends reaches `create`, which stores the alert in
 * the record of the account. The list page reads that record anew for each request, and its cards
 * carry the id that `remove` needs. `getSelectedCoinData` tells the form about the coin picked,
 * with a price only if the coin is already traded.
 */
import { button, node, note } from '@/core/nodes';
import { keyed, open, page, withFooter } from '../../parts';
import { type Area, type Caller, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { announced, coinBySymbol, coinLogo, grouped, priceOf } from '../../world/market';
import { empty } from '../portfolio/empty';

interface Alert {
  id: number;
  symbol: string;
  /** "RISE" or "DROP". */
  type: string;
  value: number;
}
/**
 * `last` is the id given out most recently, not the number of alerts. It stays as it is on a
 * deletion, so an id is not used twice: after alerts 1 and 2, deleting 2 makes the next one 3.
 */
const alertsOf = perAccount<{ last: number; alerts: readonly Alert[] }>(() => ({ last: 0, alerts: [] }));

function create({ symbol = '', type = '', value = 0 }: Partial<Alert>, caller: Caller) {
  const kept = alertsOf(signedIn(caller));
  // Written as `!(value > 0)` so that NaN is refused along with zero and negative prices; `value
  // <= 0` would let NaN through.
  if (!coinBySymbol.has(symbol) || !(value > 0)) return { success: false };
  kept.last += 1;
  // The newest alert goes first, and the list page keeps this order.
  kept.alerts = [{ id: kept.last, symbol, type, value }, ...kept.alerts];
  return { success: true };
}

function remove({ id }: { id?: number }, caller: Caller) {
  const kept = alertsOf(signedIn(caller));
  const left = kept.alerts.filter((alert) => alert.id !== id);
  // An unknown or absent id filters nothing out, so the lengths are equal and the answer is false.
  const success = left.length < kept.alerts.length;
  kept.alerts = left;
  return { success };
}

function card({ id, symbol, type, value }: Alert, origin: string) {
  // The lookup cannot fail for stored alerts, because `create` accepts only symbols found in this
  // same map.
  const coin = coinBySymbol.get(symbol)!;
  return keyed(
    String(id),
    node('genericAssetCard', {
      coinSymbol: symbol,
      coinName: coin.name,
      coinIcon: coinLogo(coin, origin),
      price: grouped(value, coin.rateDecimals),
      priceAlertLabel: type === 'DROP' ? 'When it falls' : 'When it rises',
      actions: { onClick: { name: 'toggleBottomSheet', params: { name: 'deletePriceAlert', symbol, id } } },
    }),
  );
}

const none = empty('No price alerts yet', 'We will tell you as soon as a coin reaches your price.');

function list(_: unknown, caller: Caller) {
  const { alerts } = alertsOf(signedIn(caller));
  const nodes = alerts.length
    ? [
        note('Press an alert to delete it.', { mb: 'sm' }),
        node('listContainer', { space: 'xs' }, ...alerts.map((alert) => card(alert, caller.origin))),
      ]
    : [none];
  return withFooter(page('Price alerts', ...nodes), button('New price alert', open('CREATE_PRICE_ALERT')));
}

/**
 * The label is made from the bare size and its own sign, while the value carries the sign itself.
 * So `percents(-1)` begins with the label "-2%" and the value -2.
 */
const percents = (sign: 1 | -1) =>
  [2, 5, 10, 15, 25, 50].map((size) => ({
    label: `${sign > 0 ? '+' : '-'}${size}%`,
    value: sign * size,
  }));

/**
 * The values RISE and DROP are used three times: as the choices here, as the keys of
 * `percentData`, and as the type that `card` reads to pick its label.
 */
const form = [
  node('createPriceAlertsForm', {
    headerTitle: 'New price alert',
    selectCurrencyTitle: 'Coin',
    alertTypeTitle: 'Tell me when the price',
    alertTypes: [
      { label: 'Rises to', value: 'RISE' },
      { label: 'Falls to', value: 'DROP' },
    ],
    addPriceTitle: 'Price',
    currentPriceTitle: 'Current price of X',
    percentData: { RISE: percents(1), DROP: percents(-1) },
    buttonCTA: 'Set price alert',
    buttonParams: { eventDetails: { component_name: 'Price Alert', event_name: 'Created' } },
  }),
];

/** Alerts for the prices that users choose. */
export const alerts: Area = {
  operations: {
    createPriceAlert: create,
    deletePriceAlert: remove,
    getSelectedCoinData: ({ params = {} }: { params?: { coinSymbols?: readonly string[] } }, { origin }) => {
      // Only the first symbol counts, and an absent or empty list falls back to btc.
      const [symbol = 'btc'] = params.coinSymbols ?? [];
      const coin = coinBySymbol.get(symbol.toLowerCase());
      const known = coin ?? announced.find((each) => each.symbol === symbol);
      if (!known) return null;
      // A coin that is only announced has no price, so both fields stay undefined while its name
      // and logo are still sent.
      const { buy_rate, coin_rate_precision } = coin ? priceOf(coin) : {};
      return {
        name: known.name,
        symbol: known.symbol,
        logo: coinLogo(known, origin),
        buy_rate,
        coin_rate_precision,
      };
    },
  },
  pages: { getCreatePriceAlertsLayout: form, getPriceAlertsLayout: list },
};
