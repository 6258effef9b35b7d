import { expect, test } from 'vitest';
import { type AmountRules, checkAmount } from './checkAmount';

const purchase: AmountRules = {
  verb: 'buy',
  least: '100',
  most: '1,00,000',
  balance: 50_000,
  recharge: 'Recharge Wallet',
  show: (amount) => `₹${amount}`,
};
const sale: AmountRules = {
  verb: 'sell',
  least: '0.001',
  most: 2,
  balance: '1',
  show: (amount) => `${amount} ETH`,
};
const withFees = (payable: number) => ({
  ...purchase,
  payable,
  affordable: '49900.19',
  recharge: 'Recharge',
});
const fund: AmountRules = {
  verb: 'invest',
  least: 500,
  step: '100',
  words: { tooLittle: 'Min amount to proceed: ₹500', offStep: 'Amount should be multiple of 100' },
};
const dollars: AmountRules = {
  balance: '100',
  recharge: 'Recharge Wallet',
  decimals: 2,
  words: { short: 'You do not have enough balance.' },
};
const withOthers = (...others: NonNullable<AmountRules['others']>) => ({ ...purchase, others });

test.each<[amount: unknown, of: string, rules: AmountRules, error: string, button: string]>([
  ['', 'nothing typed', purchase, '', 'off'],
  ['0.', 'not more yet', purchase, '', 'off'],
  ['', 'an empty wallet', { ...purchase, balance: 0 }, '', 'Recharge Wallet, off'],
  ['', 'a wallet that nobody knows', { ...purchase, balance: undefined }, '', 'off'],

  ['100', 'the least', purchase, '', 'leads on'],
  ['99.99', 'a paisa less', purchase, 'You cannot buy less than ₹100', 'off'],
  ['50,000', 'all there is', purchase, '', 'leads on'],
  ['50,000.01', 'a paisa more', purchase, "You don't have enough balance", 'Recharge Wallet, 1'],
  ['1,00,000', 'the most', purchase, "You don't have enough balance", 'Recharge Wallet, 50000'],
  ['1,00,000.01', 'a paisa more', purchase, 'You cannot buy more than ₹1,00,000', 'off'],
  ['60,000', 'an unknown balance', { ...purchase, balance: undefined }, '', 'leads on'],
  ['5', 'unknown limits', { ...purchase, least: '', most: undefined }, '', 'leads on'],
  ['5', 'a limit of 0', { ...purchase, most: 0 }, 'You cannot buy more than ₹0', 'off'],

  ['2', 'the most, but not held', sale, "You don't have enough balance", 'off'],
  ['0.0009', 'too few coins', sale, 'You cannot sell less than 0.001 ETH', 'off'],
  [1e-7, 'hardly any', sale, 'You cannot sell less than 0.001 ETH', 'off'],

  [
    '1,50,000',
    'more than this offer takes',
    withOthers({ most: '5', words: 'Never' }, { most: '5,00,000', words: 'Place a limit order' }),
    'Place a limit order',
    'off',
  ],
  [
    '1,50,000',
    'more than it takes, where the other has no words',
    withOthers({ most: '5,00,000' }),
    'You cannot buy more than ₹1,00,000',
    'off',
  ],

  ['49,900.19', 'what the fees leave', withFees(49_999.99), '', 'leads on'],
  [
    '49,950',
    'what fits without its fees',
    withFees(50_049.9),
    'You don’t have enough balance to pay fees. Please reduce order value to ₹49900.19',
    'Recharge, 50',
  ],
  ['60,000', 'more than there is', withFees(60_120), "You don't have enough balance", 'Recharge, 10120'],
  [
    '950',
    'fees that only the backend knows',
    { ...purchase, balance: 1000, affordable: 900.5 },
    'You don’t have enough balance to pay fees. Please reduce order value to ₹900.5',
    'Recharge Wallet, 50',
  ],

  ['600', 'a multiple', fund, '', 'leads on'],
  ['450', 'too little, in words of its own', fund, 'Min amount to proceed: ₹500', 'off'],
  ['550', 'no multiple, in words of its own', fund, 'Amount should be multiple of 100', 'off'],
  ['550', 'no multiple', { ...fund, words: {} }, 'You can only invest multiples of 100', 'off'],
  ['550', 'a step that nobody knows', { ...fund, step: '' }, '', 'leads on'],
  ['0.3', 'a multiple of a fraction', { step: 0.1 }, '', 'leads on'],
  ['2.3', 'no multiple of a fraction', { step: 0.5 }, 'You can only enter multiples of 0.5', 'off'],

  ['100.1', 'a few cents short', dollars, 'You do not have enough balance.', 'Recharge Wallet, 0.1'],
  ['191.04600001', 'shares at a price', dollars, 'You do not have enough balance.', 'Recharge Wallet, 91.05'],
])('%j, %s', (amount, _, rules, error, button) => {
  const { title, leadsTo, missing, ...verdict } = checkAmount(amount, rules);
  const state = leadsTo === 'deposit' ? missing : leadsTo ? 'leads on' : 'off';
  expect([verdict.error, [title, state].filter(Boolean).join(', ')]).toEqual([error, button]);
});
