import { randomUUID } from 'node:crypto';
import { type Answer, type Area, signedIn, webPage } from '../../server/area';
import { coinBySymbol, rateAt } from '../../world/market';
import { walletOf } from '../../world/wallet';
import { ordered, orderPad, orderPreview } from './pages';

const refused = (msg: string) => ({ success: false, code: 400, mType: 'TRADE', msg });

/** Buys a coin for rupees at the price of the moment. More than the wallet holds is refused. */
const buy: Answer = (
  {
    destinationCoin = 'btc',
    depositCoinAmount = '',
  }: { destinationCoin?: string; depositCoinAmount?: string | number },
  caller,
) => {
  const wallet = walletOf(signedIn(caller));
  const coin = coinBySymbol.get(destinationCoin);
  const rupees = Number(String(depositCoinAmount).replaceAll(',', ''));
  if (!coin || !(rupees > 0)) return refused('Please enter an amount');
  if (rupees > wallet.rupees) return refused('There is not enough money in your wallet for this order');
  const quantity = Number((rupees / rateAt(coin)).toFixed(coin.quantityDecimals));
  const held = wallet.coins[coin.symbol] ?? { free: 0, inOrders: 0, staked: 0, invested: 0 };
  wallet.rupees -= rupees;
  wallet.coins[coin.symbol] = { ...held, free: held.free + quantity, invested: held.invested + rupees };
  return {
    success: true,
    code: 200,
    mType: 'TRADE',
    msg: 'Order placed',
    data: { order_id: randomUUID(), status: 'COMPLETED', quantity, rupees },
  };
};

const vantor = `<style>body{background:#121319;color:#fff;padding-top:40px}button{padding:12px 24px}</style><h1>Vantor</h1>
<p>Order books, charts and futures for professional traders.</p>
<button onclick="ReactNativeWebView.postMessage(JSON.stringify({action:'OPEN',screen:'HOME'}))">Back to Orvanta</button>`;

/** Orders and their pages, and the site for professional traders. */
export const trading: Area = {
  operations: { createOrderV2: buy, createTrade: buy },
  rest: { 'GET /vantor': () => webPage('Vantor', vantor) },
  pages: { ENGINE_ORDERED: ordered, ENGINE_PREVIEW: orderPreview, TRADE_FORM_V2: orderPad },
};
