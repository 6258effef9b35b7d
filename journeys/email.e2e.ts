import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BEGINNER, NOT_READY, OTP, RETURNING } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { keep, setOut } from './support';

async function begin({ phone } = NOT_READY) {
  const journey = await setOut();
  const account = journey.server.world.accounts.ofPhone(phone)!;
  return {
    ...journey,
    account,
    identity: identityOf(account),
  };
}

test('a confirmed email address leads on to the next missing step, and back leads home', async () => {
  const { page, account, identity, isQuiet, signIn, sees, isAt, press, glimpses, fill } = await begin();
  Object.assign(identity, { flow: 'Express', basic: 'PASS', express: 'PASS', hasDeclared: true });
  await signIn('/', NOT_READY);
  await press('Verify your email address');
  await fill('Email ID', 'ravi@');
  await sees('Email is invalid');
  await keep(page, 'email-wrong');
  await fill('Email ID', RETURNING.email);
  await glimpses('This email address belongs to another account', () => press('Submit'));
  await fill('Email ID', ' Nair@example.com ');
  await keep(page, 'email');
  await glimpses('OTP sent successfully!', () => press('Submit'));
  await sees('N***@example.com');
  await keep(page, 'email-code');
  await page.keyboard.type('000000');
  await glimpses('Incorrect OTP. 2 tries left', () => press('Verify OTP'));
  assert.equal(identity.hasConfirmedEmail, false);

  // a reload forgets which address the code went to
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(NOT_READY.pin);
  await isAt('EMAIL');
  await fill('Email ID', 'nair@example.com');
  await press('Submit');
  await sees('Enter OTP');
  await page.keyboard.type(OTP);
  await press('Verify OTP');
  await sees('Your email verification has been completed successfully.');
  await keep(page, 'email-success');
  assert.deepEqual([account.email, identity.hasConfirmedEmail], ['nair@example.com', true]);
  await press('Done');
  await isAt('DIGIO_KYC_STATUS');
  await press('Add your bank account');
  await isAt('BANK_DETAILS');
  await page.goBack();
  await isAt('DIGIO_KYC_STATUS');
  await page.goBack();
  await isAt('HOME');
  isQuiet();
});

test('a step that a user makes from the home counts there at once, and the bank account waits for the identity', async () => {
  const { page, isQuiet, signIn, sees, isAt, press } = await begin();
  await signIn('/', NOT_READY);
  await press('Public office: to do');
  await page.getByText('No', { exact: true }).click();
  await press('Confirm');
  await isAt('HOME');
  await sees('Three steps left');
  await sees('Once your identity is verified');
  assert.equal(await page.getByRole('button', { name: /^Bank account/ }).count(), 0);
  isQuiet();
});

test('the form for personal details can also confirm the email address', async () => {
  const { page, identity, isQuiet, signIn, sees, press, fill } = await begin();
  await signIn('/DYNAMIC?pageName=BASIC_DETAILS_VERIFICATION_FORM', NOT_READY);
  await fill('Email address', RETURNING.email);
  await press('Send OTP');
  await sees('This email address belongs to another account');
  await keep(page, 'email-part');
  await fill('Email address', NOT_READY.email);
  await press('Send OTP');
  await sees(/Resend in \d+s$/);
  await keep(page, 'email-part-code');
  await fill('PAN', 'ABCPN1234K');
  await fill('Date of birth', '28/02/1999');
  await fill('OTP from our email', '000000');
  // a code that was typed counts, whichever button is pressed
  await press('Continue');
  await sees(/^Incorrect OTP/);
  await fill('OTP from our email', OTP);
  await press('Verify email');
  await sees('Your email address is verified');
  await keep(page, 'email-part-done');
  assert.equal(identity.hasConfirmedEmail, true);
  isQuiet();
});

test('a page shows how complete the accounts for funds and deposits are', async () => {
  const { page, identity, isQuiet, signIn, sees, press } = await begin(BEGINNER);
  identity.funds.details = 'PASS';
  await signIn('/PORTFOLIO?asset=MF', BEGINNER);
  await keep(page, 'accounts-card');
  await press(/^Continue with your mutual fund account/);
  await sees('40%');
  await keep(page, 'accounts-funds');
  await page.getByRole('tab', { name: 'Deposits' }).click();
  await sees('33%');
  await keep(page, 'accounts-deposits');
  await page.getByRole('tab', { name: 'Crypto' }).click();
  await sees('Public office');
  await keep(page, 'accounts-coins');
  isQuiet();
});
