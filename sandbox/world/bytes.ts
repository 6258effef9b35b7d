/** An entry of the learning feed: short content to read, to answer or to page through. */
export interface Byte {
  /**
   * Follows from the entry's place in the feed: 101 for the first one, then one more for each. It
   * is not written down with the text, so moving an entry within its list changes its id.
   */
  id: number;
  /**
   * Decides which of the optional fields are set. An article has `body`, and sometimes `isLong` or
   * `film`; a quiz and a poll have `answers`; a reel has `pages`. The type doesn't enforce this,
   * only the small functions below that build the entries do, so code that reads an entry still
   * has to allow for a missing field.
   */
  kind: 'article' | 'quiz' | 'poll' | 'reel';
  /**
   * The key, such as `basics`; the words for it stand in `topics`.
   */
  topic: Topic;
  /**
   * For a quiz or a poll this is the question itself.
   */
  heading: string;
  /**
   * Assigned in turn from `AUTHORS`, whatever the entry is about.
   */
  author: string;
  /** Its age in hours. */
  age: number;
  /** Of an article. */
  body?: string;
  /** The article is longer than what the feed shows of it. */
  isLong?: boolean;
  /** It has a film on the public video site. */
  film?: string;
  /** Of a quiz or a poll. */
  answers?: readonly Answer[];
  /** The texts of a reel, page by page. */
  pages?: readonly string[];
}
/**
 * One choice of a quiz or a poll. It has no id, so only its text or its position in the list tells
 * it from the others.
 */
export interface Answer {
  /**
   * In a poll this was the key of an object, so no two choices of one poll can have the same text.
   * A quiz takes its texts as a plain list, which doesn't rule that out.
   */
  text: string;
  /**
   * A quiz sets it on every choice, true or false; a poll leaves it out. So undefined means that
   * the question has no right answer, not that this choice is wrong. The position given to `quiz`
   * counts from 1: with 2, the second choice gets true and the others false.
   */
  isRight?: boolean;
  /**
   * A count, not a percentage. The votes of some polls add up to 100, but those of the first one
   * make 433, so a share has to be worked out from the sum: 318 of 433 is about 73%. A quiz gets
   * made-up counts that rise by 40 with each choice: 40, 80, 120.
   */
  votes: number;
}

/**
 * The order of these keys is the order of the topics within each round of the feed, and so affects
 * ids, ages and authors too. Their number matters as well: the place of an entry is worked out
 * with a fixed 3, so with a fourth topic the last entry of one round and the first of the next
 * would get the same id.
 */
export const topics = {
  basics: 'First steps',
  market: 'How markets move',
  safety: 'Stay safe',
} as const;
/**
 * Taken from the keys above, so a new topic doesn't compile until `told` has a list for it.
 */
export type Topic = keyof typeof topics;

/**
 * The part of an entry that is written by hand. The id, topic, author and age are missing here
 * because they follow from where the entry stands, and are added when `bytes` is put together.
 */
type Told = Pick<Byte, 'kind' | 'heading' | 'body' | 'isLong' | 'film' | 'answers' | 'pages'>;

/**
 * Without `more`, the spread adds nothing, and `isLong` and `film` are absent rather than false or
 * empty.
 */
const article = (heading: string, body: string, more?: Pick<Byte, 'isLong' | 'film'>): Told => ({
  kind: 'article',
  heading,
  body,
  ...more,
});
/**
 * Shared by many articles. `article` copies its field into each new entry, so no entry holds this
 * object itself.
 */
const long = { isLong: true };
/** `right` is the position of the right answer. */
const quiz = (heading: string, right: number, ...answers: readonly string[]): Told => ({
  kind: 'quiz',
  heading,
  answers: answers.map((text, i) => ({ text, isRight: i + 1 === right, votes: 40 * (i + 1) })),
});
/**
 * The choices appear in the order in which they are written, since an object keeps the order of
 * its text keys. A key that is a whole number, such as 2024, would move ahead of the others.
 */
const poll = (heading: string, answers: Readonly<Record<string, number>>): Told => ({
  kind: 'poll',
  heading,
  answers: Object.entries(answers).map(([text, votes]) => ({ text, votes })),
});
/**
 * Each argument after the heading is one page, shown in the order given. Without any, `pages` is
 * an empty list, not undefined.
 */
const reel = (heading: string, ...pages: readonly string[]): Told => ({ kind: 'reel', heading, pages });

/**
 * Within a topic the first entry is the newest. The lists are read side by side, row by row, and
 * have to be equally long, 15 entries each at present. The length of `basics` sets the number of
 * rows: what another list has beyond it never reaches the feed, and where another list is shorter,
 * the entry would come out without kind and heading, as the `!` below hides the gap from the
 * compiler.
 */
