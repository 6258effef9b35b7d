/*
 * Serves the help in the app: layouts that lead from asset classes to topics, their parts and the
 * articles, and web pages for an article and the chat. Each row carries the ids that the next page
 * needs, and that page looks them up in the constant lists of helpTree, so no progress is kept
 * between requests. The same lists feed the search and the tree of links. Only the chat token and
 * the premium mark ask for a signed-in user.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { backArrow, box, fed, node, note, text } from '@/core/nodes';
import { event, innerHeaderRow, section, toWriting } from '../../parts';
import { type Area, type Caller, Refusal, signedIn, webPage } from '../../server/area';
import { NOT_READY } from '../../world/accounts';
import { articles, type Topic, topics } from './helpTree';

// No page here asks who the user is, because users who have forgotten the PIN need help, too.

const articleAt = (id: number, { origin }: Caller) => `${origin}/hc/articles/${id}`;

/**
 * The names in params are those that the pages below read: asset for topicList, topicId for
 * partList, subtopicId for articleList. If one is renamed on one side only, the next page loses
 * its rows.
 */
const to = (page: string, reference: string, params: object): ActionRequest => ({
  name: 'supportNavigation',
  page,
  params: { reference, ...params },
});

const chat: ActionRequest = { name: 'openZendeskChat', params: { isChat: true } };

const helpHeader = (title: string, ...icons: TypedNode[]) =>
  node(
    'header',
    { px: 'sm', pt: 'zero', pb: 'zero', flexGrow: 1, margin: icons.length ? 'xxl' : undefined },
    innerHeaderRow(
      backArrow,
      text(title, { variant: 'title1', weight: 700, renderAs: 'h1', numberOfLines: 1, flexShrink: 1 }),
    ),
    ...icons,
  );

const searchIcon = node('icon', {
  name: 'search_white',
  accessibilityLabel: 'Search the help',
  actions: { onClick: { name: 'handleToggle', params: { referance: 'supportSearch' } } },
});
const chatIcon = node('icon', {
  name: 'support_white',
  accessibilityLabel: 'Chat with us',
  actions: { onClick: chat },
});

const row = (title: string, onClick: ActionRequest) =>
  node('verificationCard', {
    title,
    isBorderBottom: true,
    isHorizontalPadding: false,
    backgroundColor: 'transparent',
    iconRight: 'right_triangle_arrow_white',
    iconRightSize: 'xxs',
    actions: { onClick },
  });

const contact = (
  title: string,
  subTitle: string,
  icon: 'support_white' | 'edit_white',
  onClick: ActionRequest,
) =>
  node('verificationCard', {
    title,
    subTitle,
    icon,
    iconRight: 'right_triangle_arrow_white',
    actions: { onClick },
  });
/**
 * This one object stands both on the help page and in the footer of the articles, so a change to
 * it shows in both places.
 */
const chatCard = {
  ...contact('Chat with us', 'Available 24x7', 'support_white', chat),
  componentIdentifier: 'verificationCard_chatWithUs',
};
const ticketCard = contact('Write to us', 'We reply within 24 hours', 'edit_white', toWriting);

const opened = (screen_name: string) =>
  node('loadPageEvent', { eventDetails: { screen_name, event_name: 'Opened' } });

/** The names of the events of the search. */
const logServiceEvent = {
  useEffect: event('Help Search Opened'),
  handleChange: event('Help Search Typed'),
};

/**
 * The title also names the screen in the event of opening, so a page that finds nothing is logged
 * as "Help".
 */
const list = (title: string, header: TypedNode, ...nodes: TypedNode[]) => ({
  components: [opened(title), header, ...nodes],
  logServiceEvent,
});

const readArticle = (id: number, asset: string, caller: Caller) =>
  to('SUPPORTARTICLEWEBVIEW', 'articleWebView', { selectedArticle: articleAt(id, caller), asset });

/**
 * The second value ties a row of the help page to its topics: topicList finds its title by it and
 * keeps the topics with the same asset. It must match Topic.asset exactly.
 */
const classes = [
  ['Crypto and your account', ''],
  ['US stocks', 'us-stocks'],
  ['Mutual funds', 'mutual-funds'],
  ['Fixed deposits', 'fixed-deposit'],
] as const;

/** The articles that are asked for most. */
const ASKED_MOST = [1, 3, 9];

