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
        `${coin.name} has ${moved} in seven days, to about ${roughly(rateAt(coin))} now.`,
        'Most of that is the market as a whole. When the large coins rise or fall, the others follow, and often by more.',
        'One week says little about the next. If you invest for years, look at the year, not the week.',
      );
    },
  },
  {
    title: (name) => `${name} for beginners`,
    text: ({ name }) =>
      paragraphs(
        `You do not have to buy a whole ${name}. ₹100 buys you a part of one, which rises and falls just as much.`,
        'Its price can halve within weeks. Invest only what you can afford to lose, and do not put all of it into one coin.',
        'Not sure when to start? Set up a SIP and buy a little every month. Then timing matters less.',
      ),
  },
  {
    title: (name) => `Five questions about ${name}, answered`,
    text: ({ name }) =>
      answers({
        'When can I sell?': `At any time. The market for ${name} never closes.`,
        'What does a trade cost?': `${100 * FEE}% of the amount. You see the fee before you order.`,
        'Can I set my own price?':
          'Yes, with a limit order. It waits for your price, and costs nothing if the price is never reached.',
        'Can I lose everything?': 'Yes. No bank or regulator guarantees the price of a coin.',
        'What about taxes?': 'Gains are taxed at 30%, and 1% TDS is deducted when you sell.',
      }),
  },
];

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
  return webPage(title, `<h1>${title}</h1>${found.text(about)}`);
};

/** What there is to read about a coin. */
export const newsArea: Area = {
  operations: { getAssetCryptoBytes: cards },
  rest: { 'GET /news/*': article },
};
