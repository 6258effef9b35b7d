/*
 * Provides example cards for each kind of holding, together with the store state that the live
 * ones read. The attribute sets at the top are the bases; the nodes at the bottom use them
 * directly or spread them and change a few fields to get a loss, a closed position or another
 * coin. A live card finds its figures through coinSymbol, so the symbols here and the keys in
 * `state` have to change together.
 */
import type { AttributesOf } from '@/core/layout';
import { button, node, note } from '@/core/nodes';
import { coinLogo, iconFile, named, press, type Samples } from '@/design-system/frame/samples';

/**
 * The footer texts are ready to be shown, and nothing is calculated from them. A change to one
 * amount therefore has to be carried over to the others and to percentChange by hand.
 */
const bitcoin: AttributesOf<'portfolioAssetCardLite'> = {
  coinSymbol: 'btc',
  coinName: 'Bitcoin',
  coinIcon: coinLogo('bitcoin'),
  amount: '0.0421',
  percentChange: 9.99,
  percentChangeLabel: 'Profit%',
  footerLabel1: 'Current',
  footerValue1: '₹2.36L',
  footerLabel2: 'Invested',
  footerValue2: '₹2.14L',
  footerLabel3: 'Total profit',
  footerValue3: '₹21.46K',
  actions: press,
};
/**
 * Spreads `bitcoin`, so coinIcon has to be set to undefined explicitly; otherwise the fund would
 * carry the Bitcoin logo. The long name shows how the heading copes with little room.
 */
const fund: AttributesOf<'portfolioAssetCardLite'> = {
  ...bitcoin,
  assetType: 'MUTUAL_FUNDS',
  coinIcon: undefined,
  coinName: 'Orchid Balanced Advantage Fund, Direct Plan, Growth',
  amount: '143.22',
  percentChange: -2.5,
  percentChangeLabel: 'Loss%',
  footerLabel3: 'Total loss',
  footerValue3: '-₹5.42K',
};
/**
 * percentChange has no sign here, and the negative percentChangeWithSign marks it as a loss: 2,880
 * - 3,000 = -120, which is 4% of 3,000. The same figures are in the store under sample_eth, so the
 * card reads alike from either source.
 */
const live: AttributesOf<'portfolioAssetCardLiteV2'> = {
  coinSymbol: 'sample_eth',
  coinName: 'Ethereum',
  coinIcon: coinLogo('ethereum'),
  amount: '0.25',
  percentChange: 4,
  percentChangeWithSign: -120,
  percentChangeLabel: 'Loss%',
  footerLabel1: 'Current',
  footerValue1: '₹2,880',
  footerLabel2: 'Invested',
  footerValue2: '₹3,000',
  actions: press,
};
/**
 * footerValue3 comes without a footerLabel3, unlike in `bitcoin`. The amounts agree: 29.31K -
 * 26.46K is about 2,848.50, or roughly 10.76% of what was invested.
 */
const share: AttributesOf<'iePortfolioAssetCardLite'> = {
  coinSymbol: 'RELIANCE',
  coinName: 'Reliance',
  amount: '10',
  percentChange: 10.76,
  footerValue3: '₹2,848.50',
  footerLabel1: 'Current',
  footerValue1: '₹29.31K',
  footerLabel2: 'Invested',
  footerValue2: '₹26.46K',
  actions: press,
};
/**
 * netQty is the number that decides whether the position is open, while assetQuantity is only
 * text. The closed example below sets netQty to 0 and leaves the text alone.
 */
const call: AttributesOf<'portfolioAssetCardPositions'> = {
  assetName: 'Nifty 24,800 Call',
  assetSymbol: 'NIFTY',
  assetQuantity: 'Options · Buy · 75',
  assetProfit: 468.75,
  assetPrice: '118.65',
  netQty: 75,
  actions: press,
};
/**
 * Used twice: as the short list on the deposit card and as the first rows of its expanded details.
 */
const rows = [
  { label: 'Invested Amount', value: '₹50,000.00' },
  { label: 'Interest Rate', value: '7.75% p.a.' },
  { label: 'Maturity Amount', value: '₹53,989.08' },
];

