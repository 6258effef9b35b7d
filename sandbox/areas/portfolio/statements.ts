/*
 * Offers the statements and reports, shows the forms on which a period is chosen, and answers
 * requests for them. Files take two steps: an operation returns a URL made by link, and the rest
 * route with that path later builds the file from the query alone. Paths and query names must
 * therefore agree with the keys of rest and with what the handlers in reportFiles read. Other
 * reports are answered with a message instead of a URL.
 */
import type { TypedNode } from '@/core/layout';
import { box, button, fed, node, note } from '@/core/nodes';
import { event, line, page, strong, tile, when, withFooter } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { dateOf } from '../../world/clock';
import { TAX } from '../../world/coinTax';
import { rupees } from '../../world/market';
import { salesIn } from '../../world/sales';
import {
  begunPeriods,
  firstYears,
  indianDay,
  lastDayOf,
  type Period,
  pastQuarters,
  taxYear,
  WHOLE,
} from '../../world/taxYears';
import { certificate, fundReport, usReport, usReportFile } from './reportFiles';

const row = (title: string, subTitle: string, page: string, params = {}) => ({
  title,
  subTitle,
  isCardEnabled: true,
  navigate: { page, params },
});

const coinReports = {
  tabName: 'Crypto',
  tabItems: [
    row('Account statement', 'Everything you bought and sold', 'CRYPTO_REPORTS'),
    row('Tax certificate', 'Tax deducted from your sales', 'TDS_CERTIFICATE'),
    row('Profit and loss', 'For your tax return', 'PL_REPORTS'),
  ],
};

/**
 * A function, so that the years are worked out at each request; a constant would keep those known
 * when the module was loaded. One is taken from the end of a year before it becomes a day, which
 * gives the last day of that year and not the first of the next.
 */
const fundReports = () => ({
  tabName: 'Mutual Funds',
  tabItems: [
    {
      title: 'Transactions',
      subTitle: 'Everything you bought and sold in a year',
      isCardEnabled: true,
      showYearFilter: true,
      yearList: firstYears()
        .map(taxYear)
        .reverse()
        .map(({ year, from, to }) => ({ label: year, from: indianDay(from), to: indianDay(to - 1) })),
    },
  ],
});

const usReports = {
  tabName: 'US Stocks',
  tabItems: [
    row('Account statement', 'Your stocks at the end of a month', 'US_STOCK_REPORTS', {
      type: 'accountStatementHolding',
    }),
    row('Dividend tax statement', 'Form 1042-S for a year', 'US_STOCK_REPORTS', {
      type: 'dividendTaxStatement',
    }),
    row('Trade confirmation', 'Your trades on a day', 'US_STOCK_REPORTS', {
      type: 'tradeConfirmationStatement',
    }),
  ],
};

/**
 * Without hasFunds the user gets the crypto tab alone.
 */
const list = (_: unknown, caller: Caller): PageAnswer => ({
  components: [],
  tabData: signedIn(caller).hasFunds ? [coinReports, fundReports(), usReports] : [coinReports],
  logServiceEvent: {
    handleActiveTab: event('Reports Tab Clicked'),
    onClick: event('Report Clicked'),
    handleReportDownload: event('Report Downloaded'),
  },
});

function accountStatement(): PageAnswer {
  const years = firstYears();
  // The last entry of firstYears sets the start of the form's fiscal range, which ends today,
  // while the first entry is the earliest year on offer. The list must not be empty.
  const { from } = taxYear(years.at(-1)!);
  const today = indianDay(Date.now());
  return [
    node('reportForm', {
      headerTitle: 'Crypto',
      fiscalStartDate: indianDay(from),
      fiscalEndDate: today,
      startMaxDate: today,
      endMaxDate: today,
      startYear: years[0],
      logServiceEvent: {
        pageLoadSuccess: event('Account Statement Opened'),
        handleDateTypeChange: event('Date Type Changed'),
        onSubmitClick: event('Send Statement Clicked'),
      },
    }),
  ];
}

function periodForm(opened: string, periods: readonly Period[], defaultQuarter: string) {
  // The Set drops repeated years and keeps their order, so four quarters of one year give one
  // entry. Each year then gets its own periods, and none is listed without any.
  const years = [...new Set(periods.map(({ year }) => year))];
  return node('tdsCertificateForm', {
    financialYearsList: years,
    quartersList: Object.fromEntries(
      years.map((year) => [year, periods.filter((each) => each.year === year)]),
    ),
    defaultQuarter,
    logServiceEvent: event(opened),
  });
}

function certificatePage(): PageAnswer {
  // The last quarter of the list is the one chosen at first, so the page needs at least one past
  // quarter.
  const quarters = pastQuarters();
  return withFooter(
    page(
      'Tax certificate',
      note('It shows the TDS deducted when you sold coins. You can get it once the quarter is over.', {
        mb: 'lg',
      }),
      periodForm('Tax Certificate Opened', quarters, quarters.at(-1)!.value),
    ),
    fed(
      'tdsDownloadButton_main',
      button('Download certificate', { name: 'goBack' }, { logServiceEvent: event('Certificate Clicked') }),
    ),
  );
}

