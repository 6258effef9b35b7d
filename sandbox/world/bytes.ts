/** An entry of the learning feed: short content to read, to answer or to page through. */
export interface Byte {
  id: number;
  kind: 'article' | 'quiz' | 'poll' | 'reel';
  topic: Topic;
  heading: string;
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
export interface Answer {
  text: string;
  isRight?: boolean;
  votes: number;
}

export const topics = {
  basics: 'First steps',
  market: 'How markets move',
  safety: 'Stay safe',
} as const;
export type Topic = keyof typeof topics;

type Told = Pick<Byte, 'kind' | 'heading' | 'body' | 'isLong' | 'film' | 'answers' | 'pages'>;

const article = (heading: string, body: string, more?: Pick<Byte, 'isLong' | 'film'>): Told => ({
  kind: 'article',
  heading,
  body,
  ...more,
});
const long = { isLong: true };
/** `right` is the position of the right answer. */
const quiz = (heading: string, right: number, ...answers: readonly string[]): Told => ({
  kind: 'quiz',
  heading,
  answers: answers.map((text, i) => ({ text, isRight: i + 1 === right, votes: 40 * (i + 1) })),
});
const poll = (heading: string, answers: Readonly<Record<string, number>>): Told => ({
  kind: 'poll',
  heading,
  answers: Object.entries(answers).map(([text, votes]) => ({ text, votes })),
});
const reel = (heading: string, ...pages: readonly string[]): Told => ({ kind: 'reel', heading, pages });

const told: Record<Topic, readonly Told[]> = {
  basics: [
    article(
      'What a blockchain is',
      'A blockchain is a list of records that many computers keep together. Each new block of records carries the fingerprint of the one before it. Whoever wants to change an old record would have to change all later ones too, on most of these computers at once.',
      long,
    ),
    quiz('How many bitcoins can there ever be?', 2, '12 million', '21 million', '100 million', 'No limit'),
    article(
      'Buy a part of a coin',
      'Nobody has to buy a whole bitcoin. It can be divided into 100 million parts, each of which is called a satoshi. With ₹100 you own some of it, and you gain or lose the same percentage as somebody who owns many.',
      { film: 'M7lc1UVf-VE', isLong: true },
    ),
    poll('What did you buy first?', { Bitcoin: 318, Ether: 74, 'Something else': 41 }),
    article(
      'What a wallet keeps',
      'A wallet holds no coins: those are entries on the blockchain. It keeps the keys with which you can move them. That is why a lost key is a lost coin, and why nobody else should ever see yours.',
    ),
    reel(
      'Three words to begin with',
      'A coin has a blockchain of its own',
      'A token lives on that of another coin',
      'A stablecoin follows the price of a currency',
    ),
    article(
      'Market order or limit order?',
      'A market order trades at once, at the best price that is offered. A limit order waits for the price that you name, and may wait for ever. The first one is quick, the second one is exact.',
      long,
    ),
    quiz(
      'What does a limit order do?',
      1,
      'It waits for your price',
      'It trades at once',
      'It limits your losses to zero',
    ),
    article(
      'A little every month',
      'Nobody knows the best day to buy. Whoever buys for the same amount each month gets more coins when they are cheap and fewer when they are dear, and does not have to decide anew each time.',
    ),
    article(
      'Why Ether is more than money',
      'Ethereum runs small programs, called smart contracts. They do what their code says as soon as its conditions are met, such as lending, swapping or paying out. Ether pays for the work that this takes.',
      long,
    ),
    poll('How often do you look at your portfolio?', { 'Every day': 620, 'Every week': 240, Rarely: 140 }),
    article(
      'What staking is',
      'Some blockchains are kept safe by people who lock up their coins as a pledge. Whoever does honest work is paid for it in new coins. Until you end the staking, you cannot sell these coins.',
    ),
    quiz('Who invented Bitcoin?', 3, 'Vitalik Buterin', 'A bank', 'Satoshi Nakamoto'),
    article(
      'Where new bitcoins come from',
      'Computers compete to add the next block to the chain. The winner is paid in new bitcoins. About every four years this pay is cut in half, until none is left around the year 2140.',
      long,
    ),
    article(
      'Taxes on coins in India',
      'Gains from coins are taxed at 30%, and losses cannot be set off against them. On most sales 1% is deducted at once and counts towards your tax. Your reports list all of it.',
    ),
  ],
  market: [
    article(
      'Why prices jump at night',
      'Coins are traded around the clock, all over the world. When it is night in India, America is at work. A price alert tells you of a move, so that you can sleep.',
      long,
    ),
    quiz('A coin falls by 50%. How much must it gain to be back?', 3, '50%', '75%', '100%'),
    article(
      'What market cap tells you',
      'The price of a coin times the number of coins is its market cap. A coin for ₹5 can be worth more in all than one for ₹5,000. So compare the caps, not the prices.',
    ),
    poll('Where will Bitcoin be in a year?', { Higher: 512, 'About here': 96, Lower: 160 }),
    article(
      'Thin markets, wild prices',
      'Where few people trade, a single large order moves the price a lot. Before you buy a small coin, look at how much of it was traded today. You will want to sell it again one day.',
      long,
    ),
    article(
      'Bulls and bears',
      'A bull throws its horns up, a bear strikes down with its paws. So a bull market is one that rises for long, and a bear market one that falls. Both have always ended, and nobody has ever known when.',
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
      'Besides the fee there is the spread: you buy a little above the middle price, and sell a little below it. Who trades often pays both each time. Before each order you see what it costs.',
    ),
    article(
      'Do not put all eggs in one basket',
      'Most coins fall together when Bitcoin falls. Funds, deposits and shares often do not. Spreading your money over several of them makes bad months easier to bear.',
      long,
    ),
    poll('What makes you sell?', { 'A good gain': 44, 'A big fall': 21, 'I need the money': 35 }),
    article(
      'What a stop order is for',
      'A stop order sells when the price has fallen to a level that you choose. It can save you from a larger loss while you are not looking. In a fast market you may get less than that price.',
    ),
    quiz('Which price does a chart end with?', 2, 'That of yesterday', 'The newest one', 'The average'),
    article(
      'Why stablecoins can wobble',
      'A stablecoin promises to be worth one dollar. It can keep that promise only as long as its maker has enough money aside, and people believe it. Some have lost most of their value within days.',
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
      'We never ask for your PIN or for a one-time code, neither on the phone nor by e-mail or in a chat. Whoever does wants your money. Hang up, and tell us through the help centre.',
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
      'A transfer of coins cannot be called back. Some programs put another address in place of the one that you have copied. Compare the first and the last characters before you confirm.',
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
      'How to tell a false app',
      'Look at who has published it, how many people use it, and since when. Open it from our website rather than from a link in a message. A false app looks just like the real one.',
      long,
    ),
    quiz('Which of these may you share?', 3, 'Your PIN', 'A one-time code', 'Your referral link'),
    article(
      'Too good to be true',
      'Nobody can promise a fixed gain on coins. Schemes that do so pay early members with the money of later ones, until no new ones come. Then all of it is gone.',
    ),
    article(
      'What to do when your phone is gone',
      'Sign in on another device and change your PIN: that signs out the lost one. Then have your number blocked, so that nobody receives your codes.',
      long,
    ),
    poll('Have you ever been sent a false link?', { Yes: 81, No: 12, 'Not sure': 7 }),
    article(
      'Write recovery words on paper',
      'Whoever knows the recovery words of a wallet owns what is in it. A photo of them ends up in the cloud, where others may find it. Paper in a drawer cannot be hacked.',
    ),
    quiz('Can a transfer of coins be called back?', 1, 'No, never', 'Within an hour', 'Yes, by the bank'),
    article(
      'Public wifi and your money',
      'In a café, anybody can open a network with a harmless name. Use your own mobile data when you trade, and leave a page at once when the phone warns you of it.',
      long,
    ),
    article(
      'Only what you can spare',
      'Prices of coins can fall by half within weeks. Keep the money for rent, school and bad days elsewhere. Then you never have to sell at the worst moment.',
    ),
  ],
};

const AUTHORS = ['Nisha Menon', 'Dev Kapoor', 'Orvanta Academy'];

/** Newest first, the topics in turn. */
export const bytes: readonly Byte[] = told.basics.flatMap((_, row) =>
  (Object.keys(topics) as Topic[]).map((topic, column) => {
    const place = 3 * row + column;
    return {
      ...told[topic][row]!,
      id: 101 + place,
      topic,
      author: AUTHORS[(row + column) % AUTHORS.length]!,
      age: 7 * place,
    };
  }),
);
