/*
 * Turns an account's ledger and sales into files: PDFs for the tax certificate and the US stock
 * reports, and a CSV table for fund orders. The handlers take the account from the query through
 * ownerOf, then choose entries by Indian calendar day. usReport makes just a title, a time and
 * lines, so a caller can learn whether there is anything to report before usReportFile turns the
 * same query into a PDF.
 */
import { divide, roundAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { type Caller, Content, Refusal } from '../../server/area';
import { type PdfLine, pdf } from '../../server/pdf';
import type { Account } from '../../world/accounts';
import { dateOf } from '../../world/clock';
import { TAX } from '../../world/coinTax';
import { fundBySymbol } from '../../world/funds';
import { heldAfter, ledgerOf } from '../../world/ledger';
import { rupees } from '../../world/market';
import { quantity } from '../../world/orders';
import { salesIn } from '../../world/sales';
import { indianDay, pastQuarters } from '../../world/taxYears';
import { usStocks } from '../../world/usStocks';

type Query = Readonly<Partial<Record<string, string>>>;

/**
 * These handlers read no session, so the uuid in the query names the account. A missing user ends
 * in the same 404 as an unknown one.
 */
function ownerOf({ user }: Query, { world }: Caller): Account {
  const account = user && world.accounts.find(({ uuid }) => uuid === user);
  if (!account) throw new Refusal(404, 'There is no such report');
  return account;
}

const dollars = (amount: unknown) => formatCurrency(amount, { currency: 'USD' });

/** The certificate for a quarter: what the user has sold, and the tax that was deducted. */
export function certificate(query: Query, caller: Caller): Content {
  const account = ownerOf(query, caller);
  // Year and quarter must both match an entry of pastQuarters, so a quarter that is not in that
  // list gets no certificate.
  const quarter = pastQuarters().find(({ year, value }) => year === query.year && value === query.quarter);
  if (!quarter) throw new Refusal(404, 'There is no such report');
  const { sales, got: received, tax: deducted } = salesIn(account, quarter);
  return pdf('Certificate of tax deducted at source', [
    ['Name', account.fullName],
    ['Financial year', quarter.year],
    ['Quarter', quarter.label],
    '',
    ['Date', 'Sold', 'You received', TAX],
    ...sales.map(({ at, coin, quantity: coins, got, tax }) => [
      dateOf(at),
      quantity(coin, coins),
      rupees(got),
      rupees(tax),
    ]),
    ['Total', sales.length ? '' : 'Nothing sold', rupees(received), rupees(deducted)],
  ]);
}

/**
 * Lists US trades in reverse ledger order. The caller sets the span through isIn: usReport passes
 * either one exact day or the start of a month. The price is worked out from the amount, so 150
 * dollars for 4 shares shows 37.5 a share.
 */
const tradesIn = (account: Account, isIn: (day: string) => boolean): readonly PdfLine[] =>
  ledgerOf(account)
    .filter(({ assetClass, at }) => assetClass === 'USST' && isIn(indianDay(at)))
    .toReversed()
    .map(({ at, isSale, quantity, symbol, amount }) => [
      dateOf(at),
      `${isSale ? 'Sold' : 'Bought'} ${quantity} ${symbol}`,
      dollars(roundAmount(divide(amount, quantity), 2)),
      dollars(amount),
    ]);
const TRADES = ['Date', 'Trade', 'Price', 'Amount'];

/**
 * Works out what is held at the end of a month from all US trades up to then, not just those of
 * that month. The first 7 characters of a day are its year and month, which sort as text in order
 * of time: '2024-11' comes before '2024-12'.
 */
function holdingsAfter(account: Account, month: string): readonly PdfLine[] {
  const trades = ledgerOf(account).filter(
    ({ assetClass, at }) => assetClass === 'USST' && indianDay(at).slice(0, 7) <= month,
  );
  return Object.entries(heldAfter(trades)).map(([symbol, { quantity, invested }]) => [
    usStocks.find((stock) => stock.symbol === symbol)?.name ?? symbol,
    `${quantity} shares`,
    'Invested',
    dollars(invested),
  ]);
}

/** A report on US stocks for a month (MY), a year (Y) or a day (DMY). Without lines there is nothing to report. */
export function usReport(account: Account, { format, date = '' }: Query) {
  const [year = '', month = ''] = date.split('-');
  if (format === 'Y') {
    // Month 12 takes in the trades of earlier years too, so stocks bought before this year count
    // as well.
    const hasStocks = holdingsAfter(account, `${year}-12`).length > 0;
    const lines = [
      ['Dividends', dollars(0)],
      ['Tax withheld', dollars(0)],
    ];
    return { title: `Form 1042-S ${year}`, time: year, lines: hasStocks ? lines : [] };
  }
  if (format === 'DMY') {
    const trades = tradesIn(account, (each) => each === date);
    // as the page shows the day that the user has chosen
    const time = date.split('-').reverse().join('/');
    return { title: `Trades ${date}`, time, lines: trades.length ? [TRADES, ...trades] : [] };
  }
  const holdings = holdingsAfter(account, `${year}-${month}`);
  // Holdings reach back over all earlier months, but trades are those of this month alone. A month
  // without trades therefore still gives a statement if something is held.
  const trades = tradesIn(account, (each) => each.startsWith(`${year}-${month}`));
  const lines = ['At the end of the month', ...holdings, '', TRADES, ...trades];
  return {
    title: `Account statement ${year}-${month}`,
    time: `${month}/${year}`,
    lines: holdings.length || trades.length ? lines : [],
  };
}

export function usReportFile(query: Query, caller: Caller): Content {
  const account = ownerOf(query, caller);
  const { title, lines } = usReport(account, query);
  return pdf(title, [account.fullName, '', ...lines]);
}

/** The user's orders for funds between two days, as a table that spreadsheets open. */
export function fundReport(query: Query, caller: Caller): Content {
  const { from = '', to = '' } = query;
  // Both end days are included. They are compared as text, which follows the calendar because
  // year, month and day stand in that order.
  const rows = ledgerOf(ownerOf(query, caller))
    .filter(({ assetClass }) => assetClass === 'MUTUAL_FUNDS')
    .map((trade) => ({ ...trade, day: indianDay(trade.at) }))
    .filter((trade) => trade.day >= from && trade.day <= to)
    .map(({ day, symbol, isSale, quantity, amount, exitLoad = 0 }) =>
      [day, fundBySymbol.get(symbol)?.name, isSale ? 'Sold' : 'Bought', quantity, amount, exitLoad].join(','),
    );
  // The headings must keep the order of the fields joined above. The empty last item makes the
  // text end with a line break.
  return new Content('text/csv', ['Date,Fund,Order,Units,Rupees,Exit load', ...rows, ''].join('\r\n'));
}
