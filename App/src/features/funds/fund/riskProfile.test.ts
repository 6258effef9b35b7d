/*
 * Follows a risk profile from the questionnaire's answers to the saved profile, and on to the
 * consent for a fund above it. Each step is an action run by name, and is checked in three places:
 * the store, the open screens and the requests that reached the sandbox. Judging has to come
 * before saving, because saving sends the answers that judging left in the store.
 */
import { act } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { clearStore, store } from '@/data/store/store';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { profileInWords } from './riskProfile';

installRegistries();
beforeEach(async () => {
  await sandbox.reset();
  clearStore();
  await signInForTest();
  // DYNAMIC is in front, so one step back leaves HOME and PORTFOLIO.
  openScreens('HOME', 'PORTFOLIO', 'DYNAMIC');
});

const run = (name: string, record: Parameters<typeof runAction>[1]) => act(() => runAction(name, record));
const answers = { risk_time: 'In a few years', risk_loss: 'Wait', risk_income: 'Quite safe' };
/**
 * `calculateOnly` has the answers judged without being saved; `save` leaves it out.
 */
const fetch = { query: 'saveRiskProfile', params: { calculateOnly: true } };
const ask = (formIdentifier = 'riskProfileForm') =>
  run('handleRiskProfileFormSubmit', { params: answers, formIdentifier, dataFetchDetails: fetch });
const save = () => run('riskProfileBottomSheetOnSave', { dataFetchDetails: { query: 'saveRiskProfile' } });

test.each([
  ['MODERATELY AGGRESSIVE CLIENT', 'Moderately Aggressive'],
  ['bold', 'Bold'],
])('the profile "%s" reads "%s"', (name, words) => expect(profileInWords(name)).toBe(words));

test('answers are judged, and saved only when the user says so', async () => {
  // Another form's name makes the action return before it sends anything.
  await ask('anotherForm');
  expect(await sandbox.arrived('saveRiskProfile')).toEqual([]);
  await ask();
  expect(entries()).toMatchObject({ riskProfileValue_main: 'Moderate', riskProfileSheet_main: true });
  // A judgement alone must not touch the user's own profile.
  expect(store.getState().user.riskProfileMutualFunds).toBe('');

  await save();
  expect(entries()).toMatchObject({ riskProfileSheet_main: false, disableMFRiskProfile: true });
  // The user record keeps the backend's wording, while the entries hold the words for reading.
  expect(store.getState().user.riskProfileMutualFunds).toBe('MODERATE CLIENT');
  expect(openNames()).toEqual(['HOME', 'PORTFOLIO']);
  const sent = await sandbox.arrived('saveRiskProfile');
  expect(sent.map(({ args }) => args.params)).toEqual([
    { params: answers, calculateOnly: true },
    { params: answers },
  ]);
  const consents = await sandbox.arrived('submitMFUserConsent');
  expect(consents[0]?.args.params).toMatchObject([
    { consent_entity_id: 8, additional_data: [{ riskProfile: 'Moderate Client' }] },
  ]);
});

// An answer without a profile counts as a failure, just like an error.
test.each([
  ['judged', ask, 'fail'],
  ['judged', ask, 'empty'],
  ['saved', save, 'empty'],
])('a profile that is not %s leads back by one screen', async (_, step, kind) => {
  await sandbox.fault({ operation: 'saveRiskProfile', kind });
  await step();
  expect(openNames()).toEqual(['HOME', 'PORTFOLIO']);
  // The entry is unset after a failed judgement but `false` after a failed save, so the test only
  // rules out `true`.
  expect(entries().riskProfileSheet_main).not.toBe(true);
  // The bar is set to 99 before the request and must not stay there when it fails.
  expect(entries().riskProfileSubmitButtonLoadingStatus).not.toBe(99);
});

// The next page opens only if the consent was accepted; otherwise the user stays on DYNAMIC.
test.each([
  ['kept', undefined, 'WALLET'],
  ['refused', { operation: 'submitMFUserConsent', kind: 'fail', status: 400 }, 'DYNAMIC'],
])('the way to a risky fund with a consent that is %s', async (_, fault, end) => {
  put('user', { riskProfileMutualFunds: 'MODERATE CLIENT' });
  if (fault) await sandbox.fault(fault);
  await run('proceedWithRiskProfileCheck', { page: 'WALLET', params: { schemeRiskStatus: 'High' } });
  expect(openNames()?.at(-1)).toBe(end);
  const [sent] = await sandbox.arrived('submitMFUserConsent');
  // `fund_isin` is empty because the press named no `assetCoinSymbol`.
  expect(sent?.args.params).toMatchObject([
    {
      consent_entity_id: 2,
      additional_data: [
        { current_risk_profile: 'MODERATE CLIENT', fund_risk_profile: 'High', fund_isin: '' },
      ],
    },
  ]);
});
