import { button } from '@/core/nodes';
import { open } from '../../parts';
import { SECTORS } from '../../world/coins';
import { empty } from '../portfolio/empty';

/** Lets the app sort the rows that it has loaded. */
export const filter = (usual: string) => ({
  bottomFilter: {
    type: 'dropDownFilter',
    isFilter: true,
    updateType: 'local',
    title: 'Sort by',
    intialFilterStructure: {
      default: usual,
      options: [
        { value: 'marketcap', label: 'Market cap' },
        { value: 'phtl', label: 'Price: high to low' },
        { value: 'plth', label: 'Price: low to high' },
        { value: 'pchtl', label: 'Change: high to low' },
        { value: 'pclth', label: 'Change: low to high' },
        { value: 'name', label: 'Name' },
      ],
    },
  },
});
const ORDERS = {
  marketcap: 'Market cap',
  phtl: 'Price',
  pchtl: 'Top gainers',
  pclth: 'Top losers',
};
/** The heading of a list, with orders that the backend sorts by. The first one counts at the beginning. */
const heading = (title: string, ...orders: [keyof typeof ORDERS, ...(keyof typeof ORDERS)[]]) => ({
  headerFilter: {
    type: 'headerFilter',
    isFilter: true,
    title,
    defaultHeaderFilter: orders[0],
    intialFilterStructure: {
      options: orders.map((sortKey) => ({ label: ORDERS[sortKey], queryDetails: { sortKey } })),
    },
  },
});
const inAnyOrder = (title: string) => heading(title, 'marketcap', 'phtl', 'pchtl', 'pclth');

const star = empty(
  'Your watchlist is empty',
  'Star a coin to see it here.',
  button('Choose coins', open('DYNAMIC', { pageName: 'WATCHLIST' }), { isButtonFluid: false }),
);

const category = (key: string, title: string, attributes: object, pagination?: object) => ({
  key,
  title,
  attributes: { title, categoryKey: key, keyExtractor: 'coinSymbol', ...attributes },
  dataFetchType: 'REALTIME',
  dataFetchDetails: {
    query: 'getMarketRows',
    params: { category: key, context: { tenant: 'CRYPTO' } },
    pagination,
  },
});
export const categories = [
  category('gainers', 'Gainers', heading('Up today', 'pchtl', 'marketcap', 'phtl')),
  category('losers', 'Losers', heading('Down today', 'pclth', 'marketcap', 'phtl')),
  category('all', 'All', inAnyOrder('All coins'), { isLoadMore: true, limit: 20, offset: 1 }),
  { ...category('watchlist', 'Watchlist', filter('marketcap')), emptyView: star },
  ...Object.keys(SECTORS).map((name) => category(name.toLowerCase(), name, inAnyOrder(name))),
];

/** The request with which lists load the categories of the market. */
export const query = { query: 'getMarketCategories', params: { context: { tenant: 'CRYPTO' } } };
