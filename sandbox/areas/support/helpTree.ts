/** The content of the help centre: topics, their parts, and the articles in them. */
export interface Article {
  id: number;
  heading: string;
  text: string;
}
export interface Part {
  id: number;
  title: string;
  articles: readonly Article[];
}
export interface Topic {
  id: number;
  title: string;
  /** The title in Hinglish. */
  other?: string;
  /** The app's name for the asset class; empty for coins. */
  asset: '' | 'us-stocks' | 'mutual-funds' | 'fixed-deposit';
  parts: readonly Part[];
}

/** The app itself leads to some of these by their numbers. */
export const topics: readonly Topic[] = [
  {
    id: 190,
    title: 'Money and rewards',
    other: 'Paisa aur rewards',
    asset: '',
    parts: [
      {
        id: 213,
        title: 'Add money',
        articles: [
          {
            id: 1,
            heading: 'How long does a deposit take?',
            text: 'Money sent by UPI arrives within minutes. A bank transfer takes up to two hours, and up to a day at weekends. Your wallet shows it as soon as it is there.',
          },
          {
            id: 2,
            heading: 'My deposit was refused',
            text: 'We can only take money from a bank account in your own name. The bank sends a refused deposit back within five working days.',
          },
        ],
      },
      {
        id: 219,
        title: 'Withdraw money',
        articles: [
          {
            id: 3,
            heading: 'When will my withdrawal reach the bank?',
            text: 'Most withdrawals arrive within an hour. Give the bank a day before you write to us, and have the bank RRN from your wallet at hand.',
          },
          {
            id: 4,
            heading: 'Which bank account is used?',
            text: 'Money always goes to the account that you have verified. You can change it in your profile, under "Bank accounts".',
          },
        ],
      },
      {
        id: 161,
        title: 'Staking',
        articles: [
          {
            id: 5,
            heading: 'How do I earn by staking?',
            text: 'You lend coins to their network, and it pays you for that. Rewards are added each day to what you have staked.',
          },
          {
            id: 6,
            heading: 'Can I take my coins back?',
            text: 'Yes, at any time. A fixed term pays its full reward only when you wait for its end.',
          },
        ],
      },
    ],
  },
  {
    id: 191,
    title: 'Identity check',
    other: 'KYC aur pehchaan',
    asset: '',
    parts: [
      {
        id: 230,
        title: 'Show who you are',
        articles: [
          {
            id: 7,
            heading: 'What do I need for KYC?',
            text: 'Your PAN, and your Aadhaar number with the phone that belongs to it. The check takes about three minutes.',
          },
          {
            id: 8,
            heading: 'My KYC was refused',
            text: 'Most often a picture was blurred, or the name on two documents differs. Take the pictures again in daylight, and start the check anew from your profile.',
          },
        ],
      },
    ],
  },
  {
    id: 192,
    title: 'Sign-in and PIN',
    other: 'Login aur PIN',
    asset: '',
    parts: [
      {
        id: 240,
        title: 'Get back into the app',
        articles: [
          {
            id: 9,
            heading: 'I have forgotten my PIN',
            text: 'Press "Forgot PIN?" below the four dots. We send a code to your mobile number, and you choose a new PIN.',
          },
          {
            id: 10,
            heading: 'My phone was stolen',
            text: 'Nobody can trade without your PIN. Sign in on another phone and choose a new PIN: the stolen one is then signed out.',
          },
        ],
      },
    ],
  },
  {
    id: 105,
    title: 'Dollars in and out',
    asset: 'us-stocks',
    parts: [
      {
        id: 301,
        title: 'Deposits and withdrawals',
        articles: [
          {
            id: 11,
            heading: 'How do I send dollars?',
            text: 'Your bank changes the rupees and sends dollars to your account for US stocks. That takes two to five working days.',
          },
        ],
      },
    ],
  },
  {
    id: 107,
    title: 'Orders for US stocks',
    asset: 'us-stocks',
    parts: [
      {
        id: 302,
        title: 'Orders',
        articles: [
          {
            id: 12,
            heading: 'When are US markets open?',
            text: 'From Monday to Friday, 7 pm to 1:30 am in India, and an hour later in winter. An order that you place before waits for the opening.',
          },
        ],
      },
    ],
  },
  {
    id: 1,
    title: 'Mutual funds',
    asset: 'mutual-funds',
    parts: [
      {
        id: 303,
        title: 'Orders and payouts',
        articles: [
          {
            id: 13,
            heading: 'When do I get my units?',
            text: 'Units are added two working days after your payment, at the price of the day on which the fund received it.',
          },
        ],
      },
    ],
  },
  {
    id: 2,
    title: 'Fixed deposits',
    asset: 'fixed-deposit',
    parts: [
      {
        id: 304,
        title: 'Your deposit',
        articles: [
          {
            id: 14,
            heading: 'Can I end a deposit early?',
            text: 'Yes. The bank then pays a lower interest for the time that has passed.',
          },
        ],
      },
    ],
  },
];

export const articles = topics.flatMap(({ id: topicId, asset, parts }) =>
  parts.flatMap((part) => part.articles.map((article) => ({ ...article, topicId, asset, part }))),
);
