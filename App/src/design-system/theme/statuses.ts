import { badgeLooks } from './looks';

/** States of an order as the server names them, with their labels. A badge named like a state shows that label. */
export const orderStatuses = {
  ACTIVE: 'Active',
  PAUSED: 'Paused',
  INITIATED: 'Initiated',
  COMPLETED: 'Completed',
  PENDING: 'Pending',
  FAILED: 'Failed',
  TIMEOUT: 'Timeout',
  UPCOMING: 'Upcoming',
  EXECUTED: 'Executed',
  PROCESSING: 'Processing',
  SUCCESS: 'Success',
  REJECTED: 'Rejected',
  EXPIRED: 'Expired',
  PARTIALLY_EXECUTED: 'Partially Executed',
  CANCELLED: 'Cancelled',
  PENDING_CANCELLATION: 'Pending Cancellation',
  IN_PROGRESS: 'In-progress',
};

export const orderTypes = {
  INSTANT: 'Instant',
  SIP: 'SIP',
  LIMIT_SELL: 'Limit Sell',
  MARKET_BUY: 'Market Buy',
  MARKET_SELL: 'Market Sell',
  LIMIT_BUY: 'Limit Buy',
};

/** Badge variants under the names that the server gives to states: "MATURED", "CANCELLED". */
export const badgeVariants = Object.fromEntries(
  Object.keys(badgeLooks).map((variant) => [variant.toUpperCase(), variant]),
) as Record<string, keyof typeof badgeLooks>;
