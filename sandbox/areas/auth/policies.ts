import { type Content, webPage } from '../../server/area';

const LUMETH = 'Lumeth Investments Private Limited';
const FELDANE = 'Feldane';

const terms = (maker: string, service: string) => [
  `${maker} offers you ${service} through this app. You need a mobile number of your own and must be 18 or older.`,
  'Keep your PIN and every OTP to yourself. Whatever is done with them counts as done by you.',
  'Prices rise and fall. Invest only what you can do without, and ask us before you sign what you do not understand.',
];
const privacy = (maker: string) => [
  `${maker} keeps what you tell us and what you trade, as the law demands, and uses it to run your account.`,
  'We share it with banks, exchanges and authorities where your orders need that, and sell it to nobody.',
  'You may ask at any time what we know of you, and have mistakes put right.',
];
const kyc = (maker: string) => [
  `Before your first order ${maker} checks who you are: your PAN, your address and your bank account.`,
  'Money may come from and go to accounts in your own name only.',
  'We report payments that look like laundered money to the authorities, and may hold them back until they are explained.',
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
      'A market order is carried out at the next price, a limit order at yours or a better one.',
      'An order that has been carried out cannot be taken back. One that waits can be cancelled at any time.',
      'One percent of what you sell goes to the tax office at once.',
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
