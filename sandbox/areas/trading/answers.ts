import { randomUUID } from 'node:crypto';
import { type Answer, type Area, signedIn } from '../../server/area';
import { coinBySymbol, rateAt } from '../../world/market';
import { walletOf } from '../../world/wallet';

const refused = (msg: string) => ({ success: false, code: 400, mType: 'TRADE', msg });

/** Buys a coin for rupees at the price of the moment. More than the wallet holds is refused. */
const buy: Answer = (
  {
    destinationCoin = 'btc',
    depositCoinAmount = '',
  }: { destinationCoin?: string; depositCoinAmount?: string },
  caller,
) => {
  const wallet = walletOf(signedIn(caller));
  const coin = coinBySymbol.get(destinationCoin);
  const rupees = Number(depositCoinAmount.replaceAll(',', ''));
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

/** The orders that a button of a page sends. */
export const orders: Area = {
  operations: { createOrderV2: buy, createTrade: buy },
};
