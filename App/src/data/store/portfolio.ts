import { slice } from './slice';

const initialState = {
  /** The asset class that the orders page opens with. */
  currentTab: 'all',
};

const { reducer, set } = slice('portfolio', initialState);

export { reducer as portfolio };

export const setPortfolioCurrentTab = set('setPortfolioCurrentTab', 'currentTab');
