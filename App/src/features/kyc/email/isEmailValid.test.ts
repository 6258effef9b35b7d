import { expect, test } from 'vitest';
import { isEmailValid } from './isEmailValid';

test.each([
  ['asha@example.com', true],
  ['ASHA+coins@mail.example.info', true],
  ['a@b.in', true],
  ['a..b@my-mail.in', true],
  ['', false],
  ['asha', false],
  ['asha@example', false],
  ['asha@example.', false],
  ['asha.@example.com', false],
  ['.asha@example.com', false],
  ['as ha@example.com', false],
  ['asha@verma@example.com', false],
])('"%s" can be an email address: %s', (text, isValid) => {
  expect(isEmailValid(text)).toBe(isValid);
});
