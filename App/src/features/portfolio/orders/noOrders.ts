const picture = '/ov_dravo/mf-assets/Empty+-+MF+_+2+orders.png';

/** The texts for lists of fund and deposit orders that are empty. */
export const noOpenOrders = {
  title: 'You don’t have any open orders',
  subTitle: 'Once you create an order, they will appear here',
  picture,
};
export const noClosedOrders = {
  title: 'You don’t have any orders in your history',
  subTitle: 'Once orders are executed, they will appear here',
  picture,
};
