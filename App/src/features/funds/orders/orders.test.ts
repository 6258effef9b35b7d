import dayjs from 'dayjs';
import { beforeEach, expect, test } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { clearStore } from '@/data/store/store';
import { purchaseConsents } from './consents';
import { instalmentsOn } from './instalments';
import { firstType } from './orderType';
import type { BuyProps } from './props';

beforeEach(clearStore);

/** Six days on which a first instalment is paid at once. */
const from = (begin: string) =>
  Array.from({ length: 6 }, (_, i) => dayjs(begin).add(i, 'day').format('YYYY-MM-DD'));
test.each([
  [22, '2024-05-20', '2024-05-20', true, '20/5/2024 - Today', '22/6/2024'],
  [22, '2024-05-20', '2024-06-20', true, '20/5/2024', '22/6/2024'],
  [5, '2024-05-20', '2024-05-20', false, '5/6/2024', '5/7/2024'],
  [28, '2024-05-20', '2024-05-20', false, '28/5/2024', '28/6/2024'],
  // not every month has that day
  [31, '2024-01-28', '2024-01-28', true, '28/1/2024 - Today', '29/2/2024'],
  [30, '2023-02-20', '2023-02-20', false, '28/2/2023', '30/3/2023'],
  [31, '2024-04-27', '2024-04-27', true, '27/4/2024 - Today', '31/5/2024'],
  [31, '2023-12-10', '2023-12-10', false, '31/12/2023', '31/1/2024'],
  [5, '2024-01-26', '2024-01-26', false, '5/2/2024', '5/3/2024'],
])('a plan for day %i, offered from %s and made on %s', (day, begin, today, isPaidNow, first, next) => {
  expect(instalmentsOn(day, from(begin), dayjs(today))).toEqual({ isPaidNow, first, next });
});

const types = (once: boolean, monthly: boolean) => [
  { key: 'LUMPSUM', label: 'Once', isEnabled: once },
  { key: 'SIP', label: 'Every month', isEnabled: monthly },
];
test.each([
  ['SIP', true, true, 'SIP'],
  ['SIP', true, false, 'LUMPSUM'],
  ['LUMPSUM', false, true, 'SIP'],
  ['SIP', false, false, 'SIP'],
])('where %s is preferred, once is on offer: %s, and monthly: %s, the form begins with %s', (...given) => {
  const [preferred, once, monthly, first] = given;
  expect(firstType(types(once, monthly), preferred)).toBe(first);
});

const risk = { consent_entity_id: 20, additional_data: [] };
const documents = { consent_entity_id: 21, additional_data: [] };
const agreed = (form: Partial<BuyProps>, type = 'LUMPSUM', isAware = true, hasNominees = false) => {
  const fund = {
    orderDetails: { symbol: 'INF1' },
    inputDetails: { multipleInputValue: 100 },
    amc_name: 'Oak',
  };
  const whole = { ...fund, riskAppetiteConsent: risk, sidKimConsent: documents, ...form };
  return purchaseConsents({ form: whole, type, amount: 500, day: 5, isAware }, hasNominees);
};
const ids = (...given: Parameters<typeof agreed>) =>
  agreed(...given).map(({ consent_entity_id }) => consent_entity_id);

test('a buyer agrees to what the order needs, and to nothing else', () => {
  expect(ids({})).toEqual([6, 4, 7, 21]);
  expect(ids({}, 'SIP')).toEqual([6, 12, 7, 21]);
  expect(ids({ isSchemeExists: true })).toEqual([4, 21]);
  expect(ids({ isSchemeExists: true, riskAppetite: true }, 'LUMPSUM', false)).toEqual([4, 20]);
  expect(ids({}, 'LUMPSUM', true, true)).toEqual([4, 7, 21]);
});

test('the consent for a new folio lists each nominee, or has one empty entry if there are none', () => {
  const form = { bottomSheetNomineeStatus: { isNomineeAdded: true } };
  const common = { consent_text: 'Nominee (Fresh Folio)', result: 'true', is_updated: true, amc_name: 'Oak' };
  expect(agreed(form)[0]?.additional_data).toEqual([common]);
  setEntries({
    nomineeList: [
      { id: '0', name: 'Ravi' },
      { id: '1', name: 'Uma' },
    ],
  });
  expect(agreed(form)[0]?.additional_data).toEqual([
    { ...common, name: 'Ravi' },
    { ...common, name: 'Uma' },
  ]);
});