/**
 * Popular questions come in the order of the articles in the tree, not in that of ASKED_MOST. The
 * chat card needs an account in the request, because the token of the chat is made from the user's
 * uuid.
 */
const home = (_: unknown, caller: Caller) => ({
  pageAttributes: { fragmentContainer: true },
  components: [
    helpHeader('Help', searchIcon),
    node(
      'viewHOC',
      { horizontalPadding: 'sm', topPadding: 'xs', bottomPadding: 'lg' },
      opened('Help'),
      section(
        'Popular questions',
        box(
          {},
          ...articles
            .filter(({ id }) => ASKED_MOST.includes(id))
            .map(({ id, heading, asset }) => row(heading, readArticle(id, asset, caller))),
        ),
      ),
      section(
        'All topics',
        box({}, ...classes.map(([title, asset]) => row(title, to('SUPPORTTOPICS', '', { asset })))),
      ),
      section('Contact us', ...(caller.account ? [chatCard] : []), ticketCard),
      note('To chat with us, sign in first.', { textAlign: 'center' }),
    ),
  ],
  logServiceEvent,
});

/**
 * The second label is also the value that topicList compares with topicsType, so a change of its
 * wording or place changes when the Hinglish titles appear.
 */
const languages = ['English', 'Hinglish'];
const languageSwitch = fed(
  'lang_switch_main',
  box(
    { pt: 'sm', pb: 'sm' },
    node('switchButton', {
      labels: languages,
      actions: {
        onClick: {
          name: 'handleLanguageChange',
          params: { eventDetails: { component_name: 'Help Language', event_name: 'Changed' } },
        },
      },
    }),
  ),
);

const topicList = ({ asset = '', topicsType = '' }: { asset?: string; topicsType?: string }) => {
  // With Hinglish chosen, topic 190 becomes "Paisa aur rewards", while topic 105 has no other
  // title and keeps its own.
  const titleOf = ({ title, other }: Topic) => (topicsType === languages[1] && other) || title;
  const title = classes.find(([, name]) => name === asset)?.[0] ?? 'Help';
  return list(
    title,
    // on a locked phone the app leaves the last icon out
    helpHeader(title, searchIcon, chatIcon),
    ...(asset ? [] : [languageSwitch]),
    ...topics
      .filter((topic) => topic.asset === asset)
      .map((topic) =>
        row(titleOf(topic), to('SUPPORTSUBTOPICS', 'subTopics', { topicId: `${topic.id}`, asset })),
      ),
  );
};

const partList = ({ topicId, asset = '' }: { topicId?: string | number; asset?: string }) => {
  // The row sends the id as text, "190", but the tree holds numbers. Without an id the conversion
  // gives NaN, which equals nothing, so the page shows its header and no rows.
  const topic = topics.find(({ id }) => id === Number(topicId));
  const title = topic?.title ?? 'Help';
  return list(
    title,
    helpHeader(title, searchIcon),
    ...(topic?.parts ?? []).map(({ id, title }) =>
      row(title, to('SUPPORTARTICLES', 'articles', { topicId, subtopicId: id, asset })),
    ),
  );
};

const articleList = (
  { subtopicId, asset = '' }: { subtopicId?: string | number; asset?: string },
  caller: Caller,
) => {
  // Searches by the part alone, without its topic: 213 finds articles 1 and 2, and the first of
  // them supplies the title "Deposit money".
  const found = articles.filter(({ part }) => part.id === Number(subtopicId));
  const title = found[0]?.part.title ?? 'Help';
  return list(
    title,
    helpHeader(title, searchIcon),
    ...found.map(({ id, heading }) => row(heading, readArticle(id, asset, caller))),
  );
};

const NOTHING = 'nothing';

const search = ({ searchQuery = '' }: { searchQuery?: string }, caller: Caller) => {
  // Spaces around the query would leave empty strings, which the filter drops. A query without
  // words matches all articles, because every is true for an empty list.
  const words = searchQuery.toLowerCase().split(/\s+/).filter(Boolean);
  // A word may stand anywhere in the heading or the text, even inside a longer word, but all words
  // must occur: "bank upi" finds article 1, which has both. The word in NOTHING rules out every
  // article, also next to other words.
  const found = articles.filter(({ heading, text }) =>
    words.every((word) => word !== NOTHING && `${heading} ${text}`.toLowerCase().includes(word)),
  );
  // Here topic_id holds the id of the part, just as tree lists the parts under the name topics:
  // article 1 comes with 213, not with 190.
  return {
    success: true,
    data: {
      articles: found.map(({ id, heading, part, asset }) => ({
        id,
        topic_id: part.id,
        heading,
        link: articleAt(id, caller),
        assetType: asset,
      })),
    },
  };
};

