import { expect, test } from 'vitest';
import { initials } from './InviteContactCard';

test.each([
  ['Asha Krishnamurthy Rao', 'AK'],
  ['ravi', 'r'],
  ['Asha  Rao', 'A'],
  ['🙂 Rao', '🙂R'],
  ['', ''],
])('the initials of "%s" are "%s"', (name, letters) => {
  expect(initials(name)).toBe(letters);
});
