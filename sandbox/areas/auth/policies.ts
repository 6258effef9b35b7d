import { type Content, webPage } from '../../server/area';

const LUMETH = 'Lumeth Investments Private Limited';
const FELDANE = 'Feldane';

const terms = (maker: string, service: string) => [
  `${maker} offers you ${service} through this app. You must be 18 or older and have your own mobile number.`,
  'Never share your PIN or an OTP. Whatever is done with them counts as done by you.',
  'Prices rise and fall. Invest only what you can afford to lose, and ask us about anything you do not understand.',
];
const privacy = (maker: string) => [
  `${maker} keeps your details and your trades, as the law requires, and uses them to run your account.`,
  'We share them with banks, exchanges and authorities only when your orders require it, and never sell them.',
  'You can ask at any time what data we hold about you, and have it corrected.',
];
const kyc = (maker: string) => [
  `Before your first order ${maker} checks who you are: your PAN, your address and your bank account.`,
  'You can deposit from, and withdraw to, bank accounts in your own name only.',
  'We report suspicious payments to the authorities, and may hold them until they are explained.',
];

type Policy = readonly [title: string, maker: string, paragraphs: readonly string[]];
const policies: Readonly<Record<string, Policy>> = {
  'lumeth-terms': ['Terms of Use', LUMETH, terms(LUMETH, 'an account, payments and investments')],
  'lumeth-privacy': ['Privacy Policy', LUMETH, privacy(LUMETH)],
  'lumeth-kyc-aml': ['KYC-AML Policy', LUMETH, kyc(LUMETH)],
  'feldane-terms': [
    'Terms of Use',
    FELDANE,
    terms(FELDANE, 'trading in crypto and other virtual digital assets'),
  ],
  'feldane-trading': [
    'Trading Policy',
    FELDANE,
    [
      'A market order is executed at the current price, a limit order at your price or a better one.',
      'An executed order cannot be undone. An open order can be cancelled at any time.',
      '1% TDS is deducted from every sale.',
    ],
  ],
  'feldane-privacy': ['Privacy Policy', FELDANE, privacy(FELDANE)],
  'feldane-kyc-aml': ['KYC-AML Policy', FELDANE, kyc(FELDANE)],
};

/** What a new user agrees to, by path. */
export const policyPages: Readonly<Record<string, () => Content>> = Object.fromEntries(
  Object.entries(policies).map(([name, [title, maker, paragraphs]]) => [
    `GET /policies/${name}`,
    () => webPage(title, `<h2>${maker}</h2>${paragraphs.map((words) => `<p>${words}</p>`).join('')}`),
  ]),
);
