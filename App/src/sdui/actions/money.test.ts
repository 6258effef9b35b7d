/*
 * Checks the actions around money against the component state they leave behind: submitting a
 * mutation, picking shares for a watchlist, typing a code, and finding price levels and the day's
 * range. Most tests seed the state with modifyLocalState, run the action as a layout would and
 * read componentState. The mutation test instead looks at what arrived in the sandbox and what the
 * callback was told.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getCoinPerformanceData, getSupportResistanceValues } from '@/features/market/priceLevels';
import { handleWatchListClick } from '@/features/shared/assets/watchlistPicker';
import { numPadChange } from '@/sdui/fields/codeKeypad';
import { componentState, modifyLocalState } from '@/sdui/kit/componentState';
import { sandbox } from '@/testing/sandbox';
import { handleGlobalMutationCall } from './mutation';

beforeEach(() => sandbox.reset());

test('what is submitted twice arrives once, and its caller hears of a failure', async () => {
  const call = { Mutation: 'saveRiskProfile', variables: { params: { profile: 'Bold' } } };
  const cb = vi.fn();
  // Both calls start before either is answered and have the same name and variables, so they count
  // as one submission. The shared callback is therefore called once, not twice.
  await Promise.all([handleGlobalMutationCall({ ...call, cb }), handleGlobalMutationCall({ ...call, cb })]);
  expect(cb.mock.calls).toEqual([
    [{ success: true, result: { data: { saveRiskProfile: { label: 'Saved: Bold' } } } }],
  ]);
  expect(await sandbox.arrived('saveRiskProfile')).toHaveLength(1);

  await sandbox.fault({ operation: 'saveRiskProfile', kind: 'fail' });
  await handleGlobalMutationCall({ ...call, cb });
  // Every plain object inherits 'constructor', so a lookup that is not limited to own keys would
  // find a function here instead of reporting a failure.
  await handleGlobalMutationCall({ Mutation: 'constructor', cb });
  expect(cb.mock.calls.slice(1)).toMatchObject([[{ success: false }], [{ success: false }]]);
});

test('one share at a time is chosen for a watchlist, several are taken off it', () => {
  const press = (id: string, actionType: string) =>
    handleWatchListClick({
      params: {
        id,
        actionType,
        stateIdentifier: 'shown',
        storeSymbolIdentifier: 'assets',
        buttonStateIdentifier: 'isOff',
        stateToPayloadIdentifier: 'sent',
        symObj: { streamSym: `${id}_NSE` },
      },
    });
  const chosen = (key: string) =>
    Object.entries(componentState()[key] as Record<string, { isSelected?: boolean }>)
      .filter(([, { isSelected }]) => isSelected)
      .map(([id]) => id);

  modifyLocalState({});
  press('TCS', 'ADD');
  press('INFY', 'ADD');
  // Adding works as a single choice: INFY displaces TCS in both lists, and only INFY is left to
  // send.
  expect([chosen('assets'), chosen('shown')]).toEqual([['INFY'], ['INFY']]);
  expect(componentState()).toMatchObject({ isOff: false, sent: { INFY_NSE: true } });
  // A second press on the chosen share takes the choice back, which leaves nothing to send and
  // turns the button off.
  press('INFY', 'ADD');
  expect(componentState()).toMatchObject({ isOff: true, sent: {} });

  // Removing gathers shares instead: both are sent, and pressing TCS again withdraws it alone
  // while INFY stays.
  modifyLocalState({ assets: { TCS: { isSelected: true }, INFY: { isSelected: true } } });
  press('TCS', 'REMOVE');
  press('INFY', 'REMOVE');
  expect(componentState()).toMatchObject({ isOff: false, sent: { TCS_NSE: true, INFY_NSE: true } });
  press('TCS', 'REMOVE');
  expect(componentState().sent).toEqual({ INFY_NSE: true });
});

// A code is full at six digits. The value 'before' shows that the button's entry was not written
// at all, as for a seventh digit or a code that does not exist yet; 'cl' drops the last digit and
// turns the button off.
test.each([
  ['12345', '6', '123456', false],
  ['123456', '7', '123456', 'before'],
  ['123456', 'cl', '12345', true],
  [undefined, '1', undefined, 'before'],
])('the code %s and the key %s', (code, key, next, isOff) => {
  modifyLocalState({ code, isOff: 'before' });
  numPadChange({ params: { stateIdentifier: 'code', buttonDisableState: 'isOff' } }, key);
  expect(componentState()).toEqual({ code: next, isOff });
});

// The result is the pair of neighbouring levels around the price. A price equal to a level takes
// it as support, so 200 gives 200 and 300. Below the lowest or at the highest level the nearest
// pair is used, so 50 gives 100 and 200.
test.each([
  [150, [100, 200]],
  ['₹350', [200, 300]],
  [50, [100, 200]],
  [200, [200, 300]],
  [300, [200, 300]],
  [undefined, ['N/A', 'N/A']],
])('the levels around %s', (price, [support, resistance]) => {
  modifyLocalState({ supportResistanceValues: [100, 200, 300] });
  getSupportResistanceValues(price);
  expect(componentState()).toMatchObject({ support, resistance });
});

test('the range of the day grows with the price, whatever its commas', () => {
  modifyLocalState({});
  const range = { coinPerformanceLowestPrice: '9,000', coinPerformanceHighestPrice: '10,000' };
  // Prices have to be compared as numbers: as text, '9,500' would sort after '10,000' and wrongly
  // become the new high. The next call lacks the range and so must write nothing either.
  getCoinPerformanceData({ ...range, currentCoinLtp: '9,500' });
  getCoinPerformanceData({ currentCoinLtp: 1 });
  expect(componentState()).toEqual({});
  getCoinPerformanceData({ ...range, currentCoinLtp: '10,001.5' });
  expect(componentState()).toEqual({ coinPerformanceHighestPrice: '10,001.5' });
});
