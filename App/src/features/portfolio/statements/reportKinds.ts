import dayjs from 'dayjs';
import { own } from '@/core/records';

const kinds = {
  accountStatementHolding: {
    title: 'Account Statement & Holding',
    label: 'Month & Year',
    format: 'MY',
    identifier: 'Account_Statement_And_Holdings_Statement',
    unit: 'month',
  },
  dividendTaxStatement: {
    title: 'Dividend Tax Statement 1042-S',
    label: 'Year',
    format: 'Y',
    identifier: 'Dividend_Tax_Statement',
    unit: 'year',
  },
  tradeConfirmationStatement: {
    title: 'Trade Confirmation Statement',
    label: 'Date',
    format: 'DMY',
    identifier: 'Trade_Confirmation_Statement',
    unit: undefined,
  },
} as const;

const formats = {
  DMY: { wheels: 'dmy', words: 'DD/MM/YYYY' },
  MY: { wheels: 'my', words: 'MM/YYYY' },
  Y: { wheels: 'y', words: 'YYYY' },
} as const;

/**
 * The title of a kind of report, and how its period is chosen. A month or a year can only be chosen once it is over.
 */
export function reportKind(type = '', now = dayjs()) {
  const kind = own(kinds, type) ?? kinds.accountStatementHolding;
  const latest = kind.unit ? now.subtract(1, kind.unit) : now;
  return { ...kind, ...formats[kind.format], latest: latest.format('YYYY-MM-DD') };
}
