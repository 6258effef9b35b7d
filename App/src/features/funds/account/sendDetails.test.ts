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
  [{}, 'kept'],
  [{ status: 'success', error: [] }, 'kept'],
  [{ message: 'Not your account', code: 'PENNY_DROP' }, 'Not your account'],
  [{ errorMessage: 'Too young' }, 'Too young'],
  [{ error: ['Too young'] }, 'Too young'],
  [{ error: [{ code: 7, message: 'Too young' }] }, 'Too young'],
  [{ status: 'fail' }, ''],
])('%j: %s', async (answer, end) => {
  vi.mocked(send).mockResolvedValueOnce(answer as never);
  expect(await endOf(sendDetails('bank_data', {}))).toBe(end);
});

test('a late refusal still counts as a refusal', async () => {
  const late = Promise.resolve({ message: 'Not your account' });
  vi.mocked(send).mockRejectedValueOnce(new Unconfirmed(new StillWaiting(late)));
  const error = await endOf(sendDetails('bank_data', {}));
  expect(error).toBeInstanceOf(Unconfirmed);
  expect(await endOf((error as Unconfirmed).late!)).toBe('Not your account');
});
