/*
 * Works out how much of a fund an account can sell right now and builds the page of a single
 * holding around that figure. Units that are still locked are taken off the unsold ones, and what
 * is left is valued at the fund's NAV. The page then uses the free units and their value for the
 * line on withdrawals, the wording of the bottom sheet and the parameters of the sale. Nothing is
 * kept between requests: each page is computed anew from the signed-in account.
 */
import type { ActionParams } from '@/core/layout';
import { multiply, roundAmount, subtract } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { finished, line, link, open, page, section, tile, withFooter } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { unsoldUnits } from '../../world/fundOrders';
import { type Fund, fundBySymbol, navAt } from '../../world/funds';
import { ledgerOf } from '../../world/ledger';
import { DAY, rupees } from '../../world/market';
import { fundPortfolio } from '../../world/portfolios';

/** Units that cannot be sold yet: they are locked until the day after they came. */
export const lockedUnits = (account: Account, { symbol }: Fund) =>
  ledgerOf(account)
    .filter((trade) => trade.symbol === symbol && !trade.isSale && trade.at > Date.now() - DAY)
    .reduce((sum, { quantity }) => sum + quantity, 0);

/** What the user can sell of a fund today, in units and in rupees. */
export function redeemable(account: Account, fund: Fund) {
  const held = unsoldUnits(account, fund.symbol);
  // The floor of zero matters when more units are locked than are unsold: 10.5 unsold and 4 locked
  // leave 6.5, while 3 unsold and 4 locked give 0 instead of -1.
  const units = Math.max(0, Number(subtract(held, lockedUnits(account, fund))));
  // With 6.5 free units and a NAV of 20.12, the amount is 130.78.
  return { units, amount: roundAmount(multiply(units, navAt(fund)), 2) };
}

/**
 * The later keys win, so anything passed in more could replace one of the fixed parameters.
 */
const pad = (fund: Fund, more: ActionParams) => ({
  pageQuery: 'MutualFundTradeInputV2',
  assetCoinSymbol: fund.symbol,
  schemeRiskStatus: fund.risk,
  fromMFPortfolioDetails: true,
  ...more,
});

const toFund = (symbol: string) => open('ASSET_MUTUAL_FUND', { symbol });

/** The page of a holding, from which the user can buy more units or sell some. */
export function holdingPage(
  { params = {} }: { params?: { itemData?: { symbol?: string } } },
  caller: Caller,
): PageAnswer {
  const account = signedIn(caller);
  // A request without a symbol looks up the text "undefined"; if no fund is found, the page about
  // having no units is the answer.
  const fund = fundBySymbol.get(String(params.itemData?.symbol));
  const held = fundPortfolio(account).portfolio_balance.find(({ symbol }) => symbol === fund?.symbol);
  if (!fund || !held)
    return withFooter(
      page('Your fund', note('You have no units of this fund.')),
      button('See your funds', open('PORTFOLIO', { asset: 'MF' })),
    );

  // Zero free units changes the sheet: it then speaks of "your" units instead of "all", leaves out
  // the available amount and has an empty box in place of the button.
  const { units: free, amount: redeemable_amount } = redeemable(account, fund);
  const worth = formatCurrency(redeemable_amount);
  // Both ways to a sale share these parameters, the button in the sheet and the Withdraw button in
  // the footer, so they cannot differ in the amount.
  const sale = pad(fund, { mode: 'sell', redeemable_amount });
  const withdraw = open('TRADE', sale);
  return withFooter(
    page(
      'Your fund',
      text(fund.name, { variant: 'header4', weight: 700, mb: 'sm' }),
      text(held.current_value_formatted, { variant: 'header1', weight: 800 }),
      box(
        { flexDirection: 'row', alignItems: 'center', gap: 8, mb: 'lg' },
        node('realtimeText', { value: held.profit_loss_percentage_formatted, isMarketPrice: true }),
        note(`${held.invested_value_with_fee_formatted_and_rounded} invested`),
      ),
      section(
        'Your units',
        tile(
          line('Units', String(held.total_units)),
          line('NAV', rupees(navAt(fund), 4)),
          line('Returns', held.profit_loss_formatted),
          line('You can withdraw', worth),
        ),
      ),
      tile(
        link('mutual_funds', 'About the fund', toFund(fund.symbol)),
        link(
          'history',
          'Your orders',
          open('ORDERS', { asset: 'MF', assetType: 'MUTUAL_FUNDS', ...finished }),
        ),
        link('mutual_funds', 'Your SIPs', open('MF_MANAGE_SIP')),
      ),
      fed(
        'portfolioOrderDetailsBottomSheet',
        node(
          'bottomSheet',
          {},
          text(`You cannot withdraw ${free ? 'all' : 'your'} units yet`, {
            variant: 'header3',
            weight: 700,
            mb: 'xs',
          }),
          note(
            `New units can be withdrawn from the day after they are allotted. Others may be part of a withdrawal that is under way.${free ? ` ${worth} is available.` : ''}`,
            { mb: 'lg' },
          ),
          free ? button('Withdraw what is available', withdraw) : box({}),
        ),
      ),
    ),
    box(
      { flexDirection: 'row', gap: 12 },
      box(
        { flex: 1 },
        button(
          'Withdraw',
          {
            name: 'handleMFToggleBottomSheet',
            params: {
              ...sale,
              name: 'openPortfolioBottomSheet',
              pageName: 'TRADE',
              value: true,
              total_units: held.total_units,
              redeemable_units: free,
              redemption_allowed: held.redemption_allowed,
            },
          },
          { variant: 'quaternary' },
        ),
      ),
      box({ flex: 1 }, button('Invest more', toFund(fund.symbol))),
    ),
  );
}
