/*
 * Holds the texts of the help centre as a constant tree of topics, parts and articles, and a flat
 * list of the articles made from it once, when the module loads. The pages for topics and parts
 * walk the tree, while the search, the list of a part's articles and the article page use the flat
 * list. A new article is entered in the tree alone and then appears in both. One answer comes from
 * the code for fixed deposits, so that the wording is shared.
 */
import { EARLIER } from '../../world/fixedDeposits';

/** The content of the help centre: topics, their parts, and the articles in them. */
export interface Article {
  /**
   * Must be unique in the whole tree, not just within its part, because the article page takes the
   * first match and the number is part of the article's address. The help page also picks its
   * popular questions by these numbers. The order on a page comes from the place in the tree: 15
   * stands between 4 and 5.
   */
  id: number;
  heading: string;
  /**
   * Goes into a single paragraph of the article page as markup, without escaping, so a literal "<"
   * or "&" has to be written as an entity. The search looks through this text as well as the
   * heading.
   */
  text: string;
}
export interface Part {
  /**
   * Must be unique across all topics, because articleList gets no topic to narrow its search. Two
   * parts with the same number would show their articles together, under the title of the first.
   */
  id: number;
  title: string;
  /**
   * Should hold at least one article. A part without any would still get its row, but the page
   * behind it reads its title from the first article and would be an empty list called "Help".
   */
  articles: readonly Article[];
}
export interface Topic {
  /**
   * Looked up among topics only, so it may equal the number of an article or a part: 1 is both
   * "Mutual funds" and the article on how long a deposit takes.
   */
  id: number;
  /**
   * Stands in where a topic has no Hinglish title, and heads the list of the topic's parts in
   * either language.
   */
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
        title: 'Deposit money',
        articles: [
          {
            id: 1,
            heading: 'How long does a deposit take?',
            text: 'Money sent by UPI arrives within minutes. A bank transfer takes up to 30 minutes. You will see it in your wallet.',
          },
          {
            id: 2,
            heading: 'My deposit was refunded',
            text: 'We can only accept money from a bank account in your own name. Any other deposit is refunded within five working days.',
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
            text: 'Most withdrawals arrive within minutes. Please wait a day before you write to us, and keep the RRN from your wallet ready.',
          },
          {
            id: 4,
            heading: 'Which bank account is used?',
            text: 'Money always goes to the account that you have verified. You can change it in your profile, under “Bank account”.',
          },
        ],
      },
      {
        id: 220,
        title: 'Tax',
        articles: [
          {
            id: 15,
            heading: 'Where are my tax papers?',
            text: 'In your profile, under “Statements and tax”: your profit and loss, your account statements, and the certificate for the TDS deducted when you sold coins.',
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
            text: 'You lock coins with their network, and it pays you rewards in the same coin.',
          },
          {
            id: 6,
            heading: 'Can I unlock my coins early?',
            text: 'Yes, at any time. You get your coins back, but no reward.',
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
        title: 'Verify your identity',
        articles: [
          {
            id: 7,
            heading: 'What do I need for KYC?',
            text: 'Your PAN, your Aadhaar number and your Aadhaar-linked phone. It takes about three minutes.',
          },
          {
            id: 8,
            heading: 'My KYC was rejected',
            text: 'Usually a photo was blurred, or the names on your documents do not match. Take the photos again in good light, and restart KYC from your profile.',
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
        title: 'Trouble signing in',
        articles: [
          {
            id: 9,
            heading: 'I forgot my PIN',
            text: 'Press “Forgot PIN?” below the four dots. We will send an OTP to your mobile number, and you can choose a new PIN.',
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
    title: 'Adding and withdrawing dollars',
    asset: 'us-stocks',
    parts: [
      {
        id: 301,
        title: 'Deposits and withdrawals',
        articles: [
          {
            id: 11,
            heading: 'How do I send dollars?',
            text: 'Your bank converts your rupees and sends dollars to your US stocks account. This takes two to five working days.',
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
            text: 'From Monday to Friday, 7 pm to 1:30 am in India, and an hour later in winter. If you order earlier, your order is placed when the market opens.',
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
            text: 'Units are allotted within two working days, at the NAV of the day on which the fund received your money.',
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
            heading: 'Can I withdraw a deposit early?',
            text: EARLIER,
          },
        ],
      },
    ],
  },
];

/**
 * Gives each article what its place in the tree tells, so that a page can go from an article back
 * to its part without a search. Article 1 keeps its id, heading and text and gains topicId 190,
 * the asset of that topic and part 213. The topic's id is renamed because the article has an id of
 * its own. The article's fields are copied, but part is the same object as in the tree. The order
 * of the tree is kept, and search results follow it.
 */
export const articles = topics.flatMap(({ id: topicId, asset, parts }) =>
  parts.flatMap((part) => part.articles.map((article) => ({ ...article, topicId, asset, part }))),
);
