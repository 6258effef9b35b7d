export const trade = {
  /** How long the latest price offer holds. */
  forceRefreshTimeInSec: 100,
};
