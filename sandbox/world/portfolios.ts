import { multiply } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import type { Account } from './accounts';
import { dateOf } from './clock';
import { figures, holdingsIn, totalOf, worth } from './figures';
import { type Deposit, depositsOf, earlierFor, endOf, stateOf, worthOf } from './fixedDeposits';
import { fundBySymbol, navAt } from './funds';
import { countOf } from './shares';
import { paymentStates } from './states';
import { stocksInOrders } from './stockOrders';
import { RUPEES_PER_DOLLAR, usPriceAt, usStocks } from './usStocks';
import { balanceOf, paymentTotals } from './wallet';

/** The US stocks of a user, in dollars. */
export function usPortfolio(account: Account) {
  const holdings = holdingsIn(account, 'USST', usStocks).map((stock) => ({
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

export function fundPortfolio(account: Account) {
  const holdings = holdingsIn(account, 'MUTUAL_FUNDS', [...fundBySymbol.values()]).map((fund) => ({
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

/** A deposit with the rows and steps of its card. */
export function depositCard(deposit: Deposit, origin: string) {
  const { id, plan, amount, at } = deposit;
  const end = endOf(deposit);
  const state = stateOf(deposit);
  const isBooked = state === 'ACTIVE' || state === 'MATURED';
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
    // the badge has a look for each word
    currentStatus: paymentStates[state].toUpperCase(),
    currentStatusLabel: paymentStates[state],
    currentValue: own.current_value_formatted,
    // the card shows it as a gain
    totalDayChangeAmount: own.profit_loss ? `+${own.profit_loss_formatted}` : '',
    cardData: rows,
    expandedCardData: {
      rowData: [
        ...rows,
        ...(isBooked
          ? [
              { label: 'Booked On', value: dateOf(at) },
              { label: 'Matures On', value: dateOf(end) },
            ]
          : []),
        { label: 'Deposit Number', value: id },
      ],
      stepsData: [
        isBooked
          ? { title: 'Booked', time: dateOf(at) }
          : { title: state === 'FAILED' ? 'Not booked' : 'Waits for your payment' },
        {
          title: 'Earning interest',
          ...(state === 'ACTIVE' && {
            subTitle: earlierFor(deposit),
            pillSubTitleVariant: 'label2',
          }),
        },
        { title: 'Paid out to your bank', ...(isBooked && { time: dateOf(end) }) },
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
