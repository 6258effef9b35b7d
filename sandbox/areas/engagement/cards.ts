/*
 * Turns the entries in bytes into the items and cards that the app's feed draws. itemOf builds the
 * fields that every kind shares, and article, quiz, poll and reel add what their own card needs.
 * cardOf picks among them by kind, and learn.ts calls it for each entry on a page of the feed. The
 * area also serves lists of articles and quizzes, a web page for each article, and the recording
 * of answers, which are kept per account so that a question is answered once.
 */
import type { AttributesOf, TypedNode } from '@/core/layout';
import { node } from '@/core/nodes';
import { event, pictureAt } from '../../parts';
import { type Area, type Caller, Refusal, signedIn, webPage } from '../../server/area';
import { type Account, perAccount } from '../../world/accounts';
import { type Byte, bytes } from '../../world/bytes';

/**
 * The item types are read from the card nodes themselves, so a change in what a card accepts shows
 * up here as a type error.
 */
type Article = AttributesOf<'learnNewsCard'>['item'];
type Quiz = AttributesOf<'quizCard'>['item'];
type Poll = AttributesOf<'pollCard'>['item'];
type Story = AttributesOf<'storyCard'>['item'];

/**
 * In milliseconds, because the age of an entry is in hours and is taken off Date.now().
 */
const HOUR = 3_600_000;

/** The feed wants the third of three sizes. */
const sizesOf = (uri: string) => [{ uri }, { uri }, { uri }];

/** What each entry of the feed tells, whatever its kind. */
export const itemOf = (byte: Byte, { origin }: Caller) => ({
  crypto_byte_id: byte.id,
  crypto_byte_content_id: 1000 + byte.id,
  slug: `byte-${byte.id}`,
  byte_type: byte.kind,
  heading: byte.heading,
  author: byte.author,
  category: [byte.topic],
  hashtags: [byte.topic],
  asset_type: 'crypto',
  hasTradeNow: byte.topic === 'market',
  created_at: new Date(Date.now() - byte.age * HOUR).toISOString(),
  thumbnails: sizesOf(pictureAt(origin, `news_${byte.id}`)),
  external_link: byte.isLong ? `${origin}/articles/${byte.id}` : undefined,
  deep_link: `https://orvanta.onelink.example/${byte.id}`,
});

const article = (byte: Byte, caller: Caller): Article => ({
  ...itemOf(byte, caller),
  body: byte.body,
  video_link: byte.film,
  article_config: {
    pageColor: 'black1',
    articleCard: { titleVariant: 'header3', hasBottomBar: true },
    author: { prefix: 'By' },
    body: { variant: 'title2', color: 'white' },
    buttonConfig: {
      button1: { title: 'Share', icon: 'share_white', variant: 'secondary_default', size: 'medium' },
      button2: { title: 'Read more', variant: 'primary', size: 'medium' },
    },
  },
});

/** Questions have the same background in both themes, like the header above them. */
const grounds = { Quiz: 'purple01', Poll: 'blue_secondary01' } as const;

/**
 * The look shared by quizzes and polls. The kind is both the key of the background and the word
 * shown in the title, so a new kind needs an entry in grounds.
 */
const look = (kind: keyof typeof grounds, invitation: string): NonNullable<Quiz>['quiz_config'] => ({
  pageColor: grounds[kind],
  title: {
    title1: { text: 'Orvanta', color: 'white_white', variant: 'title1', weight: 700 },
    title2: { text: kind, color: 'green09', variant: 'title1', weight: 700 },
  },
  messageCard: {
    cardColor: 'yellow_secondary12',
    displayText: {
      color: 'black01',
      variant: 'label2',
      weight: 700,
      general: { text: invitation, icon: 'rewards_black', iconSize: 'xs' },
      participated: { text: 'have answered', icon: 'user_black' },
    },
  },
  question: { textAlign: 'center', variant: 'header2', weight: 800, color: 'white_white' },
  options: { variant: kind === 'Poll' ? 'poll' : 'quiz' },
});

