/*
 * Builds the learning feed and the Discover page from which the user narrows it. Tiles and pills
 * on Discover send handleLearnContent with a heading and filters, and feed answers
 * getCryptoBytesLayoutV2 by filtering bytes, cutting out one page and turning each entry into a
 * card and an item. Both come from cards.ts. Nothing is remembered between requests, so each one
 * has to say where its page starts and which filters hold.
 */
import type { ActionParams, ActionRequest, TypedNode } from '@/core/layout';
import { box, fed, node, note, text } from '@/core/nodes';
import { event, open, pictureAt, pill, pills, row, section } from '../../parts';
import type { Area, Caller } from '../../server/area';
import { type Byte, bytes, type Topic, topics } from '../../world/bytes';
import { type Coin, coinLogo, coins, priceOf } from '../../world/market';
import { cardOf, itemOf } from './cards';

/**
 * Both the size of a page when the request names none and the fetchMoreCount told to the app, so
 * that the two agree.
 */
const PAGE = 20;
const ALL = 'Your Feed';

/**
 * Fields may be null as well as absent, which is why feed falls back with ?? and not with default
 * values: those would let null through.
 */
interface Wanted {
  count?: number | null;
  start?: number | null;
  byte_types?: readonly string[] | null;
  hashtags?: readonly string[] | null;
  /** The entry that comes first. */
  crypto_byte_id?: number | null;
}

function feed({ count, start, byte_types, hashtags, crypto_byte_id }: Wanted, caller: Caller) {
  // A filter that is null or absent lets every entry pass, but an empty list lets none pass. The
  // chosen entry is left out here, because it is put in front below and would otherwise show
  // twice.
  const isWanted = ({ id, kind, topic }: Byte) =>
    id !== crypto_byte_id && (byte_types?.includes(kind) ?? true) && (hashtags?.includes(topic) ?? true);
  // The chosen entry comes first even when the filters would drop it. Later pages need the same
  // crypto_byte_id, or the order shifts and entries repeat or go missing.
  const all = [...bytes.filter(({ id }) => id === crypto_byte_id), ...bytes.filter(isWanted)];
  const from = start ?? 0;
  // With 45 entries and the usual page, a start of 20 gives 40, which is below 45, so hasData is
  // true. A start of 40 gives 60: five entries are shown and hasData is false.
  const to = from + (count ?? PAGE);
  // Cards are numbered from the start of the whole feed and not of this page, hence from + i in
  // the layout.
  const shown = all.slice(from, to);
  return {
    byteLayout: { components: shown.map((byte, i) => cardOf(byte, from + i, caller)) },
    items: shown.map((byte) => itemOf(byte, caller)),
    coinSymbols: ['btc', 'eth'],
    hasData: to < all.length,
    config: {
      verticalGestureProps: {
        heading: ALL,
        headerIconSrc: `${caller.origin}/halcyra-static-assets/icons/general/png/learn_blue.png`,
        initialPage: 0,
      },
      fetchMoreCount: PAGE,
    },
    logServiceEvent: {
      inshortsClicked: event('Inshorts Opened'),
      inshortsViewed: event('Inshorts Viewed'),
      inshortsSwiped: event('Inshorts Swiped'),
      inshortsShareClicked: event('Inshorts Share Clicked'),
      inshortsClosed: event('Inshorts Closed'),
      discoverClicked: event('Inshorts Discover Clicked'),
      discoveryOpened: event('Discovery Opened'),
    },
  };
}

/** Shows the feed of a topic, or of one kind of entry. */
const show = (heading: string, activeType: string, params: ActionParams = {}) =>
  ({ name: 'handleLearnContent', params: { heading, activeType, ...params } }) as const;

const tileOf = (title: string, picture: string, count: number, onClick: ActionRequest): TypedNode =>
  box(
    {
      color: 'black01',
      radius: 'lg',
      flex: 1,
      style: { overflow: 'hidden' },
      accessibilityLabel: title,
      actions: { onClick },
    },
    node('image', { src: picture, height: 96, isFullWidth: true }),
    box({ p: 'sm', gap: 4 }, text(title, { variant: 'title3', weight: 700 }), note(`${count} to learn`)),
  );
/**
 * The count is taken from bytes by the same topic that the tile sends as its hashtag, so it agrees
 * with what the feed then shows.
 */
const topicTile = (topic: Topic, picture: string) =>
  tileOf(
    topics[topic],
    picture,
    bytes.filter((byte) => byte.topic === topic).length,
    show(topics[topic], topic, { hashtags: [topic] }),
  );
/**
 * Sends no filters, so its count is that of all entries.
 */
const everything = (picture: string) => tileOf('Everything', picture, bytes.length, show(ALL, ''));

/** A coin and how it moves today. */
const coinChip = (coin: Coin, origin: string): TypedNode =>
  fed(
    'assetChip_cardContainer_main',
    box(
      {
        role: 'button',
        actions: { onClick: open('ASSET', { symbol: coin.symbol, assetType: 'CRYPTO' }) },
      },
      {
        ...node('assetChip', {
          assetIcon: coinLogo(coin, origin),
          displayText: coin.symbol.toUpperCase(),
          percentChange: priceOf(coin).change_day,
        }),
        componentIdentifier: 'assetChip_learn_main',
      },
    ),
  );

/** Leads back to the feed, which is where the user has left it. */
const toFeed = node('icon', {
  name: 'left_arrow_white',
  accessibilityLabel: 'Back',
  isPadding: true,
  actions: { onClick: { name: 'handleLearnContent' } },
});

/**
 * Topics narrow the feed by hashtag and the pills by kind of entry. The coins are the first six of
 * the market's list, in that order.
 */
const discover = (_: unknown, { origin }: Caller) => [
  box(
    { flexDirection: 'row', alignItems: 'center', gap: 12, px: 'sm', height: 64 },
    toFeed,
    text('Discover', { variant: 'title1', weight: 700, renderAs: 'h1' }),
  ),
  section(
    'Topics',
    row(topicTile('basics', pictureAt(origin, 'news_11')), topicTile('market', pictureAt(origin, 'news_12'))),
    row(topicTile('safety', pictureAt(origin, 'news_13')), everything(pictureAt(origin, 'news_14'))),
  ),
  section(
    'Try something else',
    pills(
      pill('Quizzes', show('Quizzes', 'quiz', { byteTypes: ['quiz'] })),
      pill('Polls', show('Polls', 'poll', { byteTypes: ['poll'] })),
      pill('Stories', show('Stories', 'reel', { byteTypes: ['reel'] })),
    ),
  ),
  section('Popular coins', pills(...coins.slice(0, 6).map((coin) => coinChip(coin, origin)))),
];

export const learn: Area = {
  operations: { getCryptoBytesLayoutV2: feed },
  pages: { getLearnDiscoverLayoutV2: discover },
};
