import { randomUUID } from 'node:crypto';
import { parseAmount } from '@/core/money/parse';
import { type Answer, type Area, signedIn, webPage } from '../../server/area';
import { coinBySymbol, rateAt, rupees } from '../../world/market';
import { ordersOf } from '../../world/orders';
import { walletOf } from '../../world/wallet';
import { receipt } from './orders';
import { orderPad, orderPreview, quantity } from './pages';

const refused = (msg: string) => ({ success: false, code: 400, mType: 'TRADE', msg });

/** Buys a coin for rupees at the price of the moment. More than the wallet holds is refused. */
const buy: Answer = (
  {
    destinationCoin = 'btc',
    depositCoinAmount,
  }: { destinationCoin?: string; depositCoinAmount?: string | number },
  caller,
) => {
  const account = signedIn(caller);
  const wallet = walletOf(account);
  const coin = coinBySymbol.get(destinationCoin);
  const paid = parseAmount(depositCoinAmount) ?? 0;
  if (!coin || paid <= 0) return refused('Please enter an amount');
  if (paid > wallet.rupees) return refused('There is not enough money in your wallet for this order');
  const bought = Number((paid / rateAt(coin)).toFixed(coin.quantityDecimals));
  const held = wallet.coins[coin.symbol] ?? { free: 0, inOrders: 0, staked: 0, invested: 0 };
  wallet.rupees -= paid;
  wallet.coins[coin.symbol] = { ...held, free: held.free + bought, invested: held.invested + paid };
  const order_id = randomUUID();
  const amount = rupees(paid);
  ordersOf(account).unshift({
    id: order_id,
    kind: 'COINS',
    title: coin.name,
    amount,
    words: `${quantity(coin, bought)} bought for ${amount}`,
  });
  return {
    success: true,
    code: 200,
    mType: 'TRADE',
    msg: 'Order placed',
    data: { order_id, status: 'COMPLETED', quantity: bought, rupees: paid },
  };
};

const vantor = `<style>body{background:#121319;color:#fff;padding-top:40px}button{padding:12px 24px}</style><h1>Vantor</h1>
<p>Order books, charts and futures for professional traders.</p>
<button onclick="ReactNativeWebView.postMessage(JSON.stringify({action:'OPEN',screen:'HOME'}))">Back to Orvanta</button>`;

/** Orders and their pages, and the site for professional traders. */
export const trading: Area = {
  operations: { createOrderV2: buy, createTrade: buy },
  rest: { 'GET /vantor': () => webPage('Vantor', vantor) },
  pages: { ORDER_PREVIEW: orderPreview, RECEIPT: receipt, TRADE_FORM_V2: orderPad },
};
