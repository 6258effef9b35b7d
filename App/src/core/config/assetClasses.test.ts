import { expect, test } from 'vitest';
import {
  getAmplitudeAssetClass,
  getAssetClassEventLogTenant,
  getAssetClassQueryTenant,
} from './assetClasses';

test.each([
  ['CRYPTO', 'CRYPTO', 'crypto', 'Crypto'],
  ['MUTUAL_FUNDS', 'MUTUAL_FUNDS', 'mutual_fund', 'Mutual Funds'],
  ['FIXED_DEPOSIT', 'FIXED_DEPOSIT', 'fixed_deposit', 'Fixed Deposit'],
  ['INDIAN_STOCKS', 'INDIAN_STOCKS', 'indian_stock', 'Indian Stocks'],
  ['USST', 'USST', 'US_Stocks', 'US Stocks'],
  ['US_STOCK', 'USST', 'US_Stocks', 'Crypto'],
  ['usst', 'USST', 'US_Stocks', 'Crypto'],
  ['SUPER_APP', 'CRYPTO', 'crypto', 'Crypto'],
  ['Mf', 'MUTUAL_FUNDS', 'mutual_fund', 'Crypto'],
  ['mf2', 'CRYPTO', 'crypto', 'Crypto'],
  ['FD', 'FIXED_DEPOSIT', 'crypto', 'Crypto'],
  ['ie', 'INDIAN_STOCKS', 'crypto', 'Crypto'],
  ['equities', 'INDIAN_STOCKS', 'crypto', 'Crypto'],
  ['Fixed Deposit', 'FIXED_DEPOSIT', 'fixed_deposit', 'Crypto'],
  ['us mutual', 'USST', 'US_Stocks', 'Crypto'],
  ['indian fixed', 'FIXED_DEPOSIT', 'fixed_deposit', 'Crypto'],
  ['', 'CRYPTO', 'crypto', 'Crypto'],
  [undefined, 'CRYPTO', 'crypto', 'Crypto'],
  [['USST'], 'CRYPTO', 'crypto', 'Crypto'],
])('%s', (text, tenant, instance, displayName) => {
  expect([
    getAssetClassQueryTenant(text),
    getAssetClassEventLogTenant(text),
    getAmplitudeAssetClass(text),
  ]).toEqual([tenant, instance, displayName]);
});
