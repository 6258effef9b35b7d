import { add, multiply, percentOf, roundAmount, subtract } from '@/core/money/decimal';
import { abbreviate, formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import type { Account } from './accounts';
import { dateOf } from './clock';
import { type Deposit, depositsOf, endOf, stateOf, worthOf } from './fixedDeposits';
import { fundBySymbol, navAt } from './funds';
import { type AssetClass, type Held, heldIn } from './ledger';
import { grouped } from './market';
import { cardOfOption, optionByStream, optionName, optionPriceAt } from './options';
import { settlePayments } from './payments';
import { countOf, sharePriceAt, shares, streamOf } from './shares';
import { settleStocks, stocksInOrders } from './stockOrders';
import { RUPEES_PER_DOLLAR, usPriceAt, usStocks } from './usStocks';
import { balanceOf, paymentTotals } from './wallet';

/** The figures that every portfolio service sends for a holding. */
interface Worth {
  current_value: number;
  invested_value: number;
}

/** From here on, amounts on narrow cards are shortened. */
const LARGE = 1_000_000;

/** The figures, and the texts that an app shows for them. */
function figures({ current_value: value, invested_value: invested }: Worth, currency = 'INR') {
  const profit = subtract(value, invested);
  const percentage = percentOf(profit, invested);
  const short = (amount: unknown) =>
    Math.abs(Number(amount)) < LARGE
      ? formatCurrency(amount, { currency })
      : abbreviate(amount, { currency, precision: 2 });
  return {
    current_value: value,
    current_value_formatted: formatCurrency(value, { currency }),
    current_value_formatted_and_shortened: short(value),
    invested_value: invested,
    invested_value_with_fee_formatted_and_rounded: formatCurrency(invested, { currency }),
    invested_value_with_fee_rounded_formatted_and_shortened: short(invested),
    profit_loss: Number(profit),
    profit_loss_formatted: formatCurrency(profit, { currency }),
    profit_loss_formatted_and_shortened: short(profit),
    profit_loss_percentage: Number(percentage),
    profit_loss_percentage_formatted: formatUnrealizedGain(percentage, false),
  };
}

/** Rounds to whole paise or cents, so that the totals match the sum of the holdings. */
const worth = ({ quantity, invested }: Held, price: number): Worth => ({
  current_value: Number(roundAmount(multiply(quantity, price), 2)),
  invested_value: invested,
});
const totalOf = (holdings: readonly Worth[]): Worth => ({
  current_value: Number(add(...holdings.map((each) => each.current_value))),
  invested_value: Number(add(...holdings.map((each) => each.invested_value))),
});

/** The user's holdings of assets that have a symbol. */
const held = <T extends { symbol: string }>(
  account: Account,
  assetClass: AssetClass,
  things: readonly T[],
) => {
  settlePayments(account);
  settleStocks(account);
  const all = heldIn(account, assetClass);
  return things.flatMap((thing) => {
    const own = all[thing.symbol];
    return own ? [{ ...thing, ...own }] : [];
  });
};

/** The US stocks of a user, in dollars. */
export function usPortfolio(account: Account) {
  const holdings = held(account, 'USST', usStocks).map((stock) => ({
    ...figures(worth(stock, usPriceAt(stock)), 'USD'),
    type: 'stocks',
    symbol: stock.symbol,
    name: stock.name,
    category: 'Stocks',
    total_balance_formatted: countOf(stock.quantity),
    main_balance: stock.quantity,
    total_blocked_balance: stocksInOrders(account, 'USST', stock.symbol),
  }));
  const total = totalOf(holdings);
  return {
    portfolio_summary: {
      ...figures(total, 'USD'),
      // in dollars, although the names say "inr"
      inr_free_balance: balanceOf(account, 'usd'),
      inr_blocked_balance: balanceOf(account, 'usd', 'inOrders'),
      ...paymentTotals(account, 'usd'),
      usd_inr: RUPEES_PER_DOLLAR,
      current_value_converted_inr_value: formatCurrency(multiply(total.current_value, RUPEES_PER_DOLLAR)),
    },
    portfolio_balance: holdings,
  };
}

const sharesOf = (account: Account) =>
  held(account, 'INDIAN_STOCKS', shares).map((share) => {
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

interface ContractTexts {
  symbol: string;
  stream_symbol: string;
  name: string;
  title: string;
  inst_name: string;
  order_type: string;
}
const contract = (held: Held, price: number, texts: ContractTexts) => ({
  ...figures(worth(held, price)),
  ...texts,
  type: 'equity',
  portfolio_type: 'positions',
  quantity: held.quantity,
  last_price: grouped(price, 2),
});

/** The contracts that the user has bought and not sold yet. */
const contractsOf = (account: Account) =>
  Object.entries(heldIn(account, 'INDIAN_STOCKS')).flatMap(([symbol, held]) => {
    const option = optionByStream(symbol);
    if (!option) return [];
    const texts = { name: optionName(option), ...cardOfOption(option), order_type: 'Overnight' };
    return [contract(held, optionPriceAt(option), { symbol, stream_symbol: symbol, ...texts })];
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
export function liveShares(account: Account) {
  const holdings = sharesOf(account);
  const contracts = contractsOf(account);
  if (!holdings.length && !contracts.length) return {};
  const text = (each: ReturnType<typeof figures>) => {
    const isProfit = each.profit_loss >= 0;
    return {
      current_value: each.current_value_formatted_and_shortened,
      current_value_formatted: each.current_value_formatted,
      profit_loss: each.profit_loss_formatted_and_shortened,
      profit_loss_label: isProfit ? 'Total profit' : 'Total loss',
      profit_loss_perc: each.profit_loss_percentage_formatted,
      profit_loss_perc_label: isProfit ? 'Profit%' : 'Loss%',
    };
  };
  return {
    SUMMARY: figures(totalOf([...holdings, ...contracts])),
    ...Object.fromEntries(
      holdings.map((each) => [each.stream_symbol, { ...text(each), ltpPrice: each.last_price }]),
    ),
    ...Object.fromEntries(
      contracts.map((each) => [
        each.stream_symbol,
        { ltpPrice: each.last_price, profit_loss_positions: each.profit_loss },
      ]),
    ),
  };
}

export function fundPortfolio(account: Account) {
  const holdings = held(account, 'MUTUAL_FUNDS', [...fundBySymbol.values()]).map((fund) => ({
    ...figures(worth(fund, navAt(fund))),
    type: 'MUTUAL_FUNDS',
    symbol: fund.symbol,
    name: fund.name,
    category: fund.category,
    sub_category: fund.subCategory,
    schemeRiskStatus: fund.risk,
    total_balance_formatted: String(fund.quantity),
    total_units: fund.quantity,
    redeemable_units: fund.quantity,
    redemption_allowed: true,
  }));
  return { portfolio_summary: figures(totalOf(holdings)), portfolio_balance: holdings };
}

const DEPOSIT_STATES = {
  INITIATED: 'Payment pending',
  PENDING: 'Processing',
  ACTIVE: 'Active',
  MATURED: 'Matured',
  FAILED: 'Failed',
};

/** A deposit with the rows and steps of its card. */
export function depositCard(deposit: Deposit, origin: string) {
  const { id, plan, amount, at } = deposit;
  const end = endOf(deposit);
  const state = stateOf(deposit);
  const own = figures({ current_value: worthOf(deposit), invested_value: amount });
  const rows = [
    { label: 'Invested Amount', value: formatCurrency(amount) },
    { label: 'Interest Rate', value: `${plan.rate}% p.a.` },
    { label: 'Maturity Amount', value: formatCurrency(worthOf(deposit, end)) },
  ];
  return {
    ...own,
    type: 'FD',
    symbol: id,
    name: plan.bank,
    fundName: plan.bank,
    fundLogo: `${origin}/halcyra-static-assets/icons/general/png/bank_blue.png`,
    currentStatus: state,
    currentStatusLabel: DEPOSIT_STATES[state],
    currentValue: own.current_value_formatted,
    totalDayChangeAmount: `+${own.profit_loss_formatted}`,
    cardData: rows,
    expandedCardData: {
      rowData: [
        ...rows,
        { label: 'Booked On', value: dateOf(at) },
        { label: 'Matures On', value: dateOf(end) },
        { label: 'Deposit Number', value: id },
      ],
      stepsData: [
        { title: 'Booked', time: dateOf(at) },
        { title: 'Earning interest' },
        { title: 'Paid out to your bank', time: dateOf(end) },
      ],
      currentStep: { INITIATED: 0, PENDING: 0, FAILED: 0, ACTIVE: 1, MATURED: 2 }[state],
    },
  };
}

/** The deposits that still run. */
export function depositPortfolio(account: Account, origin: string) {
  const holdings = depositsOf(account)
    .filter((deposit) => stateOf(deposit) === 'ACTIVE')
    .map((deposit) => depositCard(deposit, origin));
  return { portfolio_summary: figures(totalOf(holdings)), portfolio_balance: holdings };
}
