// What users read for the state of an order or a payment, by the name that the services have for it. "Pending" waits for
// something: the user's payment, a price, the market. "Processing" is being carried out.

/** Payments, and what is paid from a bank account. */
export const paymentStates = {
  INITIATED: 'Pending',
  PENDING: 'Processing',
  PAID: 'Completed',
  DONE: 'Completed',
  ACTIVE: 'Active',
  MATURED: 'Matured',
  FAILED: 'Failed',
  REFUNDED: 'Refunded',
} as const;

/** Orders at an exchange, and what is sent. */
export const orderStates = {
  OPEN: 'Pending',
  PENDING: 'Pending',
  PROGRESS: 'Processing',
  SUCCESS: 'Completed',
  EXECUTED: 'Completed',
  PARTIAL: 'Partially Executed',
  PARTIALLY_EXECUTED: 'Partially Executed',
  ACTIVE: 'Active',
  PAUSED: 'Paused',
  FAILED: 'Failed',
  REJECTED: 'Rejected',
  CANCELLED: 'Cancelled',
  EXPIRED: 'Expired',
} as const;
