import type { ActionRequest, TypedNode } from '@/core/layout';
import { backArrow, box, button, node, note, text } from '@/core/nodes';
import { event, innerHeaderRow, link, open, page, section, strong, tile, when } from '../../parts';
import type { Area, Caller } from '../../server/area';
import { type Account, investorId, perAccount } from '../../world/accounts';
import { type Coin, coins, opened, priceOf } from '../../world/market';
import { walletOf } from '../../world/wallet';
import type { World } from '../../world/world';
import { hasFundAccount } from '../kyc/status';
import { empty } from '../portfolio/empty';
import { endsOf } from './ends';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** By how many seconds India's clock is ahead of UTC. */
const AHEAD = 5.5 * HOUR;

/**
 * A time on the day on which the user came, at most so many seconds earlier. In the first hours of a day the times move
 * closer together, so that the messages keep their order.
 */
function before({ joinedAt }: Account, seconds: number) {
  const joined = Math.floor(joinedAt / 1000);
  const sinceMidnight = (joined + AHEAD) % DAY;
  return joined - Math.floor(seconds * Math.min(1, sinceMidnight / (4 * HOUR)));
}

const toPage = (query: string) => `ovd://?navigation=${query}`;
const linkTo = (address: string) => ({ android: { text: address }, ios: { text: address } });

interface Words {
  title: string;
  words: string;
  leadsTo?: string;
  buttons?: readonly [label: string, address: string][];
}

const message = (name: string, at: number, { title, words, leadsTo, buttons = [] }: Words) => ({
  id: `${name}_${at}`,
  _id: `${name}_${at}`,
  date: at,
  isRead: false,
  msg: {
    content: [
      {
        title: { text: title },
        message: { text: words },
        action: {
          url: leadsTo ? linkTo(leadsTo) : undefined,
          links: buttons.map(([label, address]) => ({ text: label, url: linkTo(address) })),
        },
      },
    ],
  },
});

type Message = ReturnType<typeof message>;

/** For so long a message about something that has ended stays in the inbox, in milliseconds. */
const KEPT = 7 * DAY * 1000;

/** What has come of the user's own orders, payments and checks. */
const ownNews = (account: Account): readonly Message[] =>
  endsOf(account)
    .filter(({ at }) => at > Date.now() - KEPT)
    .map(({ id, at, title, words, page }) => ({
      ...message(id, Math.floor(at / 1000), { title, words, leadsTo: toPage(page) }),
      isRead: at < opened,
    }));

/** The news about the large coin that had moved most by then. */
function newsOfPrice(at: number): Words {
  const changeOf = (coin: Coin) => priceOf(coin, 1000 * at).change_day;
  const coin = coins
    .slice(0, 30)
    .filter(({ isSuspended }) => !isSuspended)
    .reduce((a, b) => (Math.abs(changeOf(b)) > Math.abs(changeOf(a)) ? b : a));
  const { symbol, name } = coin;
  const change = changeOf(coin);
  return {
    title: `${name} moves`,
    words: `It has ${change < 0 ? 'fallen' : 'risen'} by about ${Math.round(Math.abs(change))}% since yesterday.`,
    leadsTo: toPage(`ASSET&currency=${symbol}`),
    buttons: [
      ['See the chart', toPage(`ASSET&currency=${symbol}`)],
      ['Set an alert', toPage(`CREATE_PRICE_ALERT&symbol=${symbol}`)],
    ],
  };
}

/** For users who have coins. */
const forInvestors = (account: Account, origin: string): readonly Message[] => [
  message('price', before(account, 5 * MINUTE), newsOfPrice(before(account, 5 * MINUTE))),
  message('reports', before(account, 3 * HOUR), {
    title: 'Your reports are ready',
    words: 'Everything you need for your tax return.',
    leadsTo: toPage('REPORTS'),
  }),
  message('learn', before(account, 0) - DAY, {
    title: 'What is a blockchain?',
    words: 'An introduction for beginners, in three minutes.',
    leadsTo: toPage(`NEW_ARTICLEWV&articleUrl=${origin}/articles/blockchain`),
  }),
];
/** What somebody finds who has not invested yet. */
const welcome = (account: Account): readonly Message[] => [
  message('welcome', before(account, 0), {
    title: 'Welcome to Orvanta',
    words: 'New to investing? Find answers to common questions in Help.',
    leadsTo: toPage('SUPPORT'),
  }),
];
/** For users with an account for funds. */
const aboutFunds = (account: Account): readonly Message[] => [
  message('holiday', before(account, 2 * HOUR), {
    title: 'Monday is a market holiday',
    words: 'Mutual fund orders placed on Monday are processed on Tuesday.',
  }),
  message('first', before(account, 0) - 4 * DAY, {
    title: 'Questions about mutual funds?',
    words: 'Find the answers in Help.',
    leadsTo: toPage('SUPPORT'),
  }),
];

