import { test } from 'node:test';
import { LAPSED, NOT_READY, REFUSED } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

const PEOPLE = [
  [NOT_READY, 'Invest in minutes', 'Verify your identity'],
  [LAPSED, 'Two steps left', 'Verify your identity again'],
  [REFUSED, 'The account is not in your name', 'Correct your bank account'],
] as const;
for (const [user, state, invitation] of PEOPLE)
  test(`${user.firstName} sees what is missing before a trade, at home and at a coin`, async () => {
    const { page, isQuiet, sees, signIn } = await setOut();
    await signIn('/', user);
    await sees(state);
    await sees(invitation);
    await keep(page, `home-${user.firstName}`);
    await page.getByText('BTC', { exact: true }).first().click();
    await sees(`${invitation} to trade`);
    isQuiet();
  });
