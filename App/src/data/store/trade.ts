import { slice } from './slice';

const initialState = {
  /** How long the latest price offer holds. */
  forceRefreshTimeInSec: 100,
};

const { reducer, set } = slice('trade', initialState);

export { reducer as trade };

export const setForceRefreshTimeInSec = set('setForceRefreshTimeInSec', 'forceRefreshTimeInSec');
