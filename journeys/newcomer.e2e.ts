/*
 * Takes one new user from the first screen to holdings in five asset classes, driving a real page
 * while reading and changing the sandbox's world directly. signUp enters the phone number, OTP and
 * PIN, then returns the journey with helpers bound to that page and account. The test sets up
 * identity and money in the world, since no screen here asks for them, and then buys class by
 * class. The sections lean on one another: the fixed deposit expects answers given for the funds,
 * and the closing assertions read what the earlier purchases left behind.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP } from '../sandbox/world/accounts';
import { depositsOf, stateOf } from '../sandbox/world/fixedDeposits';
import { identityOf } from '../sandbox/world/identity';
import { heldIn } from '../sandbox/world/ledger';
import { receiveTransfer } from '../sandbox/world/payments';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

const PHONE = '8123456789';
const PIN = '2468';

/** Somebody who has just signed up, on the home. */
async function signUp() {
  // Keys go to whatever has the focus, so each screen is awaited by its text before anything is
  // typed. Without that, the digits of the PIN could land in the screen before it.
  const journey = await setOut();
  const { page, server, sees, press } = journey;
  await sees('Enter your Mobile Number');
  await page.keyboard.type(PHONE);
  await page.keyboard.press('Enter');
  await page.getByText('I Agree and Generate OTP').click();
  await sees('Enter OTP');
  await page.keyboard.type(OTP);
  await page.keyboard.press('Enter');
  await sees('Choose a 4 digit PIN');
  await page.keyboard.type(PIN);
  await sees('Confirm your PIN');
  await page.keyboard.type(PIN);
  await sees('Invest in minutes');
  // The account is looked up only after the last screen of the sign-up, because the phone number
  // is new and the non-null mark relies on its being registered by now.
  return {
    ...journey,
    account: server.world.accounts.ofPhone(PHONE)!,
    // Takes the last of the visible text boxes, so boxes that are hidden do not count. fill
    // replaces the whole text rather than adding to it.
    type: (text: string) => page.getByRole('textbox').locator('visible=true').last().fill(text),
    // Needs exactly one visible checkbox, as Playwright refuses to click when a locator matches
    // several.
    agree: () => page.getByRole('checkbox').locator('visible=true').click(),
    /** Presses a button on a page outside, such as that of a bank. */
    outside: (name: RegExp) => page.frameLocator('iframe').getByRole('button', { name }).click(),
    // Waits until the option has left the page, so that a second choice right after it does not
    // meet the list of the first. The answer is matched exactly, so a longer label that contains
    // it is not taken.
    choose: async (question: string, answer: string) => {
      await page.getByRole('group', { name: question }).getByRole('button').click();
      const option = page.getByRole('radio', { name: answer, exact: true });
      await option.click();
      await option.waitFor({ state: 'detached' });
    },
    confirm: async (title: string) => {
      await sees(title);
      await page.keyboard.type(OTP);
      await press('Verify OTP');
    },
    /** Opens the home anew, and from there the home of an asset class. */
    toClass: async (title: string) => {
      // This is a full load, so the page loses its state and asks for the PIN again, while the
      // world on the server keeps what was bought. The greeting holds the first name that the test
      // assigns, so toClass only works after that assignment.
      await page.goto(new URL('/', page.url()).href);
      await sees('Enter Your PIN');
      await page.keyboard.type(PIN);
      await sees('Hello, Nia');
      // The title goes into the pattern unescaped and is tied to the start of the button's name,
      // which may go on with other text. A title with characters such as brackets or a plus would
      // need escaping.
      await page
        .getByRole('button', { name: new RegExp(`^${title}`) })
        .locator('visible=true')
        .first()
        .click();
    },
  };
}

