import { expect, test, vi } from 'vitest';
import { StillWaiting } from '@/core/async';
import { Refused, Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { sendDetails } from './sendDetails';

vi.mock('@/data/graphql/send', () => ({ send: vi.fn() }));
vi.mock('./investor', () => ({ loadInvestor: vi.fn() }));

const endOf = (work: Promise<unknown>) =>
  work.then(
    () => 'kept',
    (error: unknown) => (error instanceof Refused ? error.message : error),
  );

test.each([
  ['bank_data', {}, 'kept'],
  ['bank_data', { status: 'success', error: [] }, 'kept'],
  ['bank_data', { message: 'Not your account', code: 'PENNY_DROP' }, 'Not your account'],
  ['bank_data', { success: true, message: 'Not your account' }, 'Not your account'],
  ['additional_data', { success: true, message: 'Details saved' }, 'kept'],
  ['nominee_data', { message: 'Details saved' }, 'kept'],
  ['additional_data', { message: 'Sorry', errorMessage: 'Too young' }, 'Too young'],
  ['bank_data', { error: ['Too young'] }, 'Too young'],
  ['nominee_data', { error: [{ code: 7, message: 'Too young' }] }, 'Too young'],
  ['additional_data', { status: 'fail' }, ''],
] as const)('%s, %j: %s', async (step, answer, end) => {
  vi.mocked(send).mockResolvedValueOnce(answer as never);
  expect(await endOf(sendDetails(step, {}))).toBe(end);
});

test('a late refusal still counts as a refusal', async () => {
  const late = Promise.resolve({ message: 'Not your account' });
  vi.mocked(send).mockRejectedValueOnce(new Unconfirmed(new StillWaiting(late)));
  const error = await endOf(sendDetails('bank_data', {}));
  expect(error).toBeInstanceOf(Unconfirmed);
  expect(await endOf((error as Unconfirmed).late!)).toBe('Not your account');
});
