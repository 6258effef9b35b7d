import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { goBack } from '@/core/navigation/navigation';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { field, fill, press } from '@/testing/user';
import { RedeemForm } from './RedeemForm';

vi.mock('@/features/shared/stepUp/initSecureAction', () => ({ initSecureAction: vi.fn() }));

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  openScreens('HOME', 'PORTFOLIO');
  vi.mocked(initSecureAction).mockClear();
});

const open = () =>
  render(
    <RedeemForm
      orderDetails={{ symbol: 'LIQUID' }}
      inputDetails={{
        inputTitle: 'How much?',
        inputRangeMin: 100,
        inputRangeMax: 5000.25,
        multipleInputValue: 1,
      }}
    />,
    { wrapper: Connected },
  );

/** Starts a withdrawal, and holds back the answer with its costs. */
async function begin() {
  const tellCosts = sandbox.hold('getExitLoadMF');
  open();
  await fill('How much?', '1000');
  await press('Withdraw');
  await waitFor(async () => expect(await sandbox.arrived('getExitLoadMF')).toHaveLength(1));
  return { amount: await field('How much?'), tellCosts };
}

test('the amount cannot be changed while a withdrawal begins', async () => {
  const { amount, tellCosts } = await begin();
  expect(amount.readOnly).toBe(true);
  tellCosts();
  await waitFor(() => expect(initSecureAction).toHaveBeenCalledOnce());
  await waitFor(() => expect(amount.readOnly).toBe(false));
});

test('a user who leaves before the costs are known is not asked for a code', async () => {
  const { amount, tellCosts } = await begin();
  act(goBack);
  tellCosts();
  await waitFor(() => expect(amount.readOnly).toBe(false));
  expect(initSecureAction).not.toHaveBeenCalled();
});

/** Takes the code for accepted. */
const accept = () =>
  vi.mocked(initSecureAction).mockImplementationOnce(async (_, __, { callbackAction }) => {
    await callbackAction?.();
  });

test.each([
  ['everything leaves no rest', undefined, { amount: 5000.25, redeem_all: true }],
  ['less after all keeps the rest', '1,000', { amount: 1000, redeem_all: false }],
])('a user who withdraws %s', async (_, typed, withdrawn) => {
  accept();
  open();
  fireEvent.click(screen.getByText('Redeem All'));
  if (typed) await fill('How much?', typed);
  await press('Withdraw');
  await waitFor(async () => expect(await sandbox.arrived('getLayout')).toHaveLength(1));
  const [sent] = await sandbox.arrived('getLayout');
  expect(sent?.args).toMatchObject({ params: { scheme: 'LIQUID', ...withdrawn } });
});

test('a user who leaves before the withdrawal is sent withdraws nothing', async () => {
  accept();
  const { amount, tellCosts } = await begin();
  const answer = sandbox.hold('submitMFUserConsent');
  tellCosts();
  await waitFor(async () => expect(await sandbox.arrived('submitMFUserConsent')).toHaveLength(1));
  act(goBack);
  answer();
  await waitFor(() => expect(amount.readOnly).toBe(false));
  expect(await sandbox.arrived('getLayout')).toEqual([]);
});
