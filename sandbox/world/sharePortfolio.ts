import type { Account } from './accounts';
import { figures, holdingsIn, totalOf, worth } from './figures';
import { heldIn } from './ledger';
import { grouped } from './market';
import { cardOfOption, optionByStream, optionName, optionPriceAt } from './options';
import { countOf, sharePriceAt, shares, streamOf } from './shares';

const sharesOf = (account: Account) =>
  holdingsIn(account, 'INDIAN_STOCKS', shares).map((share) => {
    const price = sharePriceAt(share);
    return {
      ...figures(worth(share, price)),
      type: 'equity',
      symbol: share.symbol,
      stream_symbol: streamOf(share),
      name: share.name,
      category: 'Shares',
      sub_category: share.sector,
      last_price: price,
      total_balance_formatted: countOf(share.quantity),
      main_balance: share.quantity,
    };
  });

/** The contracts that the user has bought and not sold yet. */
const contractsOf = (account: Account) =>
  Object.entries(heldIn(account, 'INDIAN_STOCKS')).flatMap(([symbol, held]) => {
    const option = optionByStream(symbol);
    if (!option) return [];
    const price = optionPriceAt(option);
    return [
      {
        ...figures(worth(held, price)),
        ...cardOfOption(option),
        type: 'equity',
        portfolio_type: 'positions',
        order_type: 'Overnight',
        symbol,
        stream_symbol: symbol,
        name: optionName(option),
        quantity: held.quantity,
        last_price: grouped(price, 2),
      },
    ];
  });

/** Indian shares, and contracts that are still open. */
export function sharePortfolio(account: Account) {
  const holdings = [...sharesOf(account), ...contractsOf(account)];
  return { portfolio_summary: figures(totalOf(holdings)), portfolio_balance: holdings };
}

/**
 * The user's shares and contracts at live prices, with the texts of their cards. The keys are the names of price
 * streams.
 */
export function sharesNow(account: Account) {
  const holdings = sharesOf(account);
  const contracts = contractsOf(account);
  if (!holdings.length && !contracts.length) return {};
  const cardOf = (each: (typeof holdings)[number]) => {
    const isProfit = each.profit_loss >= 0;
    return {
      current_value: each.current_value_formatted_and_shortened,
      current_value_formatted: each.current_value_formatted,
      profit_loss: each.profit_loss_formatted_and_shortened,
      profit_loss_label: isProfit ? 'Total profit' : 'Total loss',
      profit_loss_perc: each.profit_loss_percentage_formatted,
      profit_loss_perc_label: isProfit ? 'Profit%' : 'Loss%',
      ltpPrice: each.last_price,
    };
  };
  return {
    SUMMARY: figures(totalOf([...holdings, ...contracts])),
    ...Object.fromEntries([
      ...holdings.map((each) => [each.stream_symbol, cardOf(each)]),
      ...contracts.map(({ stream_symbol, last_price, profit_loss }) => [
        stream_symbol,
        { ltpPrice: last_price, profit_loss_positions: profit_loss },
      ]),
    ]),
  };
}
