/*
 * Draws the provider with the app's store and a sandbox in place of the server, then opens sheets
 * by store actions and by the component state. The tests cover which source wins, how often a
 * layout is asked for, how a failed one is recovered, and which page `bankPage` chooses.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { beforeEach, expect, test } from 'vitest';
import { handleSignout } from '@/data/store/authReducer';
import {
  setCompleteBankDetailsBottomSheet,
  setCompleteKycBottomSheet,
  toggleMutualFundBottomSheet,
  toggleTosBottomSheet,
} from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';
import { installRegistries } from '@/shell/registries';
import { sandbox } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { BottomSheetProvider } from './BottomSheetProvider';
import { bankPage } from './handlers';

const frame = { x: 0, y: 0, width: 390, height: 844 };
/**
 * Without these first measures `SafeAreaProvider` would draw nothing until it had measured the
 * screen, and the sheets would not appear.
 */
const insets = { top: 0, left: 0, right: 0, bottom: 0 };

// The registries are filled before the drawing because the provider looks up its sheets there. The
// sign-out also comes first, so the provider starts from the state that it leaves.
beforeEach(async () => {
  await sandbox.reset();
  installRegistries();
  store.dispatch(handleSignout());
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <Connected>
        <BottomSheetProvider />
      </Connected>
    </SafeAreaProvider>,
  );
});

const KYC = 'Forgetting Something?';
const BANK = 'Account Details Needed';
const isGone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

test('a layout and the store name the same sheet, and its button closes it for both', async () => {
  store.dispatch(setCompleteBankDetailsBottomSheet());
  await screen.findByText(BANK);
  // The component state goes before the store, so this sheet takes the place of the bank sheet
  // although the store still names that one.
  modifyMultipleLocalState({ currentBottomSheet: 'completeKyc' });
  await screen.findByText(KYC);
  fireEvent.click(screen.getByText('Close'));
  await isGone(KYC);
  expect(screen.queryByText(BANK)).toBeNull();

  store.dispatch(setCompleteKycBottomSheet());
  await screen.findByText(KYC);
});

test('the server builds a fund sheet anew for every opening, and hears of none that closes', async () => {
  // Just `fund` differs between the openings. It is not among the parameters sent, as the check
  // below shows, yet the second opening has to ask the server again.
  const open = (fund: string) =>
    store.dispatch(
      toggleMutualFundBottomSheet({
        currentBottomSheet: 'mutualFundBottomSheet',
        queryParams: { a: 1 },
        fund,
      }),
    );
  open('one');
  await screen.findByText('What is a SIP?');
  open('two');
  await waitFor(async () => expect(await sandbox.arrived('getMutualFundBottomSheetLayout')).toHaveLength(2));
  // An action without a sheet name closes the sheet. It must not cause a third request, which is
  // why `more` holds exactly one.
  store.dispatch(toggleMutualFundBottomSheet({}));
  await isGone('What is a SIP?');
  const [asked, ...more] = await sandbox.arrived('getMutualFundBottomSheetLayout');
  // The caller gives two of these. The third is added by `complete` in `MutualFundBottomsheet`,
  // which reads it from the component state.
  expect(asked?.args.params).toEqual({
    currentBottomSheet: 'mutualFundBottomSheet',
    queryParams: { a: 1 },
    disableMFRiskProfile: false,
  });
  expect(more).toHaveLength(1);
});

test('terms that do not arrive can be asked for again or left', async () => {
  // Just the first request fails, so the press on `Try again` gets a real answer.
  await sandbox.fault({ operation: 'getTosBottomSheetLayout', kind: 'fail', times: 1 });
  store.dispatch(toggleTosBottomSheet({ currentBottomSheet: 'tosBottomSheet', consent: ['lumeth'] }));
  fireEvent.click(await screen.findByText('Try again'));
  await screen.findByText('Our terms have changed');
  // Index 1 is the second request, which must ask for the same terms as the one that failed.
  expect((await sandbox.arrived('getTosBottomSheetLayout'))[1]?.args.params).toEqual(['lumeth']);
});

/**
 * With the flow set, `bankPage` goes past `REVERSE_PENNY_DROP`. The flag for the second version
 * then decides: without it the page is `BANK_DETAILS`, with it `DYNAMIC` with the additional
 * details.
 */
const flow = { reverse_penny_drop_enabled: true, reverse_penny_drop_flow: 'A' };
test.each([
  ['a test deposit', { userInfo: { reverse_penny_drop_enabled: true } }, 'REVERSE_PENNY_DROP'],
  ['a test deposit by the older page', { userInfo: flow }, undefined],
  [
    'a test deposit by the newer page',
    { userInfo: flow, is_bank_verification_v2_enabled: true },
    'IDENTITY_ADDITIONAL_DETAILS',
  ],
  ['an account that is known', { lmUserInfo: { bankDetails: { bank_account_number: '1' } } }, undefined],
  ['no account yet', {}, 'IDENTITY_ADDITIONAL_DETAILS'],
])('a bank account is added by %s', (_, entries, pageName) => {
  modifyMultipleLocalState(entries);
  const [page, params] = bankPage();
  // A row without a `pageName` expects `BANK_DETAILS` and empty parameters.
  expect(page).toBe(pageName ? 'DYNAMIC' : 'BANK_DETAILS');
  expect(params).toEqual(pageName ? expect.objectContaining({ pageName }) : {});
});
