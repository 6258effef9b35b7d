import type { TypedNode } from '@/core/layout';
import { node } from '@/core/nodes';
import { open, pictureAt } from '../../parts';
import { type Answer, type Area, type Caller, Refusal, webPage } from '../../server/area';
import { type Coin, coinBySymbol, DAY, rateAt, roughly } from '../../world/market';
import { FEE } from '../../world/wallet';

interface Article {
  title: (name: string) => string;
  text: (coin: Coin) => string;
}

const paragraphs = (...texts: readonly string[]) => texts.map((text) => `<p>${text}</p>`).join('');
const answers = (all: Readonly<Record<string, string>>) =>
  Object.entries(all)
    .map(([question, answer]) => `<h2>${question}</h2><p>${answer}</p>`)
    .join('');

const ARTICLES: readonly Article[] = [
  {
    title: (name) => `What moved ${name} this week`,
    text: (coin) => {
      const before = rateAt(coin, Math.max(Date.now() - 7 * DAY, coin.since));
      const change = 100 * (rateAt(coin) / before - 1);
      const moved = `${change < 0 ? 'lost' : 'gained'} ${Math.abs(change).toFixed(1)} %`;
      return paragraphs(
        `${coin.name} has ${moved} in seven days, and costs about ${roughly(rateAt(coin))} now.`,
        'Most of that is the market as a whole: when the large coins rise or fall, the others follow, and often overshoot.',
        'One week says little about the next. Whoever buys for years looks at the year, and lets the week be.',
      );
    },
  },
  {
    title: (name) => `${name} for beginners`,
    text: ({ name }) =>
      paragraphs(
        `You need not buy a whole ${name}: ₹100 buy a part of one, which rises and falls just as much.`,
        'Its price can halve within weeks. Buy only for money that you can spare, and do not put all of it into one coin.',
        'If you do not know when to begin, let a plan buy a little each month. Then the right moment matters less.',
      ),
  },
  {
    title: (name) => `Five questions about ${name}, answered`,
    text: ({ name }) =>
      answers({
        'When can I sell?': `At any time. The market for ${name} never closes.`,
        'What does a trade cost?': `${100 * FEE} % of its amount. You see the fee before you order.`,
        'Can I name the price myself?':
          'Yes, with a limit order. It waits for your price, and costs nothing if that never comes.',
        'Can I lose everything?': 'Yes. No law and no bank stands behind the price of a coin.',
        'What about taxes?': 'Gains are taxed, and 1 % of what you sell goes to the tax office at once.',
      }),
  },
];

const LOOK = `<style>
:root{color-scheme:light dark}
body{background:#fff;color:#121319;font:16px/1.55 -apple-system,Segoe UI,Roboto,sans-serif}
h1{font-size:26px;line-height:1.25}h2{font-size:17px;margin:24px 0 4px}h2+p{margin-top:0}
@media(prefers-color-scheme:dark){body{background:#121319;color:#e9eaf0}}
</style>`;

/** The app itself says of which coin. */
export const news: TypedNode = {
  ...node('listContainer'),
  dataFetchType: 'DYNAMIC',
  dataFetchDetails: { query: 'getAssetCryptoBytes', params: {} },
};

const coinOf = (symbol = 'btc') => coinBySymbol.get(symbol) ?? coinBySymbol.get('btc')!;

function cards({ params = {} }: { params?: { symbol?: string } }, { origin }: Caller): readonly TypedNode[] {
  const { symbol, name } = coinOf(params.symbol);
  return ARTICLES.map(({ title }, i) =>
    node('newsCard', {
      variant: 'horizontal',
      title: title(name),
      author: 'Orvanta Learn',
      passedTime: `${i + 2} hours ago`,
      image: pictureAt(origin, `news_${i + 1}`),
      borderRadiusTop: i === 0,
      borderRadiusBottom: i === ARTICLES.length - 1,
      actions: {
        onClick: open('GENERIC_WEBVIEW', { webURL: `${origin}/news/${i}?coin=${symbol}`, title: 'News' }),
      },
    }),
  );
}

const article: Answer = ({ id = '', coin }: { id?: string; coin?: string }) => {
  const found = ARTICLES[Number(id)];
  if (!found) throw new Refusal(404, 'There is no such article');
  const about = coinOf(coin);
  const title = found.title(about.name);
  return webPage(title, `${LOOK}<h1>${title}</h1>${found.text(about)}`);
};

/** What there is to read about a coin. */
export const newsArea: Area = {
  operations: { getAssetCryptoBytes: cards },
  rest: { 'GET /news/*': article },
};
