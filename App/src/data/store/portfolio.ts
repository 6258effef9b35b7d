export const portfolio = {
  /** The asset class that the orders page opens with. */
  currentTab: 'all',
};
