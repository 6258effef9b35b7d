import { runAction } from '@/sdui/kit/runAction';

/** Pages on which the user can check what has happened to their money, when the app cannot tell. */
export const placesToLook = {
  fundOrders: {
    page: 'ORDERS',
    params: { asset: 'MF', assetType: 'MUTUAL_FUNDS', activeTab: 'open' },
    words: 'your orders',
  },
  depositOrders: {
    page: 'ORDERS',
    params: { asset: 'FD', assetType: 'fixed_deposit', activeTab: 'open' },
    words: 'your orders',
  },
  deposits: { page: 'FD_HOME', params: { asset: 'FD' }, words: 'your deposits' },
  dollars: { page: 'TRANSACTION_HISTORY', params: { asset: 'USST' }, words: 'your transactions' },
  mandates: { page: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', params: {}, words: 'your autopay' },
  transactions: { page: 'TRANSACTION_HISTORY', params: {}, words: 'your transactions' },
} as const;

export type PlaceToLook = (typeof placesToLook)[keyof typeof placesToLook];

export const openPlace = ({ page, params }: PlaceToLook) => runAction('goToPage', { page, params });