/**
 * The state serves all nodes at once. sample_eth has a full record and a leveraged profit of 12.5,
 * while sample_sol has only a balance and the text 'Soon', which shows a coin whose profit can't
 * be told yet. portfolio_summary is empty, so it brings no invested_value to replace the figures
 * of the summary card. Those figures agree with each other: 1,83,748.95 - 1,70,390.10 = 13,358.85,
 * which is 7.84% of the invested amount.
 */
export const samples: Samples = {
  title: 'What the user holds',
  about: 'A card for each holding, whatever its class.',
  group: 'holdings',
  state: {
    portfolioData: {
      portfolio_summary: {},
      portfolio_balance: {
        sample_eth: {
          total_balance_formatted: '0.25',
          profit_loss: -120,
          profit_loss_percentage_formatted: '-4.00',
          profit_loss_percentage_label: 'Loss%',
          profit_loss_label: 'Total Loss',
          current_value_formatted_and_shortened: '₹2,880',
          invested_value_with_fee_rounded_formatted_and_shortened: '₹3,000',
          profit_loss_formatted_and_shortened: '-₹120',
        },
        sample_sol: { total_balance_formatted: '3', stringForNotAvailableData: 'Soon' },
      },
    },
    portfolioBoostData: { portfolio_balance: { sample_eth: { profitLoss: 12.5 } } },
  },
  nodes: [
    named('As the server values it', node('portfolioAssetCardLite', bitcoin)),
    named(
      'A fund with a long name, and a plan',
      node('portfolioAssetCardLite', {
        ...fund,
        autopay: { components: [note('₹5,000 on the 5th of every month')] },
      }),
    ),
    named(
      'Only just bought',
      node('portfolioAssetCardLite', { coinSymbol: 'link', coinName: 'Chainlink', amount: '50' }),
    ),
    named(
      'At live prices, with what it can earn and a leveraged position',
      node(
        'portfolioAssetCardLiteV2',
        {
          ...live,
          boostOrderVersion: 'v1',
          bottomTailText: 'Boosted order',
          bottomTailIcon: iconFile('earn_white'),
        },
        button('Earn 4% a year', press.onClick, { variant: 'ghost' }),
      ),
      node('portfolioAssetCardLiteV2', {
        ...live,
        coinSymbol: 'sample_sol',
        coinName: 'Solana',
        coinIcon: coinLogo('sol'),
      }),
    ),
    named(
      'Indian stocks',
      node('iePortfolioAssetCardLite', share),
      node('iePortfolioAssetCardLite', {
        ...share,
        coinIcon: iconFile('market_blue'),
        percentChange: -0.4,
        footerValue3: '-₹118.00',
      }),
    ),
    named(
      'Contracts, the last of them closed',
      node('portfolioAssetCardPositions', call),
      node('portfolioAssetCardPositions', { ...call, assetProfit: -1250, netQty: 0 }),
    ),
    named(
      'A deposit in the portfolio',
      node('fdInvestmentCard', {
        forPortfolio: true,
        page: 'Portfolio',
        orderData: {
          fundName: 'Godavari Finance',
          fundLogo: iconFile('bank_blue'),
          currentStatus: 'ACTIVE',
          currentStatusLabel: 'Active',
          currentValue: '₹51,928.96',
          totalDayChangeAmount: '+₹1,928.96',
          cardData: rows,
          expandedCardData: {
            rowData: [...rows, { label: 'Booked On', value: '5 Jul 2026' }],
            stepsData: [{ title: 'Booked', time: '5 Jul 2026' }, { title: 'Earning interest' }],
            currentStep: 1,
          },
        },
      }),
    ),
    named(
      'All coins together',
      node('portfolioSummaryCard', {
        investedValue: '₹1,70,390.10',
        investedValueLabel: 'Invested',
        currentValue: '₹1,83,748.95',
        currentValueLabel: 'Current',
        profitLoss: '₹13,358.85',
        profitLossLabel: 'Profit INR',
        profitLossPercentage: '7.84%',
        profitLossPercentageLabel: 'Profit%',
        pnlTextColor: 'marketUp',
      }),
    ),
  ],
};