/**
 * Options count from 1: the second answer gets the value '2' as text and the option_index 2 as a
 * number. An entry without answers gives an empty list.
 */
const answersOf = ({ answers = [] }: Byte) =>
  answers.map(({ text, isRight, votes }, i) => ({
    key: text,
    value: String(i + 1),
    option_index: i + 1,
    is_answer: isRight,
    votes,
  }));
/**
 * Answers with 3 and 5 votes give 8; an entry without answers gives 0.
 */
const votesOf = ({ answers = [] }: Byte) => answers.reduce((sum, { votes }) => sum + votes, 0);

const quiz = (byte: Byte, caller: Caller): Quiz => ({
  ...itemOf(byte, caller),
  meta_data: { quiz_data: { options: answersOf(byte), total_views: votesOf(byte) } },
  quiz_config: look('Quiz', 'What do you think?'),
});
const poll = (byte: Byte, caller: Caller): Poll => ({
  ...itemOf(byte, caller),
  meta_data: { poll_data: { options: answersOf(byte), total_views: votesOf(byte) } },
  poll_config: look('Poll', 'Your vote counts'),
});
/**
 * Pictures are numbered from 1, so reel 7 with two pages asks for /reels/7-1 and /reels/7-2. The
 * route in stories.ts takes these names apart again, so the two have to change together.
 */
const reel = (byte: Byte, caller: Caller): Story => ({
  ...itemOf(byte, caller),
  meta_data: byte.pages?.map((_, i) => ({
    story_banners: sizesOf(`${caller.origin}/reels/${byte.id}-${i + 1}`),
  })),
});

/** The page of the feed for an entry: its node, and the item that the answer lists beside it. */
export function cardOf(byte: Byte, index: number, caller: Caller): TypedNode {
  // There is no default case, so a new kind of entry needs a case here, or the feed gets undefined
  // in place of a card. Only the article card is told its place in the feed.
  switch (byte.kind) {
    case 'article':
      return node('learnNewsCard', { item: article(byte, caller), index });
    case 'quiz':
      return node('quizCard', { item: quiz(byte, caller) });
    case 'poll':
      return node('pollCard', { item: poll(byte, caller) });
    case 'reel':
      return node('storyCard', { item: reel(byte, caller) });
  }
}

/** The answers that each user has given, by question. */
const given = perAccount<Map<number, number>>(() => new Map());

/**
 * The first answer stands: a second one for the same question is refused with 409 before the map
 * changes.
 */
function take(account: Account, question: number, answer: number) {
  if (given(account).has(question)) throw new Refusal(409, 'You have answered this question already');
  given(account).set(question, answer);
}

export const cards: Area = {
  operations: {
    // Filters before it slices, so start and count are counted in articles and not in entries of
    // all kinds. A start of 5 with the usual count gives the sixth to the tenth article.
    getCryptoBytes: ({ start = 0, count = 5 }: { start?: number; count?: number }, caller) =>
      bytes
        .filter(({ kind }) => kind === 'article')
        .slice(start, start + count)
        .map((byte) => itemOf(byte, caller)),
    getHomeQuiz: (_, caller) => bytes.filter(({ kind }) => kind === 'quiz').map((byte) => quiz(byte, caller)),
    submitCryptoByteResponse: (
      { cryptoByteContentId = 0, optionIndex = 0 }: { cryptoByteContentId?: number; optionIndex?: number },
      caller,
    ) => {
      // The question is known by its content id, which itemOf makes as 1000 plus the id of the
      // entry: entry 7 is question 1007.
      take(signedIn(caller), cryptoByteContentId, optionIndex);
      return { logServiceEvent: event('Inshorts Answered') };
    },
  },
  rest: {
    'GET /articles/*': ({ id }: { id?: string }) => {
      // Compares as text, so 07 does not find entry 7, and a missing id finds nothing and ends in
      // the 404 below.
      const byte = bytes.find((each) => String(each.id) === id);
      if (!byte) throw new Refusal(404, 'There is no such article');
      return webPage(byte.heading, `<h1>${byte.heading}</h1><p>${byte.body}</p>`);
    },
  },
};
