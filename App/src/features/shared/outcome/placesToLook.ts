import type { Told } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { orderSent } from '@/sdui/kit/followSent';
import { runAction } from '@/sdui/kit/runAction';

/** Pages on which the user can check what has happened to their money, when the app cannot tell. */
export const placesToLook = {
  fundOrders: {
    page: 'ORDERS',
    params: { asset: 'MF', assetType: 'MUTUAL_FUNDS', activeTab: 'open' },
    words: 'your orders',
  },
  fundWithdrawals: {
    page: 'ORDERS',
    params: { asset: 'MF', assetType: 'MUTUAL_FUNDS', activeTab: 'history' },
    words: 'your orders',
  },
  depositOrders: {
    page: 'ORDERS',
    params: { asset: 'FD', assetType: 'fixed_deposit', activeTab: 'open' },
    words: 'your orders',
  },
  usOrders: { page: 'ASSET_ORDERS', params: { assetType: 'us_stock' }, words: 'your orders' },
  deposits: { page: 'FD_HOME', params: { asset: 'FD' }, words: 'your deposits' },
  dollars: { page: 'TRANSACTION_HISTORY', params: { asset: 'USST' }, words: 'your transactions' },
  stakes: { page: 'STAKING_HOME', params: {}, words: 'what you have locked' },
  bankAccounts: { page: 'BANK_DETAILS', params: {}, words: 'your bank accounts' },
  mandates: { page: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', params: {}, words: 'your autopay' },
  transactions: { page: 'TRANSACTION_HISTORY', params: {}, words: 'your transactions' },
} as const;

export interface PlaceToLook {
  page: string;
  params: AnyRecord;
  /** What the user sees there. */
  words: string;
}

/** The list of orders for funds that has this one: it moves when it is paid. */
export const fundOrder = (orderId: string | number | undefined): PlaceToLook => ({
  ...placesToLook.fundOrders,
  params: { ...placesToLook.fundOrders.params, orderId },
});

export const openPlace = ({ page, params }: PlaceToLook) => runAction('goToPage', { page, params });

/** A message whose button leads to the place. Unless told otherwise, it warns against doing the same again. */
export const pointTo = (
  { page, params, words: there }: PlaceToLook,
  title: string,
  words = `Please check ${there} before you try again.`,
): Told => ({ title, words, look: { title: `See ${there}`, page, params } });

/** What the user reads in place of a page that has sent their order already. */
export const orderSentTo = ({ page, params }: Pick<PlaceToLook, 'page' | 'params'>): Told => ({
  ...orderSent,
  look: { title: 'Go to Orders', page, params },
});