test('somebody who has just signed up can buy something of each asset class', async () => {
  const journey = await signUp();
  const {
    page,
    account,
    press,
    sees,
    isGone,
    dismiss,
    isAt,
    fill,
    type,
    agree,
    outside,
    choose,
    confirm,
    toClass,
    isQuiet,
  } = journey;
  await keep(page, 'newcomer');
  const identity = identityOf(account);
  // The existing objects are changed in place. This has to come before the first toClass, which
  // waits for the greeting with this name.
  Object.assign(account, { firstName: 'Nia', fullName: 'Nia Das' });
  Object.assign(identity, {
    flow: 'Express',
    basic: 'PASS',
    express: 'PASS',
    birthday: '28-02-1999',
    hasDeclared: true,
    hasConfirmedEmail: true,
    bank: {
      accountNumber: '50200087654321',
      ifscCode: 'ICIC0004321',
      accountType: 'SAVINGS',
      bankName: 'ICICI Bank',
      check: 'PASS',
    },
  });
  receiveTransfer(account, { currency: 'inr', amount: 20_000 });

  await toClass('Crypto');
  await page.getByText('BTC', { exact: true }).locator('visible=true').first().click();
  await press('Buy');
  await page.getByText('Karnataka').click();
  await press('Submit');
  // The question about the state must be gone before the amount is typed, because type looks for a
  // visible text box on whatever is on top.
  await isGone('Select your State');
  await type('500');
  await press('Check your order');
  await press('Buy for ₹500.00');
  await sees('You bought Bitcoin');
  assert.ok(balanceOf(account, 'btc') > 0);

  // the page of US stocks follows the account that the user opens
  await toClass('US stocks');
  await press('Get started');
  await press('Get Started');
  await fill('Address', '7, Marina Road');
  await fill('PIN Code', '600001');
  await sees('Chennai, Tamil Nadu');
  await press('Continue');
  await press('Submit');
  await press('Ok');
  await sees('We are checking your account');
  // No screen ends this check, so the test passes it in the world. The page learns of it when the
  // status is asked for again, and only then is the deposit in dollars expected.
  identity.usStocks = 'PASS';
  await press('See status');
  await sees('Deposit USD');
  // The rupees received earlier are a separate transfer, so the order for $50 gets its own 100
  // dollars.
  receiveTransfer(account, { currency: 'usd', amount: 100 });
  await page.getByText('Apple', { exact: true }).locator('visible=true').first().click();
  await press('Buy');
  await type('50');
  await press('Check your order');
  await press('Buy for $50.00');
  await sees('You bought Apple');

  await toClass('Indian stocks');
  await dismiss("You'll Love Hearing From Us");
  await page.getByText('RELIANCE', { exact: true }).click();
  await press('Buy Reliance');
  await type('1');
  // The order is interrupted here by the opening of an account. After Done the flow goes straight
  // on to checking the order, so the single share typed above must have survived the three steps
  // outside.
  await press('Open a demat account to trade');
  await press('Share your Aadhaar');
  await outside(/^Share my Aadhaar/);
  await press('Take a selfie');
  await outside(/^Take the photo/);
  await press('Sign with Aadhaar');
  await outside(/^Sign/);
  await press('Done');
  await press('Check your order');
  // The label names an approximate price, so only its beginning is matched.
  await press(/^Buy for about/);
  await sees('You bought Reliance');

  await toClass('Mutual funds');
  await press('Open an account');
  await press('Continue');
  await press('Single');
  await fill('Mother’s name', 'Lata Das');
  await choose('Occupation', 'Student');
  await choose('Source of income', 'Savings');
  await press('₹1–5 lakh');
  await press('Continue');
  await press('Add a nominee');
  // a look at the form obliges to nothing, even when the user comes back to it
  await sees('Nominee’s name');
  await page.goBack();
  await press('Continue');
  await press('Continue');
  await keep(page, 'nominee-or-not');
  await press('Not now');
  // Going on without a nominee takes an OTP of its own; the investment further down asks for
  // another.
  await confirm('Continue without a nominee');
  await isAt('MF_BANK_DETAIL');
  await press('Continue');
  await outside(/^Sign$/);
  await press('Explore funds');
  await page.getByText('Banyan Flexi Cap Fund').locator('visible=true').first().click();
  await press('Invest once');
  await fill('How much?', '500');
  await agree();
  await press('Proceed');
  await press('Continue without');
  await confirm('Invest ₹500');
  await press(/^Net banking/);
  await outside(/^Pay/);
  await sees('You have invested');

  // what the funds know already need not be told again, and nothing else is declared
  await toClass('Fixed deposits');
  await press('Open a fixed deposit with Sahyadri Small Finance Bank');
  await agree();
  await press('Continue');
  await sees('A few questions');
  await sees('Student');
  assert.equal(await page.getByLabel("Mother's Name").inputValue(), 'Lata Das');
  // Gender is the answer still missing: the mother's name and the occupation came from the funds.
  // The button is therefore disabled now and must work once Gender is chosen.
  assert.ok(await page.getByRole('button', { name: 'Continue' }).locator('visible=true').isDisabled());
  await choose('Gender', 'Female');
  await press('Continue');
  await press('Use this account');
  await press('Submit');
  await press('Not now');
  await press('Continue');
  await press('Pay ₹5,000');
  await outside(/^Pay/);
  await sees('Your deposit is booked');

  assert.equal(stateOf(depositsOf(account)[0]!), 'ACTIVE');
  // Only the symbols are compared, not the quantities. An extra holding in one of these classes
  // fails the test just as a missing one does.
  const held = (['USST', 'INDIAN_STOCKS', 'MUTUAL_FUNDS'] as const).map((each) =>
    Object.keys(heldIn(account, each)),
  );
  assert.deepEqual(held, [['AAPL'], ['RELIANCE'], ['FLEXI']]);
  await toClass('All holdings');
  await sees('Sahyadri Small Finance Bank');
  isQuiet();
});