const tree = (_: unknown, caller: Caller) => ({
  data: {
    topics: topics.map(({ id, parts }) => ({
      id,
      topics: parts.map((part) => ({
        id: part.id,
        articles: part.articles.map((article) => ({ id: article.id, link: articleAt(article.id, caller) })),
      })),
    })),
  },
});

/** The app lays articles on a white sheet, in the dark theme, too. */
const onWhite = '<style>:root{color-scheme:light;--page:#fff;--text:#121319}</style>';

const articlePage = ({ id }: { id?: string }) => {
  // The ids are compared as text, so only the exact number leads to an article: "1" does, while
  // "01" and "1x" end in the 404.
  const article = articles.find((each) => `${each.id}` === id);
  if (!article) throw new Refusal(404, 'no such article');
  return webPage(
    article.heading,
    `${onWhite}<div class="header">Orvanta help centre</div><h1>${article.heading}</h1><p>${article.text}</p>`,
  );
};

/**
 * The chat runs wholly in the browser: its script sends nothing to the server, and each message
 * gets the same answer after 600 ms. The script reaches the log through the global that browsers
 * make from the id "said", so that id must stay. Because textContent is used, typed tags show as
 * plain text.
 */
const chatPage = `<style>
#said{display:grid;gap:8px;justify-items:start}
#said div{max-width:80%;padding:10px 16px;border-radius:16px 16px 16px 4px;background:var(--field);overflow-wrap:anywhere}
#said .You{justify-self:end;border-radius:16px 16px 4px 16px;background:#514ed8;color:#fff}
</style><h1>Hello!</h1><p>How can we help?</p><div id="said" role="log"></div>
<form style="display:flex;gap:8px;margin-top:24px"><input aria-label="Message" placeholder="Your message" style="flex:1;min-width:0">
<button>Send</button></form><script>
const say = (who, words) => {
  const line = said.appendChild(document.createElement('div'));
  line.className = who;
  line.textContent = who === 'You' ? words : who + ': ' + words;
  line.scrollIntoView();
};
document.forms[0].onsubmit = (event) => {
  event.preventDefault();
  const field = event.target[0];
  if (!field.value) return;
  say('You', field.value);
  field.value = '';
  setTimeout(say, 600, 'Priya', 'Thank you. Let me have a look.');
};
</script>`;

/** Topics, articles, and the ways to reach the support. */
export const help: Area = {
  operations: {
    getAllSupportData: tree,
    getChatSupportDetails: (_, { origin }) => ({
      keyData: { apiUrl: origin, orgId: 'sandbox', name: 'Orvanta_Support' },
    }),
    getSearchResults: search,
    getZenchatToken: (_, caller) => {
      const { uuid, phone } = signedIn(caller);
      // The user NOT_READY gets a 403 in place of a token. The endings below tell of a refused
      // chat, so the two should change together.
      if (phone === NOT_READY.phone) throw new Refusal(403, 'no chat for this user');
      return {
        data: { tokenString: `chat-${uuid}` },
        keyData: {
          androidUserKey: 'android',
          iosUserKey: 'ios',
          androidPremiumUserKey: 'android-premium',
          iosPremiumUserKey: 'ios-premium',
          usStocksUserKey: 'android-stocks',
          usStocksIOSUserKey: 'ios-stocks',
        },
      };
    },
    user: (_, caller) => ({ is_premium_user: signedIn(caller).hasFunds }),
  },
  pages: {
    getArticleContactFooter: [
      text('Contact us', { variant: 'header3', weight: 800, mb: 'sm' }),
      box({ gap: 12 }, chatCard, ticketCard),
    ],
    getSupportArticles: articleList,
    getSupportSubTopics: partList,
    getSupportTopics: topicList,
    'getLayout Support': home,
    'getLayout supportArticleWebView': [helpHeader('Help')],
  },
  rest: {
    'GET /chat': () => webPage('Chat with us', chatPage),
    'GET /hc/articles/*': articlePage,
  },
  endings: {
    [`"${NOTHING}", in the search of the help`]: 'It finds nothing.',
    'A chat with the support, as Ravi': 'It is refused.',
  },
};
