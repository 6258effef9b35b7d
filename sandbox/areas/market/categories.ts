import { box, button, note, text } from '@/core/nodes';
import { open } from '../../parts';
import { SECTORS } from '../../world/coins';

/** Puts the rows that are there in another order. */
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
/** Has the rows sent in another order. */
const heading = {
  headerFilter: {
    type: 'headerFilter',
    isFilter: true,
    title: 'All coins',
    defaultHeaderFilter: 'marketcap',
    intialFilterStructure: {
      options: [
        { label: 'Market cap', queryDetails: { sortKey: 'marketcap' } },
        { label: 'Price', queryDetails: { sortKey: 'phtl' } },
        { label: 'Top gainers', queryDetails: { sortKey: 'pchtl' } },
        { label: 'Top losers', queryDetails: { sortKey: 'pclth' } },
      ],
    },
  },
};

const star = box(
  { alignItems: 'center', gap: 12, py: 'xxxl', px: 'lg' },
  text('No stars yet', { variant: 'header4', weight: 700 }),
  note('Star a coin, and you find it here.', { textAlign: 'center' }),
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
  category('gainers', 'Gainers', filter('pchtl')),
  category('losers', 'Losers', filter('pclth')),
  category('all', 'All', heading, { isLoadMore: true, limit: 20, offset: 1 }),
  { ...category('watchlist', 'Watchlist', filter('marketcap')), emptyView: star },
  ...Object.keys(SECTORS).map((name) => category(name.toLowerCase(), name, filter('marketcap'))),
];

/** How the lists of the market ask for them. */
export const query = { query: 'getMarketCategories', params: { context: { tenant: 'CRYPTO' } } };
