import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { node, text } from '@/core/nodes';
import { ask } from '@/data/graphql/ask';
import { mergeField, put } from '@/data/store/put';
import { clearStore } from '@/data/store/store';
import { onScreen } from '@/testing/screen';
import { useFundAccountCard } from './accountCard';
import { useFundAccountSteps } from './accountSteps';

vi.mock('@/data/graphql/ask', async (original) => ({ ...(await original<object>()), ask: vi.fn() }));

beforeEach(() => {
  clearStore();
  vi.mocked(ask).mockReset();
  mergeField('authReducer', 'authState', { isMutualFundsEnabled: true });
});

const template = { type: 'verificationCard', attributes: { title: '', icon: 'bank_white' } };
const list = node('cardContainer', { subComponentDetails: template }, text('Delivered'));
const card = { ...node('cardContainer', {}, text('--'), text('Unknown'), text('More')) };
const cardNode = { ...card, componentIdentifier: 'mf_kyc_percentage_card_main' };

const childrenOf = (shown: LayoutNode | null) =>
  shown?.subComponents?.map(({ type, attributes }) =>
    type === 'shimmer' ? type : (attributes?.children ?? attributes?.title ?? attributes?.text),
  );

test('the steps that are loaded tell the card above them how many are done', async () => {
  let answer = (_: unknown) => {};
  vi.mocked(ask).mockReturnValueOnce(
    new Promise((done) => {
      answer = done;
    }) as never,
  );
  const above = onScreen(useFundAccountSteps, cardNode);
  expect(childrenOf(above.shown())).toEqual(['--', 'Unknown', 'More']);
  const steps = onScreen(useFundAccountSteps, list);
  expect([childrenOf(above.shown()), childrenOf(steps.shown())]).toEqual([['shimmer'], ['Delivered']]);

  await act(async () =>
    answer({
      completedPercentage: 45,
      completedPercentageLabel: 'Nearly',
      steps: [{ title: 'PAN' }, null, { title: 'Bank' }],
    }),
  );
  expect(childrenOf(above.shown())).toEqual(['45%', 'Nearly']);
  expect(childrenOf(steps.shown())).toEqual(['PAN', 'Bank']);
  expect(steps.shown()?.subComponents?.[0]?.attributes?.icon).toBe('bank_white');

  // a step was completed elsewhere
  vi.mocked(ask).mockResolvedValueOnce({ completedPercentage: 100, steps: [] } as never);
  await act(async () => put('user', { MFKYCData: { mfStatusValues: 'changed' } }));
  expect(childrenOf(above.shown())).toEqual(['100%', '']);
  expect(childrenOf(steps.shown())).toEqual(['Delivered']);
});

test.each([
  ['without an answer', () => Promise.reject(new Error('no answer'))],
  ['when the answer is null', () => Promise.resolve(null as never)],
])('%s the card does not claim that no step is done', async (_, answer) => {
  vi.mocked(ask).mockImplementationOnce(answer);
  const above = onScreen(useFundAccountSteps, cardNode);
  const steps = onScreen(useFundAccountSteps, list);
  await act(async () => {});
  expect(childrenOf(above.shown())).toEqual(['--', 'Unknown', 'More']);
  expect(JSON.stringify(steps.shown())).toContain('Try again');
});

test('the card for an account takes what the backend says over what the layout says, down to the parameters', async () => {
  const onClick = { name: 'goToPage', page: 'WALLET', params: { from: 'card', tab: 1 } };
  const filled = {
    type: 'verificationCard',
    attributes: { title: 'Old', icon: 'bank_white', actions: { onClick } },
  };
  vi.mocked(ask).mockResolvedValue({
    title: 'New',
    actions: { onClick: { page: 'KYC', params: { tab: 2 } } },
  } as never);
  const account = onScreen(useFundAccountCard, node('cardContainer', { subComponentDetails: filled }));
  await act(async () => {});
  expect(account.shown()?.subComponents).toEqual([
    {
      type: 'verificationCard',
      attributes: {
        title: 'New',
        icon: 'bank_white',
        actions: { onClick: { name: 'goToPage', page: 'KYC', params: { from: 'card', tab: 2 } } },
      },
    },
  ]);
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: false }));
  expect(account.shown()).toBeNull();
});

test('the card for an account stays as it was delivered when the backend has nothing to add', async () => {
  vi.mocked(ask).mockResolvedValue(null as never);
  const delivered = node('cardContainer', { subComponentDetails: {} });
  const account = onScreen(useFundAccountCard, delivered);
  await act(async () => {});
  expect(account.shown()).toEqual(delivered);
});
