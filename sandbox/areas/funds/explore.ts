/*
 * Answers the requests that lead a user to a fund: the market list with its filter, and the list
 * for a category picked on the home. Both lists are sorted by return, highest first. The option
 * keys that the filter's checkboxes carry come back as appliedFilters and are compared by fits, so
 * the layout and the matching have to agree on them.
 */
import type { Area, Caller } from '../../server/area';
import { type Fund, funds } from '../../world/funds';
import { empty } from '../portfolio/empty';
import { allHouses, type Chosen, fits, fundFilter, optionsOf } from './filter';
import { fundLogo, fundRow, PERIODS, type Period, returnOf } from './fundRows';
import { curation, fundsOf } from './home';

/**
 * toSorted works on a copy, so the shared list of funds keeps its own order.
 */
const best = (list: readonly Fund[], period: Period) =>
  list.toSorted((a, b) => returnOf(b, period) - returnOf(a, period));

/**
 * Each key goes out as the sortKey of its option and is looked up in PERIODS when it returns. A
 * key that is missing there would silently sort by three years.
 */
const ORDERS = {
  ThreeYearsReturn: '3Y returns',
  OneYearReturn: '1Y returns',
  FiveYearsReturn: '5Y returns',
};

/** All funds are one list, which the user narrows by the filter. */
const market = [
  {
    key: 'funds',
    title: 'All funds',
    attributes: {
      title: 'All funds',
      categoryKey: 'funds',
      headerFilter: {
        type: 'headerFilter',
        isFilter: true,
        title: 'All funds',
        intialFilterStructure: {
          options: Object.entries(ORDERS).map(([sortKey, label]) => ({ label, queryDetails: { sortKey } })),
        },
      },
    },
    dataFetchDetails: { query: 'fetchMutualFundsAssetData', params: {} },
    emptyView: empty('No funds found', 'Try removing a filter.'),
  },
];

interface Asked {
  params?: { sortKey?: Period; appliedFilters?: Chosen };
}
/**
 * With no params the filter is empty, which lets every fund through.
 */
function rows({ params: { sortKey, appliedFilters = {} } = {} }: Asked, { origin }: Caller) {
  // The chosen period decides the order and is also handed to each row, so the two match.
  const period = sortKey && sortKey in PERIODS ? sortKey : 'ThreeYearsReturn';
  return best(
    funds.filter((fund) => fits(fund, appliedFilters)),
    period,
  ).map((fund) => fundRow(fund, origin, period));
}

/** The funds for the category that is chosen on the home. */
const explored = ({ params = {} }: { params?: { id?: string } }, { origin }: Caller) =>
  best(fundsOf(params.id), 'ThreeYearsReturn').map((fund) => ({
    fund_name: fund.name,
    category: fund.category,
    sub_category: fund.subCategory,
    rating: fund.stars,
    returns: Object.fromEntries(
      Object.keys(PERIODS).map((period) => [period, returnOf(fund, period as Period)]),
    ),
    logo: fundLogo(fund, origin),
    isin: fund.symbol,
  }));

/** What leads to a fund: the home of the funds, their market and its filter. */
export const explore: Area = {
  tenant: 'MUTUAL_FUNDS',
  operations: {
    fetchMutualFundMarketFilter: () => ({ pageLayout: fundFilter }),
    fetchMutualFundMarketSearchList: () => ({ pageLayout: allHouses }),
    fetchMutualFundMarketSubCategory: optionsOf,
    fetchMutualFundsAssetData: rows,
    getFundMarket: () => market,
    getMFExploreFunds: explored,
  },
  pages: { MF_CURATIONS_FOR_YOU: curation },
};
