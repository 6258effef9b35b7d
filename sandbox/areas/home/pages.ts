import type { ActionRequest, AttributesOf, TypedNode } from '@/core/layout';
import { box, fed, node, note, text } from '@/core/nodes';
import { invitationCard, open, pictureAt, strong, tileList } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { coins, priceOf } from '../../world/market';
import { watched, watchlistOf } from '../../world/watchlist';
import { coinAttributes, coinRow, coinTile } from '../market/coinRows';
import { classes, holdsSome } from '../portfolio/classes';
import { STORIES, seenEntry } from './story';
import { chosenGain, holdings } from './worth';

const icon = (name: string, accessibilityLabel: string, onClick: ActionRequest) =>
  node('icon', { name, accessibilityLabel, isPadding: true, actions: { onClick } });
const list = (attributes: AttributesOf<'listContainer'>, ...nodes: TypedNode[]) =>
  node('listContainer', attributes, ...nodes);

/** Answers the header on its own: it comes from another service than the page. */
export function homeHeader(caller: Caller): readonly TypedNode[] {
  const { firstName } = signedIn(caller);
  return [
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12, px: 'sm', height: 64 },
      box(
        { accessibilityLabel: 'Your profile', actions: { onClick: open('PROFILE') } },
        firstName
          ? node('coinIcon', { alt: firstName, size: 'lg' })
          : node('icon', { name: 'smile_blue', size: 'lg', sameForLight: true }),
      ),
      box(
        { flex: 1 },
        text(firstName ? `Hello, ${firstName}` : 'Hello', {
          variant: 'title1',
          weight: 700,
          numberOfLines: 1,
          renderAs: 'h1',
        }),
      ),
      box(
        { flexDirection: 'row', alignItems: 'center', gap: 20 },
        icon('search_white', 'Search', open('ASSETSEARCH', { assetType: 'CRYPTO' })),
        box(
          {},
          icon('notification_white', 'Notifications', open('NOTIFICATION_CENTER')),
          fed(
            'mascot_icon_with_dot_main',
            node('dot', {
              width: 8,
              height: 8,
              color: 'market_down',
              left: '',
              bottom: '',
              testId: 'unread',
            }),
          ),
        ),
      ),
    ),
  ];
}

const stories = (origin: string): TypedNode =>
  list(
    {
      variant: 'horizontal',
      space: 'xs',
      spacingRight: 'sm',
      rightGradientColor: 'black1',
      mb: 'md',
      layoutBatchSize: 5,
    },
    ...STORIES.map(({ label, symbol }, i) => {
      const seen = seenEntry(i);
      // only this action also writes entries
      const onClick = {
        name: 'goToPage',
        page: 'DYNAMIC',
        params: { pageName: 'HOME_STORY', first: i, stateIdentifiersToUpdate: { [seen]: true } },
      } as const;
      return box(
        {
          alignItems: 'center',
          gap: 6,
          width: 64,
          accessibilityLabel: `Story: ${label}`,
          actions: { onClick },
        },
        fed(
          'updateAttributes_main',
          node('storyIcon', { imageUrl: pictureAt(origin, `cover_${symbol}`), size: 'xl' }),
          { mapper: { isWatched: seen } },
        ),
        text(label, { variant: 'tag', weight: 700, color: 'grey01_black04', numberOfLines: 1 }),
      );
    }),
  );

const slides = (origin: string) =>
  node(
    'carouselContainer',
    { variant: 'horizontal', showIndicator: true, isHaveSpacing: true },
    invitationCard(origin, {
      title: 'Invite a friend',
      description: 'You both get ₹100 in Bitcoin',
      CTALabel: 'Invite',
      color: 'purple_secondary06',
      picture: 'invite',
      onClick: open('INVITECONTACT'),
    }),
    invitationCard(origin, {
      title: 'Earn on your coins',
      description: 'Up to 6% p.a., paid in coins',
      CTALabel: 'See how',
      picture: 'returns',
      onClick: open('STAKING_HOME', { createPage: true }),
    }),
    invitationCard(origin, {
      title: 'A little every month',
      description: 'Buy crypto automatically, from ₹100',
      CTALabel: 'Start a plan',
      color: 'blue_secondary04',
      picture: 'chart',
      onClick: open('DYNAMIC', { pageName: 'START_PLAN' }),
    }),
  );

/** Slides have half a gap at their sides, too. */
const banners = (origin: string) => box({ style: { marginHorizontal: -2 } }, slides(origin));

const POPULAR = ['btc', 'eth', 'sol', 'xrp', 'doge', 'bnb', 'ada', 'avax'];

export const popularCoins = (origin: string) =>
  watched(POPULAR).map((coin) => coinTile(coin, origin, 'popular'));

export const popular = (origin: string): TypedNode =>
  fed(
    'listContainer_popular',
    list(
      {
        title: 'Popular coins',
        ...tileList,
        pillLabel: 'View All',
        actions: { onCTAClick: open('MARKET', { categoryKey: 'all' }) },
      },
      ...popularCoins(origin),
    ),
    { query: 'getPopularCoins', params: {} },
  );

const watchlist = (account: Account, origin: string): TypedNode =>
  fed(
    'listContainer_watchlist',
    list(
      {
        title: 'Watchlist',
        space: 'xs',
        mb: 'md',
        actions: { onCTAClick: open('DYNAMIC', { pageName: 'WATCHLIST' }) },
      },
      ...watched(watchlistOf(account).symbols).map((coin) => coinRow(coin, origin, 'watchList')),
      box(
        { color: 'black01', radius: 'md', p: 'sm', gap: 4 },
        strong('Keep an eye on a coin'),
        note('Add it to your watchlist to see its price here.'),
      ),
    ),
    { params: {} },
  );

const byChange = (direction: 1 | -1) =>
  [...coins].sort((a, b) => direction * (priceOf(b).change_day - priceOf(a).change_day)).slice(0, 4);

export const movers = (origin: string) =>
  node('assetsListCard', {
    title: 'Top movers',
    subTitle: 'last 24 hours',
    tabHeader: [{ label: 'Gainers' }, { label: 'Losers' }],
    tabBody: ([1, -1] as const).map((direction) =>
      byChange(direction).map((coin) => coinAttributes(coin, origin, 'movers')),
    ),
    wrapperProps: { color: 'transparent', px: 'zero', py: 'zero', radius: 'zero' },
    hasFullWidth: false,
    disableGradient: true,
    ctaLabel: 'See the market',
    actions: { onCtaClick: open('MARKET', { categoryKey: 'gainers' }) },
  });

const learning = [
  text('Learn something new', { variant: 'header4', weight: 700, mb: 'sm' }),
  node('cryptoBytesCarousel', {
    dataFetchDetails: { query: 'getCryptoBytes', params: { start: 0, count: 4 } },
  }),
  node('marginView', { margin: 'md' }),
  node('homeQuiz', { color: 'black01', radius: 'lg', p: 'md' }),
];

export function homePage(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const { origin } = caller;
  const offers = [banners(origin), node('marginView', { margin: 'lg' })];
  const hasBought = classes.some((each) => holdsSome(account, each));
  return [
    node('homeHeader'),
    chosenGain,
    stories(origin),
    ...holdings(account),
    // what a newcomer needs next is a coin, not an offer
    ...(hasBought ? [...offers, popular(origin)] : [popular(origin), ...offers]),
    watchlist(account, origin),
    movers(origin),
    node('marginView', { margin: 'lg' }),
    ...learning,
    node('marginView', { margin: 'xl' }),
  ];
}