const told: Record<Topic, readonly Told[]> = {
  basics: [
    article(
      'What a blockchain is',
      'A blockchain is a list of records that many computers keep together. Each new block of records carries the fingerprint of the one before it. To change an old record, someone would have to change all the later ones too, on most of these computers at once.',
      long,
    ),
    quiz('How many bitcoins can there ever be?', 2, '12 million', '21 million', '100 million', 'No limit'),
    article(
      'Buy a part of a coin',
      'You do not have to buy a whole bitcoin. It can be divided into 100 million parts, each of which is called a satoshi. With ₹100 you own some of it, and you gain or lose the same percentage as somebody who owns many.',
      { film: 'M7lc1UVf-VE', isLong: true },
    ),
    poll('What did you buy first?', { Bitcoin: 318, Ether: 74, 'Something else': 41 }),
    article(
      'What a wallet keeps',
      'A wallet holds no coins: those are entries on the blockchain. It keeps the keys with which you can move them. That is why a lost key is a lost coin, and why nobody else should ever see yours.',
    ),
    reel(
      'Three words to start with',
      'A coin has a blockchain of its own',
      'A token runs on the blockchain of another coin',
      'A stablecoin follows the price of a currency',
    ),
    article(
      'Market order or limit order?',
      'A market order trades right away, at the best price available. A limit order waits for the price you set, and may never be executed. The first is quick, the second is exact.',
      long,
    ),
    quiz(
      'What does a limit order do?',
      1,
      'It waits for your price',
      'It trades right away',
      'It limits your losses to zero',
    ),
    article(
      'A little every month',
      'Nobody knows the best day to buy. If you buy for the same amount every month, you get more coins when prices are low and fewer when they are high. And you do not have to time the market.',
    ),
    article(
      'Why Ether is more than money',
      'Ethereum runs small programs, called smart contracts. They do what their code says as soon as its conditions are met, such as lending, swapping or paying out. Ether pays for the work that this takes.',
      long,
    ),
    poll('How often do you look at your portfolio?', { 'Every day': 620, 'Every week': 240, Rarely: 140 }),
    article(
      'What staking is',
      'Some blockchains are kept safe by people who lock up their coins as a pledge. Those who do honest work are paid in new coins. You cannot sell your coins while they are staked.',
    ),
    quiz('Who invented Bitcoin?', 3, 'Vitalik Buterin', 'A bank', 'Satoshi Nakamoto'),
    article(
      'Where new bitcoins come from',
      'Computers compete to add the next block to the chain. The winner is paid in new bitcoins. About every four years this pay is cut in half, until none is left around the year 2140.',
      long,
    ),
    article(
      'Taxes on coins in India',
      'Gains from crypto are taxed at 30%, and losses cannot be set off against them. From every sale, 1% TDS is deducted, which counts towards your tax. Your tax reports list all of it.',
    ),
  ],
  market: [
    article(
      'Why prices jump at night',
      'Crypto trades around the clock, all over the world. When it is night in India, the US is at work. Set a price alert, and sleep well.',
      long,
    ),
    quiz('A coin falls by 50%. How much must it gain to recover?', 3, '50%', '75%', '100%'),
    article(
      'What market cap tells you',
      'The price of a coin times the number of coins is its market cap. A ₹5 coin can have a larger market cap than a ₹5,000 one. So compare market caps, not prices.',
    ),
    poll('Where will Bitcoin be in a year?', { Higher: 512, 'About here': 96, Lower: 160 }),
    article(
      'Thin markets, wild prices',
      'Where few people trade, a single large order moves the price a lot. Before you buy a small coin, look at how much of it was traded today. You will want to sell it again one day.',
      long,
    ),
    article(
      'Bulls and bears',
      'A bull throws its horns up, a bear strikes down with its paws. So a bull market is one that keeps rising, and a bear market one that keeps falling. Both always end, but nobody knows when.',
      { film: 'M7lc1UVf-VE' },
    ),
    reel(
      'How to read a candle',
      'Its body goes from the first price to the last',
      'The thin lines show the highest and the lowest',
      'Green has risen, red has fallen',
    ),
    quiz('What is a halving?', 1, 'Miners get half as many new coins', 'The price is cut in half'),
    article(
      'Fees, and what else a trade costs',
      'Besides the fee there is the spread: you buy a little above the middle price, and sell a little below it. If you trade often, you pay both each time. You see the cost before each order.',
    ),
    article(
      'Do not put all your eggs in one basket',
      'Most coins fall together when Bitcoin falls. Funds, deposits and shares often do not. Spreading your money over several of them makes bad months easier to bear.',
      long,
    ),
    poll('What makes you sell?', { 'A good gain': 44, 'A big fall': 21, 'I need the money': 35 }),
    article(
      'What a stop-loss order does',
      'A stop-loss order sells when the price falls to a level you choose. It can limit your loss while you are not looking. In a fast market you may get less than that price.',
    ),
    quiz('Which price does a chart end with?', 2, 'Yesterday’s price', 'The latest price', 'The average'),
    article(
      'Why stablecoins can wobble',
      'A stablecoin promises to be worth one dollar. It can keep that promise only as long as its issuer holds enough reserves, and people trust it. Some have lost most of their value within days.',
      long,
    ),
    article(
      'News is often in the price',
      'By the time you read of good news, others have bought. The price has already moved. Decide by what you want to own for years, rather than by what happened this morning.',
    ),
  ],
  safety: [
    article(
      'Nobody from Orvanta asks for your PIN',
      'We never ask for your PIN or an OTP, by phone, email or chat. Anyone who does is after your money. Hang up, and report it in the help centre.',
      { film: 'M7lc1UVf-VE' },
    ),
    quiz(
      'A stranger promises to double your coins. What do you do?',
      2,
      'Send a small amount first',
      'Send nothing, and report it',
      'Ask for a better offer',
    ),
    article(
      'Check the address twice',
      'A crypto transfer cannot be reversed. Some malware replaces the address you have copied with another one. Compare the first and the last characters before you confirm.',
      long,
    ),
    article(
      'Right coin, right network',
      'Many coins travel on several networks. If you send on one that the receiver does not use, the coins may be lost. Ask which network they expect, and try a small amount first.',
      { film: 'M7lc1UVf-VE' },
    ),
    poll('Do you use the same password twice?', { Never: 70, Sometimes: 25, Always: 5 }),
    reel(
      'A safe phone in three steps',
      'Lock it with a PIN or your fingerprint',
      'Install updates on the day they come',
      'Get apps only from the store',
    ),
    article(
      'How to spot a fake app',
      'Look at who has published it, how many people use it, and since when. Open it from our website rather than from a link in a message. A fake app looks just like the real one.',
      long,
    ),
    quiz('Which of these may you share?', 3, 'Your PIN', 'An OTP', 'Your referral link'),
    article(
      'Too good to be true',
      'Nobody can promise fixed returns on crypto. Schemes that do pay early members with the money of later ones, until no new ones join. Then all the money is gone.',
    ),
    article(
      'What to do when your phone is gone',
      'Sign in on another device and change your PIN: that signs out the lost one. Then ask your operator to block your SIM, so that nobody receives your OTPs.',
      long,
    ),
    poll('Have you ever received a fake link?', { Yes: 81, No: 12, 'Not sure': 7 }),
    article(
      'Write recovery words on paper',
      'Anyone who knows the recovery words of a wallet can take what is in it. A photo of them ends up in the cloud, where others may find it. Paper in a drawer cannot be hacked.',
    ),
    quiz('Can a crypto transfer be reversed?', 1, 'No, never', 'Within an hour', 'Yes, by the bank'),
    article(
      'Public Wi-Fi and your money',
      'In a café, anyone can set up a network with a harmless name. Use mobile data when you trade, and leave a page right away if your phone warns you about it.',
      long,
    ),
    article(
      'Only what you can afford to lose',
      'Prices of coins can fall by half within weeks. Keep the money for rent, school fees and emergencies elsewhere. Then you never have to sell at the worst moment.',
    ),
  ],
};

/**
 * Picked by row plus column, so that the author changes from row to row within a topic. By the
 * place alone, each topic would keep one author, as there are three of both. The first row takes
 * authors 1, 2, 3, the second 2, 3, 1.
 */
const AUTHORS = ['Nisha Menon', 'Dev Kapoor', 'Orvanta Academy'];

/** Newest first, the topics in turn. */
export const bytes: readonly Byte[] = told.basics.flatMap((_, row) =>
  (Object.keys(topics) as Topic[]).map((topic, column) => {
    // Counts through the whole feed from 0, three to a row. The `market` entry of the third row
    // has row 2 and column 1, so its place is 7: it gets the id 108 and is 49 hours old. The last
    // of the 45 entries has place 44, id 145 and an age of 308 hours.
    const place = 3 * row + column;
    // A new object, but its `answers` and `pages` are the very lists from `told`. They are built
    // once, when the module loads, so a vote counted in them would show to everyone who reads
    // `bytes`.
    return {
      ...told[topic][row]!,
      id: 101 + place,
      topic,
      author: AUTHORS[(row + column) % AUTHORS.length]!,
      age: 7 * place,
    };
  }),
);