/** What the user has sold in a period. The sums are those of their orders. */
function profitOf(account: Account, period: Period): TypedNode {
  // All the sums come from one call, so they cover the same sales. A loss is shown without its
  // sign, under its own label: a profit of -250 reads 'Loss' and 250.
  const { sales, got, tax, cost, profit } = salesIn(account, period);
  return tile(
    strong(`${dateOf(period.from)} to ${lastDayOf(period)}`),
    ...(sales.length
      ? [
          line('You received', rupees(got)),
          line(TAX, rupees(tax)),
          line('Cost of what you sold', rupees(cost)),
          line(profit < 0 ? 'Loss' : 'Profit', rupees(Math.abs(profit))),
        ]
      : [note('You sold no coins.')]),
  );
}

function profitPage(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // The page carries a tile for each period that has begun. Each is wrapped in two conditions, as
  // a quarter's value alone does not tell the year: both selectedFY and selectedQuarter must
  // match.
  const periods = begunPeriods();
  return withFooter(
    page(
      'Profit and loss',
      note('We will email you your profit or loss for each coin.', { mb: 'lg' }),
      periodForm('Profit And Loss Opened', periods, WHOLE),
      box({ height: 24 }),
      ...periods.map((period) =>
        when('selectedFY', period.year, when('selectedQuarter', period.value, profitOf(account, period))),
      ),
    ),
    fed('plStatementButton_main', button('Send statement', { name: 'goBack' })),
  );
}

interface Chosen {
  year?: string;
  quarter?: string;
}
/**
 * Year and quarter must both match. If either is missing nothing is found, and the callers answer
 * with NO_QUARTER.
 */
const findPeriod = (periods: readonly Period[], { year, quarter }: Chosen) =>
  periods.find((each) => each.year === year && each.value === quarter);

function sendProfits(chosen: Chosen, caller: Caller) {
  // Profits may be asked for a period that is still running, hence begunPeriods; a tax certificate
  // needs a quarter that is over, so downloadTDSReport searches pastQuarters.
  const period = findPeriod(begunPeriods(), chosen);
  if (!period) return { message: NO_QUARTER };
  return {
    message: `Your profits and losses up to ${lastDayOf(period)} are on their way to ${signedIn(caller).email}`,
  };
}

/**
 * sendProfits, above, can use this constant because it reads it when called, after the module has
 * loaded.
 */
const NO_QUARTER = 'There is no report for this quarter';

/** A link to a file. It works without a token, because a browser opens it. */
const link = (path: string, caller: Caller, query: Readonly<Record<string, string>>) =>
  `${caller.origin}/${path}?${new URLSearchParams({ user: signedIn(caller).uuid, ...query })}`;

interface UsRequest {
  selectedDate?: string;
  format?: string;
  customerId?: string;
}
/**
 * Derived from the account each time: id 42 gives 'US42'. The app gets it from getUserDataUSStock
 * and must send it back with a request for a US report.
 */
const customerId = (caller: Caller) => `US${signedIn(caller).id}`;

function askForUsReport({ payload = {} }: { payload?: UsRequest }, caller: Caller) {
  const { selectedDate = '', format = '' } = payload;
  // A wrong customer is reported in the answer's status and err, not by throwing a Refusal.
  if (payload.customerId !== customerId(caller)) return { status: 'fail', err: 'unknown customer' };
  // Ten characters are the day of an ISO time: '2024-05-17T10:00:00Z' becomes '2024-05-17', the
  // form that usReport splits and compares.
  const query = { format, date: selectedDate.slice(0, 10) };
  // Made here to learn whether it has any lines. Just its title and time are used, and the file is
  // built anew from the same query when the link is opened.
  const report = usReport(signedIn(caller), query);
  const data = report.lines.length
    ? { doc: { fileName: report.title, url: link('us-stock-report', caller, query) } }
    : { error: `There is nothing to report for ${report.time}` };
  return { status: 'success', err: '', data };
}

/** All statements and reports. They are made from the user's orders. */
export const statements: Area = {
  operations: {
    // No check for orders is made here; a span without any gives a table with headings only.
    downloadMFReport: ({ params = {} }: { params?: { from?: string; to?: string } }, caller) => ({
      data: { file_url: link('transactions.csv', caller, { from: params.from ?? '', to: params.to ?? '' }) },
    }),
    // The link takes year and quarter from the period that was found, so certificate finds the
    // same one in pastQuarters.
    downloadTDSReport: (chosen: Chosen, caller) => {
      const found = findPeriod(pastQuarters(), chosen);
      if (!found) return { msg: NO_QUARTER };
      return { cert_url: link('tax-certificate', caller, { year: found.year, quarter: found.value }) };
    },
    getCryptoReport: (_, caller) => ({
      msg: `Your statement is on its way to ${signedIn(caller).email}`,
    }),
    getUSStockTxReport: askForUsReport,
    getUserDataUSStock: (_, caller) => ({ data: { customerInfo: customerId(caller) } }),
    sendPLStatement: sendProfits,
  },
  pages: {
    getAllLayout: list,
    'getAllLayout CryptoReports': accountStatement,
    'getAllLayout PlReports': profitPage,
    'getAllLayout Reports': [
      ...page('Statements and tax').components,
      box({ flex: 1, px: 'sm' }, node('reportTab')),
    ],
    'getAllLayout TDSCertificate': certificatePage,
  },
  rest: {
    'GET /tax-certificate': certificate,
    'GET /transactions.csv': fundReport,
    'GET /us-stock-report': usReportFile,
  },
};
