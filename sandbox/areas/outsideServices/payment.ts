import { own } from '@/core/records';
import { type Answer, type Area, type Content, Refusal, webPage } from '../../server/area';
import { money, type Payment } from '../../world/paymentList';
import { carryOut, end, findPayment, leaveToBank } from '../../world/payments';
import { look } from './look';

/** The address of the payment page, and the one that it leads to at the end, which then has a `status`. */
export const payAddresses = ({ id }: Payment, origin: string) => ({
  paymentURL: `${origin}/pay/${id}`,
  callbackURL: `${origin}/paid/${id}`,
});

const purposes: Readonly<Record<Payment['purpose'], string>> = {
  DEPOSIT: 'For your Orvanta wallet',
  WITHDRAWAL: 'From your Orvanta wallet',
  FUND: 'For your mutual fund',
  FIXED_DEPOSIT: 'For your fixed deposit',
  MANDATE: 'The limit for each SIP instalment',
};

const receiverOf = ({ receiver = 'Orvanta' }: Payment) => receiver;

const bank = `<header><svg viewBox="0 0 28 28"><rect width="28" height="28" rx="8" fill="#1f4fd8"/>
<path d="M5 11.5 14 6l9 5.5V13H5zM7 14.5h2.6v5H7zm5.7 0h2.6v5h-2.6zm5.7 0H21v5h-2.6zM5 20.5h18V23H5z" fill="#fff"/></svg>
Demo Bank</header>`;

const bankPage = (title: string, body: string): Content =>
  webPage(title, `${look}<main>${bank}${body}</main><footer>In the sandbox, no money moves.</footer>`);

function paymentOf(id: unknown): Payment {
  const payment = findPayment(id);
  if (!payment) throw new Refusal(404, 'The bank could not find this payment');
  return payment;
}

/** The status in the address that leads back to the app. */
const statuses: Readonly<Record<Payment['state'], string>> = {
  INITIATED: '',
  PENDING: '?status=PENDING',
  PAID: '?status=SUCCESS',
  FAILED: '?status=FAILURE',
  REFUNDED: '?status=FAILURE',
};

const choices: Readonly<Record<string, (payment: Payment) => void>> = {
  Pay: carryOut,
  Decline: ({ id }) => end(id, 'FAILED'),
  'The bank is slow': leaveToBank,
  'Leave without an answer': () => {},
};

const leadBack = ({ id, state }: Payment): Content =>
  bankPage(
    'Back to Orvanta',
    `<h1 class="words">One moment</h1><p>Taking you back to Orvanta.</p>
<script>location.replace('/paid/${id}${statuses[state]}')</script>`,
  );

/** The page of a bank, on which the user pays. Forms may open it, too. */
const pay: Answer = ({ id, choice }: { id?: string; choice?: string }) => {
  const payment = paymentOf(id);
  own(choices, choice)?.(payment);
  if (choice || payment.state !== 'INITIATED') return leadBack(payment);
  const isLimit = payment.purpose === 'MANDATE';
  const buttons = Object.keys(choices).map((each, i) => {
    const label = each === 'Pay' ? `${isLimit ? 'Allow up to' : 'Pay'} ${money(payment)}` : each;
    return `<button name="choice" value="${each}"${i ? '' : ' class="main"'}>${label}</button>`;
  });
  return bankPage(
    'Payment',
    `<h1>${isLimit ? 'Up to ' : ''}${money(payment)}</h1><p>${purposes[payment.purpose]}</p>
<dl><div><dt>To</dt><dd>${receiverOf(payment)}</dd></div><div><dt>From</dt><dd>Your savings account</dd></div></dl>
<form method="post" action="/pay/${payment.id}">${buttons.join('')}</form>`,
  );
};

const tick = 'm8 14.5 4 4 8-9';
const clock = 'M14 8v6.5l4 2.5';
const ends: Readonly<
  Record<Payment['state'], readonly [title: string, words: string, colour: string, mark: string]>
> = {
  INITIATED: ['Payment pending', 'You left before you paid.', '#5b6475', clock],
  PENDING: ['Processing', 'Your bank is processing it. This can take a minute.', '#b86e00', clock],
  PAID: ['Paid', 'Your bank has sent the money.', '#12805c', tick],
  FAILED: ['Not paid', 'Nothing was debited from your account.', '#c8323c', 'm9.5 9.5 9 9m0-9-9 9'],
  REFUNDED: ['Refunded', 'The money is going back to your account.', '#5b6475', 'm12 9-4 4 4 4m-3.5-4H20'],
};

/** Where the app takes over again. A user who has opened the page outside of the app goes back by themselves. */
const paid: Answer = ({ id }: { id?: string }) => {
  const payment = paymentOf(id);
  const [title, words, colour, mark] = ends[payment.state];
  return bankPage(
    title,
    `<svg class="mark" viewBox="0 0 28 28" fill="none" stroke="#fff" stroke-width="2.2" stroke-linecap="round"
 stroke-linejoin="round"><circle cx="14" cy="14" r="14" fill="${colour}" stroke="none"/><path d="${mark}"/></svg>
<h1 class="words">${title}</h1><p>${words}</p>
<dl><div><dt>Amount</dt><dd>${money(payment)}</dd></div><div><dt>To</dt><dd>${receiverOf(payment)}</dd></div></dl>
<p>You can go back to Orvanta now.</p>`,
  );
};

/** A bank's page for payments. It knows no users: anybody with the address of a payment can pay it. */
export const payment: Area = {
  rest: { 'GET /pay/*': pay, 'POST /pay/*': pay, 'GET /paid/*': paid },
};
