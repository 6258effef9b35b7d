import { expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { handleDepositWithdrawPillClick } from '@/sdui/fields/amountPills';
import { onlyEntries } from '@/testing/entries';
import { onPillClickWithdrawal, onWithdrawalInputChange } from './withdrawal';

test.each([
  ['12.5', '12.5'],
  ['1,23,456.70', '123456.70'],
  ['₹1,500', '1500'],
  ['12.', '12.'],
  ['1.2.3', '1.23'],
  ['', ''],
])('typing "%s" enters the amount "%s"', (typed, amount) => {
  onWithdrawalInputChange({ params: {} }, typed);
  expect(entries().inputValue).toBe(amount);
});

const limits = {
  min_state_indentifier: 'least',
  max_state_indentifier: 'most',
  minErrorMessage: 'too little',
  maxErrorMessage: 'too much',
};
test.each([
  ['ADDITION', 500, { value: '1000' }, { value: '1500', error: 'too much' }],
  ['ADDITION', 500, { value: '₹1,000.10', error: 'x' }, { value: '1500.1', error: 'too much' }],
  ['ADDITION', 0.2, { value: '100.1' }, { value: '100.3', error: '' }],
  ['ADDITION', 50, { value: '' }, { value: '50', error: 'too little' }],
  ['ADDITION', 0, { value: '1' }, { value: '1' }],
  ['ADDITION', 500, '1,000', '1500'],
  ['PERCENTAGE', 33, undefined, { value: '330.03', error: '' }],
  ['PERCENTAGE', 100, { value: 'x', note: 1 }, { value: '1000.1', error: '', note: 1 }],
  ['OTHER', 5, { value: '1' }, { value: '1' }],
])('a pill of the type %s with %s changes %j', (actionType, value, amount, result) => {
  onlyEntries({ amount, most: '₹1,200', least: { value: '100' }, balance: '₹1,000.10' });
  const params = { stateIdentifier: 'amount', valueIdentifier: 'balance', actionType, value, ...limits };
  handleDepositWithdrawPillClick({ params });
  expect(entries().amount).toEqual(result);
});

test.each([
  ['50%', undefined, '500'],
  ['100%', 'USST', '77'],
  ['all', undefined, 'before'],
])('the share %s of the balance of %s is %s', (label, asset, amount) => {
  const summary = (inr_free_balance: unknown) => ({ portfolio_summary: { inr_free_balance } });
  onlyEntries({ inputValue: 'before', portfolioData: summary(1001.8) });
  put('user', { usPortfolioData: { ...summary('77.9'), portfolio_balance: {} } });
  onPillClickWithdrawal({ params: { asset } }, label);
  expect(entries().inputValue).toBe(amount);
});
