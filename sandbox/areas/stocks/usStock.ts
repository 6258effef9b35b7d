/*
 * Shows US stocks: a row and a tile for lists, and the page of a single stock. Each figure is
 * worked out here for the first view, and on the page the price, its change and the holding are
 * also tied to paths in the app's store, so they can change without a reload. The paths contain
 * the symbol, which is why symbols with a dot need care. Buying and selling go through
 * withAccount.
 */
import type { TypedNode } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { box, button, fed, node, note } from '@/core/nodes';
import { line, link, open, row, section, stored, tile } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { DAY } from '../../world/market';
import { usPortfolio } from '../../world/portfolios';
import { type UsStock, usPriceAt, usPriceOf, usStocks } from '../../world/usStocks';
import { companyLogo } from './logo';

/**
 * Takes unknown, so callers can pass numbers as well as the results of the decimal functions.
 */
export const dollars = (amount: unknown) => formatCurrency(amount, { currency: 'USD' });

/**
 * Row and tile share these attributes, so a stock looks and opens the same in both. toFixed keeps
 * two decimals: 12.5 becomes “12.50”.
 */
function look(stock: UsStock, origin: string) {
  const { asset_price, price_change } = usPriceOf(stock);
  const coinIcon = companyLogo(stock.symbol, origin);
  return {
    coinSymbol: stock.symbol,
    coinName: stock.name,
    coinIcon,
    currency: '$',
    price: asset_price.toFixed(2),
    percentChange: price_change.toFixed(2),
    actions: {
      onClick: open('ASSET', { symbol: stock.symbol, assetType: 'USST', name: stock.name, coinIcon }),
    },
  };
}
export const usStockRow = (stock: UsStock, origin: string) => node('assetCardLite', look(stock, origin));
export const usStockTile = (stock: UsStock, origin: string) =>
  node('assetCard', { ...look(stock, origin), variant: 'horizontal' });

/** Opens a page if the user has an account for US stocks, else the next step to one. */
export const withAccount = (page: string, params: object) =>
  ({ name: 'goToPagePostUSKycValidation', page, params: { ...params } }) as const;

/**
 * The pageQuery must match the name under which the order pad is registered, without its
 * getTradeLayout prefix.
 */
const toOrder = (symbol: string, mode: 'BUY' | 'SELL') =>
  withAccount('TRADE', { pageQuery: 'USStockTrade', symbol, mode });

/**
 * Gives undefined if the user holds none of the stock; the page then shows zeros and no button to
 * sell.
 */
const heldOf = (symbol: string, caller: Caller) =>
  usPortfolio(signedIn(caller)).portfolio_balance.find((each) => each.symbol === symbol);

/** The user's holding of the stock. The figures follow the store, also after an order. */
function holding({ symbol, name }: UsStock, held: ReturnType<typeof heldOf>): TypedNode {
  // For a symbol ABC, the field main_balance is read from
  // user.usPortfolioData.portfolio_balance.ABC.main_balance. The value comes from the server's own
  // portfolio.
  const figure = (field: string, value: string) =>
    stored(`user.usPortfolioData.portfolio_balance.${symbol}.${field}`, { value });
  // the dot in a symbol such as BRK.B would split a path of the store
  const figures = symbol.includes('.')
    ? [link('portfolio', 'Your portfolio', open('PORTFOLIO', { asset: 'USST' }))]
    : [
        row(note('Shares'), figure('main_balance', String(held?.main_balance ?? 0))),
        row(note('Current value'), figure('current_value_formatted', held?.current_value_formatted ?? '$0')),
        row(
          note('Invested'),
          figure(
            'invested_value_with_fee_formatted_and_rounded',
            held?.invested_value_with_fee_formatted_and_rounded ?? '$0',
          ),
        ),
      ];
  const orders = link('history', 'Orders', open('ASSET_ORDERS', { symbol, assetType: 'us_stock' }));
  return section(`Your ${name}`, tile(...figures, orders));
}

/** The page of a US stock; its last part stays at the lower edge. Nothing for what is none. */
export function usStockPage(symbol: string, caller: Caller): readonly TypedNode[] | undefined {
  // An unknown symbol is no error here: the caller gets undefined and can decide what to show.
  const stock = usStocks.find((each) => each.symbol === symbol);
  if (!stock) return undefined;
  const { asset_price, price_change } = usPriceOf(stock);
  const held = heldOf(symbol, caller);
  // Live prices are kept under a symbol with an underscore, so BRK.B is found as BRK_B and the
  // path stays whole. replace with a string changes the first dot only.
  const livePath = (field: string) => `assets.usStockAsset.${symbol.replace('.', '_')}.${field}`;
  // Equal flex gives both buttons the same width; if Buy stands alone, it fills the row.
  const half = (title: string, mode: 'BUY' | 'SELL', variant?: 'quaternary') =>
    box({ flex: 1 }, button(title, toOrder(symbol, mode), { variant }));
  // The box with the buttons has to remain the last element, so new sections belong before it.
  return [
    // keeps its price up to date
    fed('listContainer_us_stock_popular', node('fragment'), { params: { usStockSymbols: [symbol] } }),
    node('assetGraphHeader', {
      price: asset_price.toFixed(2),
      priceStateKey: livePath('asset_price'),
      percentChange: price_change,
      currency: '$',
      isHighLowVisible: false,
      // a property of the page: after a reload it knows only the symbol
      ...({ non_ltp_title: `${stock.name} Price` } as object),
    }),
    box(
      { alignItems: 'center' },
      stored(livePath('price_change'), {
        value: price_change.toFixed(2),
        isMarketPrice: true,
        suffix: ' today',
      }),
    ),
    node('assetGraph', {
      category: 'USST',
      symbol,
      shouldFetch: true,
      percentChange: price_change,
      precisionTypeDetails: { price: 2 },
    }),
    box({ height: 32 }),
    holding(stock, held),
    section(
      `About ${stock.name}`,
      tile(
        line('Business', stock.business),
        line('Previous close', dollars(usPriceAt(stock, Date.now() - DAY))),
      ),
    ),
    box(
      { flexDirection: 'row', gap: 12 },
      half('Buy', 'BUY'),
      ...(held ? [half('Sell', 'SELL', 'quaternary')] : []),
    ),
  ];
}
