import { CombinedGraphQLErrors } from '@apollo/client';
import { expect, test } from 'vitest';
import { outcomeOf, Refused, Unconfirmed } from './graphql/outcomes';
import { verdictOf, wordsIn } from './verdict';

test.each([
  [{ statusCode: 400, data: { msg: 'This account is closed' } }, false, 'This account is closed'],
  [{ statusCode: '422', message: 'Too much' }, false, 'Too much'],
  [{ statusCode: 409, success: true }, true, ''],
  [{ status: 'failed', msg: 'Still locked' }, false, 'Still locked'],
  [{ statusCode: 500, msg: 'Try later' }, undefined, 'Try later'],
  [{ statusCode: 200, data: null }, true, ''],
  [{ statusCode: '200', data: null }, true, ''],
])('%j is done: %s', (answer, isDone, words) => {
  expect([verdictOf(answer), wordsIn(answer)]).toEqual([isDone, words]);
});

const technical = 'Variable "$amount" got invalid value "x"; Float cannot represent non numeric value: "x"';
test.each([
  ['Please enter a whole number', 'BAD_USER_INPUT', Refused, 'Please enter a whole number'],
  [technical, 'BAD_USER_INPUT', Refused, ''],
  ['Something broke', 'INTERNAL_SERVER_ERROR', Unconfirmed, expect.any(String)],
])('"%s" with the code %s', (message, code, kind, told) => {
  const outcome = outcomeOf(new CombinedGraphQLErrors({ errors: [{ message, extensions: { code } }] }), true);
  expect(outcome).toBeInstanceOf(kind);
  expect(outcome.message).toEqual(told);
});
