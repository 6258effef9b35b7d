/*
 * Sends consents through the sandbox backend and checks both the request that arrives and the
 * error that callers see. The sandbox is reset and a user signed in before each test, so faults
 * and recorded requests do not carry over. Every kind of failure must surface as `Refused`,
 * because callers may then simply try again.
 */
import { beforeEach, expect, test } from 'vitest';
import { Refused } from '@/data/graphql/outcomes';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { consent, sendConsents } from './consents';

const OPERATION = 'submitMFUserConsent';

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});

test('consents are saved with their time and place, and their ids come back', async () => {
  // The explicit undefined overrides the default `result: 'true'`, so the entry for INF2 is
  // expected without that field.
  const made = consent(10, 'SIP Cancellation', [{ isin: 'INF1' }, { isin: 'INF2', result: undefined }]);
  // A record made by the server passes through with its own fields; only device, time and zone are
  // added.
  const fromServer = { consent_entity_id: 21, additional_data: [{ consent_text: 'Risk' }] };
  expect(await sendConsents([made, fromServer])).toHaveLength(2);

  const [sent] = await sandbox.arrived(OPERATION);
  const when = { timestamp: expect.any(Number), timezone: Intl.DateTimeFormat().resolvedOptions().timeZone };
  const device_info = { ip: '127.0.0.1', device_id: expect.stringMatching(/./) };
  const cancelled = { consent_text: 'SIP Cancellation', ...when };
  expect(sent?.args.params).toEqual([
    {
      consent_entity_id: 10,
      device_info,
      additional_data: [
        { ...cancelled, isin: 'INF1', result: 'true' },
        { ...cancelled, isin: 'INF2' },
      ],
    },
    { consent_entity_id: 21, device_info, additional_data: [{ consent_text: 'Risk', ...when }] },
  ]);
});

const FAILED = 'Something went wrong, try again';
// Only a refusal that carries the backend's own message shows it; the other rows fall back to the
// general words.
test.each([
  ['no ids', undefined, FAILED],
  ['nothing', { kind: 'empty' }, FAILED],
  ['no answer', { kind: 'drop' }, FAILED],
  ['trouble', { kind: 'fail' }, FAILED],
  ['a refusal', { kind: 'fail', status: 400, message: 'Not for minors' }, 'Not for minors'],
])('consents count as refused after %s from the backend', async (_, fault, words) => {
  if (fault) await sandbox.fault({ operation: OPERATION, ...fault });
  // The catch turns the rejection into a value. Had the call succeeded, `failure` would be the
  // list of ids and the next check would fail.
  const failure = await sendConsents(fault ? [consent(10, 'SIP')] : []).catch((error) => error);
  expect(failure).toBeInstanceOf(Refused);
  expect(failure.message).toBe(words);
});