interface Reader {
  /** The account of the engagement service, one for each asset class. */
  account?: string;
  /** The user's id, which the account for funds knows in another form. */
  identity?: string;
}

interface Inbox {
  /** What the service has written to the user by itself, by its account. It is written once. */
  letters?: Readonly<Record<string, readonly Message[]>>;
  /** The ids of the messages that the user has read. */
  read: Set<string>;
}
const inboxes = perAccount((): Inbox => ({ read: new Set() }));

const lettersTo = (account: Account, origin: string) => ({
  'local-crypto': Object.keys(walletOf(account).coins).length
    ? forInvestors(account, origin)
    : welcome(account),
  'local-funds': hasFundAccount(account) ? aboutFunds(account) : [],
});

const readerOf = (identity = '', { accounts }: World) =>
  accounts.find(({ uuid }) => [uuid, investorId(uuid)].includes(identity));

function inboxOf({ account = '', identity }: Reader, { world, origin }: Caller) {
  const reader = readerOf(identity, world);
  if (!reader) return [];
  const inbox = inboxes(reader);
  inbox.letters ??= lettersTo(reader, origin);
  const news = account === 'local-crypto' ? ownNews(reader) : [];
  return [...news, ...(inbox.letters[account] ?? [])]
    .map((each) => ({ ...each, isRead: each.isRead || inbox.read.has(each.id) }))
    .sort((a, b) => b.date - a.date);
}

const settings: ActionRequest = open('NOTIFICATION');

const frame = (): readonly TypedNode[] => [
  node(
    'header',
    { px: 'sm', pt: 'zero', pb: 'zero', headerBackgroundColor: 'black' },
    innerHeaderRow(backArrow, text('Notifications', { variant: 'title1', weight: 700, renderAs: 'h1' })),
    node('icon', {
      name: 'settings_white',
      accessibilityLabel: 'Notification settings',
      actions: { onClick: settings },
    }),
  ),
  ...(['todayNotificationCardsHeader', 'notificationCardsHeader'] as const).map((type) =>
    node(
      type,
      {},
      {
        ...box(
          { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
          strong('Earlier', { renderAs: 'h2' }),
          node('pills', { label: 'Mark all as read', variant: 'ghost', hasGhostPadding: false }),
        ),
        componentIdentifier: 'header_main',
      },
    ),
  ),
  node('notificationCard', { title: '', message: '', date: '' }),
];

const nothing = [empty('No notifications yet', 'We will let you know here when there is news.')];

const allowed = 'isNotificationEnabled';

/** The notification settings: what the user is told of, and where. */
const choices = page(
  'Notification settings',
  section(
    'On this device',
    tile(
      when(allowed, true, note('This device does not block our notifications.')),
      when(
        allowed,
        false,
        note('Notifications are turned off on this device.', { mb: 'sm' }),
        button('Allow notifications', { name: 'enableNotification' }),
      ),
    ),
  ),
  section(
    'What we notify you about',
    tile(
      link('notification_add', 'Price alerts', open('PRICE_ALERT_LISTING')),
      link('star', 'Coins in your watchlist', open('SETTINGS')),
    ),
  ),
);

/** The messages of the engagement service, and the pages around them. */
export const inbox: Area = {
  pages: {
    getNotificationLayout: frame(),
    getEmptyNotificationsLayout: {
      components: nothing,
      logServiceEvent: {
        getInboxMessageUnreadCount: event('Notification Centre Viewed'),
        markReadInboxMessageForId: event('Notification Read'),
        handlePrimaryCTA: event('Notification First Button Clicked'),
        handleSecondaryCTA: event('Notification Second Button Clicked'),
        handleMarkAllRead: event('All Notifications Read'),
      },
    },
    'getLayout notification': choices,
  },
  rest: {
    'POST /engagement/inbox': inboxOf,
    'POST /engagement/markRead': ({ id = '', identity }: Reader & { id?: string }, { world }) => {
      const reader = readerOf(identity, world);
      if (reader) inboxes(reader).read.add(id);
      return { success: Boolean(reader) };
    },
  },
};
