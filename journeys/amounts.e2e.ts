import assert from 'node:assert/strict';
import { test } from 'node:test';
import { node } from '@/core/nodes';
import { pages } from '../sandbox/areas';
import { keep, setOut } from './support';

const shown = { name: 'handleShowToast', params: { toastType: 'positive', message: 'Pressed' } } as const;
const coin = { coinName: 'Bitcoin', coinIcon: 'none', percentChange: 9.99, percentChangeLabel: 'Profit%' };
const levels = (price: string, qty: string) => [{ price, qty }];

const wealthy = [
  node('assetReturnsCard', {
    firstTitle: 'Invested',
    firstValue: '₹1,12,45,678.90',
    secondTitle: 'Current',
    secondValue: '₹1,13,77,012.40',
  }),
  node('marketDepth', {
    bid: levels('0.001984', '44,30,03,091.8'),
    ask: levels('0.001985', '1,03,21,432.5'),
    totBuyQty: '1,44,30,03,091.8',
    totSellQty: '44,30,03,091.8',
  }),
  node('marketDepth', { bid: levels('56,08,081.95', '0.0454'), ask: levels('56,14,815.69', '0.1731') }),
  node('assetStatistics', { data: { open: '54,94,919.69', high: '1,56,52,931.90', low: '54,82,612.12' } }),
  node('assetExpCard', {
    cardColor: 'black01',
    cardPadding: 'sm',
    cardTitle: 'Performance',
    cardTitleColor: 'white',
    pillData: ['1D', '1W', '1M', '1Y', '5Y'],
    coinData: ['Low', 'Average', 'High'].map((label) => ({ label, price: '₹1,56,12,345.10' })),
    staticRangeCardHeight: '8px',
    actions: { onPillClick: shown },
  }),
  node('portfolioAssetCard', {
    ...coin,
    footerLabel1: 'Invested',
    footerValue1: '₹1,02,14,814.41',
    footerLabel2: 'Quantity',
    footerValue2: '0.12345678',
    footerLabel3: 'Average price',
    footerValue3: '₹51,02,480.00',
  }),
  node('assetNetWorthCard', {
    name: 'NIFTY',
    price: '24,141.95',
    change: 1284.65,
    percentage: 12.3,
    width: 160,
  }),
];

/** Runs in the page. Finds texts that are cut, overlap, or come too close to the edges. */
const unreadable = () =>
  [...document.querySelectorAll('[dir=auto]')]
    .filter((text) => text.checkVisibility())
    .map((text) => {
      const range = document.createRange();
      range.selectNodeContents(text);
      const lines = new Set([...range.getClientRects()].map(({ top }) => top));
      const words = text.textContent;
      const isBroken = lines.size > 1 && !/[a-z]/i.test(words);
      return {
        words,
        ink: range.getBoundingClientRect(),
        isCut: text.scrollWidth > text.clientWidth || isBroken,
      };
    })
    .filter(
      ({ ink, isCut }, i, all) =>
        isCut ||
        ink.left < 16 ||
        ink.right > innerWidth - 16 ||
        all.some(
          ({ ink: other }, j) =>
            i !== j &&
            Math.min(ink.right, other.right) - Math.max(ink.left, other.left) > 1 &&
            Math.min(ink.bottom, other.bottom) - Math.max(ink.top, other.top) > 2,
        ),
    )
    .map(({ words }) => words);

test('amounts are never cut and never overlap, not even on a narrow phone', async () => {
  pages.WEALTHY = wealthy;
  const { page, signIn, sees } = await setOut();
  await signIn('/DYNAMIC?pageName=WEALTHY');
  await sees('Average price');
  await sees('NIFTY');
  for (const width of [390, 360, 320]) {
    await page.setViewportSize({ width, height: 1600 });
    await keep(page, `amounts-${width}`);
    assert.deepEqual(await page.evaluate(unreadable), [], `at ${width} pixels`);
  }
});
