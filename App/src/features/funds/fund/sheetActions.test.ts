/*
 * Runs the actions behind the sheets of the fund pages by name, and checks where each one leaves
 * the user. `handleMFToggleBottomSheet` gets most of the cases: the fields of its parameters
 * decide whether it sets an entry, opens a sheet, sends accepted terms or moves to another page.
 * Every test starts signed in, with PORTFOLIO in front of HOME.
 */
import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { entries } from '@/data/store/entries';
import { openBottomSheet } from '@/data/store/sheets';
import { clearStore, store } from '@/data/store/store';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';

installRegistries();
beforeEach(async () => {
  await sandbox.reset();
  clearStore();
  await signInForTest();
  openScreens('HOME', 'PORTFOLIO');
});

const run = (name: string, record: Parameters<typeof runAction>[1]) => act(() => runAction(name, record));
const toggle = (params: object) => run('handleMFToggleBottomSheet', { params });
const sheet = () => store.getState().bottomSheet;

const units = { name: 'openPortfolioBottomSheet', pageName: 'wallet', value: true };
const free = { ...units, total_units: 10, redeemable_units: 10, redemption_allowed: true };

// Only when 10 of 10 units are redeemable does the press go straight to WALLET. Equal numbers are
// not enough: 0 of 0 still opens the sheet.
test.each([
  ['all units are free', free, ['HOME', 'PORTFOLIO', 'WALLET']],
  ['some are locked', { ...free, redeemable_units: 4 }, true],
  ['none are free', { ...free, total_units: 0, redeemable_units: 0 }, true],
  ['the fund takes none back', { ...free, redemption_allowed: false }, true],
])('a withdrawal begins at once only if all units can be sold: %s', async (_, change, end) => {
  await toggle(change);
  // The entry stays unset when the withdrawal goes ahead, so the open screens are compared
  // instead; otherwise its `true` is.
  expect(entries().openPortfolioBottomSheet ?? openNames()).toEqual(end);
});

// A way back closes the question, by one screen if no count is given. Going forward, or nowhere,
// leaves its entry at `true`.
test.each([
  ['back by a number of screens', { page: 'goBack' }, 2, ['HOME'], false],
  ['back by one', { page: 'goBack' }, undefined, ['HOME', 'PORTFOLIO'], false],
  ['to another page', { page: 'orders' }, undefined, ['HOME', 'PORTFOLIO', 'WALLET', 'ORDERS'], true],
  ['nowhere', undefined, undefined, ['HOME', 'PORTFOLIO', 'WALLET'], true],
])('a question may lead %s', async (_, navigationParams, count, names, isOpen) => {
  openScreens('HOME', 'PORTFOLIO', 'WALLET');
  await toggle({ name: 'confirmAutopayBottomSheet', value: true, navigationParams, count });
  expect([openNames(), entries().confirmAutopayBottomSheet]).toEqual([names, isOpen]);
});

test('one press can open the sheet of a fund and close another one; only the order pad logs by itself', async () => {
  // The mock keeps the event from being sent and counts the calls.
  const event = vi.spyOn(productAnalytics, 'event').mockReturnValue();
  const eventDetails = { screen_name: 'Fund', event_name: 'Clicked' };
  await toggle({
    currentBottomSheet: 'mutualFundBottomSheet',
    queryParams: { a: 1 },
    name: 'mfComplaintsBottomSheet',
    value: false,
    eventDetails,
  });
  // The sheet and the named entry are handled independently, and `value` reaches both the payload
  // and the entry.
  expect(sheet()).toMatchObject({
    currentBottomSheet: 'mutualFundBottomSheet',
    queryParams: { a: 1 },
    payloadData: { value: false },
  });
  expect(entries().mfComplaintsBottomSheet).toBe(false);
  await toggle({ eventDetails: { ...eventDetails, screen_name: 'Trade Button' } });
  // The first toggle carried event details too, so a single call shows that only "Trade Button"
  // was logged.
  expect(event).toHaveBeenCalledOnce();
});

const terms = (tosData?: readonly object[]) => ({
  name: 'mutualFundGoToWrapper',
  page: 'wallet',
  params: { tosData, tab: 2 },
});

test('accepted terms are kept with their time and place before the user is led on', async () => {
  await toggle(terms([{ version: 4, device_info: { model: 'X' } }, { version: 5 }]));
  const [sent] = await sandbox.arrived('saveMFTosData');
  // Terms with `device_info` gain an address and a time; those without it are sent unchanged.
  expect(sent?.args.params).toEqual([
    {
      version: 4,
      device_info: { model: 'X', ip: expect.any(String) },
      additional_data: { timestamp: expect.any(Number) },
    },
    { version: 5 },
  ]);
  expect([openNames()?.at(-1), topParams()]).toEqual(['WALLET', expect.objectContaining({ tab: 2 })]);
});

// An empty answer stops the user just as an error does.
test.each(['fail', 'empty'])('no page opens if the terms were not saved (%s)', async (kind) => {
  await sandbox.fault({ operation: 'saveMFTosData', kind });
  await toggle(terms());
  expect(openNames()).toEqual(['HOME', 'PORTFOLIO']);
});

// An empty record closes the sheet and goes nowhere. In `digioParams` the page sits among the
// parameters, and the rest goes on to that page.
test.each([
  ['handleMFKycStatusBottomSheetNavigation', { page: 'wallet', params: { a: 1 } }, 'WALLET'],
  ['handleMFKycStatusBottomSheetNavigation', {}, 'PORTFOLIO'],
  ['handleMFTos', { params: { digioParams: { page: 'wallet', a: 1 } } }, 'WALLET'],
  ['closeBottomSheetAndNavigate', { page: 'WALLET', params: { a: 1 } }, 'WALLET'],
])('%s closes the sheet and leads from %o to %s', async (name, record, end) => {
  openBottomSheet('mutualFundBottomSheet');
  await run(name, record);
  expect([sheet().currentBottomSheet, openNames()?.at(-1)]).toEqual(['', end]);
  if (end === 'WALLET') expect(topParams()).toMatchObject({ a: 1 });
});

test('the step of an identity check takes the place of the page before', async () => {
  await run('handleMFTosReplacePage', { params: { digioParams: { page: 'wallet' } } });
  // PORTFOLIO is gone, so going back from WALLET leads to HOME.
  expect(openNames()).toEqual(['HOME', 'WALLET']);
});
