/*
 * Shows what a user owns at three distances: one holding on its own page, a list of assets with
 * totals above it, and each class as a share of the whole. The constants hold what neighbouring
 * nodes have in common, and a node spreads one and then sets what is special to it. The boosted
 * order takes its position and limits from `state`, by way of keys, and not from its own
 * attributes. Most amounts belong together, so a change to one of them usually calls for a change
 * to others.
 */
import type { AttributesOf } from '@/core/layout';
import { node } from '@/core/nodes';
import { coinLogo, iconFile, named, press, type Samples } from '@/design-system/frame/samples';

/**
 * The bare action, taken out of `press` so that it can be set under other names, such as
 * `onCtaClick` or `onFooterIconClick`.
 */
const open = press.onClick;

/**
 * The figures fit one another: 0.0421 coins bought at ₹51,02,480 cost ₹2,14,814.41, and a value of
 * ₹2,36,279.73 is 9.99% above that. The locked 0.01 at ₹56,123.45 follows the same price for one
 * coin. The sample of a fresh purchase sets the average price and the change to 0, which leaves
 * both rows out of the card.
 */
const holding: AttributesOf<'portfolioInfoCard'> = {
  title: 'Your holding',
  symbol: 'BTC',
  assetBalance: 0.0421,
  assetCurrentValue: '₹2,36,279.73',
  averageBuyPrice: '₹51,02,480.00',
  percentChange: 9.99,
  ctaLabel: 'Order & History',
  actions: { onCtaClick: open },
};

/**
 * The same coin, value and change as in `holding`. The second card in the portfolio replaces name,
 * logo, change and label, but keeps this amount.
 */
const coin: AttributesOf<'portfolioAssetCard'> = {
  coinName: 'Bitcoin',
  coinIcon: coinLogo('bitcoin'),
  amount: '₹2,36,279.73',
  percentChange: 9.99,
  percentChangeLabel: 'Profit%',
  actions: press,
};

/**
 * The look that both summaries share. The second one is marked as loading and has no second row of
 * figures.
 */
const summary = { titleVariant1: 'header3', titleVariant2: 'title1', backgroundColor: 'black01' } as const;

/**
 * The boosted position lies under "btc" in small letters although the symbol of the holding is
 * "BTC". Its numbers follow from the leverage: a market movement of -1.749% times 5 is -8.745%,
 * which takes 874.5 from 10000 and leaves 9125.5. The two classes of assets add up to the
 * ₹12,45,678.90 of the summary, with 37.5% and 62.5% of it. In the summary, the profit of
 * ₹1,32,410.25 is the current value less what was invested, and the first returns card repeats all
 * three amounts.
 */
export const samples: Samples = {
  title: 'Holdings',
  about: 'What the user owns: on the page of the asset, in the portfolio, and as a share of everything.',
  group: 'holdings',
  state: {
    sample_boosted: true,
    sample_limits: { take_profit: '₹61,00,000', stop_loss: '₹52,00,000' },
    portfolioBoostData: {
      portfolio_balance: {
        btc: {
          invested_value: 10000,
          current_value: 9125.5,
          profitLoss: -874.5,
          profitLossPercentage: -8.745,
          marketMovement: -1.749,
          boost_leverage: 5,
        },
      },
    },
  },
  nodes: [
    named(
      'On its page, with a part that is locked and an order that is boosted',
      node('portfolioInfoCard', {
        ...holding,
        assetLockedQuantity: 0.01,
        assetLockedAmount: '₹56,123.45',
        stakedAssetDetails: {
          interestRateTitle: 'Earn up to ',
          interestRate: '7.5%',
          interestRateColor: 'green07',
          leftIconSrc: iconFile('earn_white'),
          rightIconSrc: iconFile('right_triangle_arrow_white'),
          iconSize: 'xxs',
        },
        bottomTailVisibleKey: 'localState.componentState.sample_boosted',
        boostOrderSquareOffConfigs: 'localState.componentState.sample_limits',
        bottomTailHeaderText: 'Boosted order',
        bottomTailLeftText: 'Invested',
        bottomTailMiddleText: 'Current',
        bottomTailRightText: 'Profit/Loss',
        bottomTailText1: 'Market movement',
        bottomTailText2: 'Boost',
        bottomTailText3: 'Your returns',
        cautionText: 'Ends by itself at',
        bottomTailExitText: 'Exit',
        actions: { onCtaClick: open, onInfoClick: open, onEarnStripClick: open, onBoostOrderExitClick: open },
      }),
    ),
    named(
      'Only just bought',
      node('portfolioInfoCard', { ...holding, averageBuyPrice: 0, percentChange: 0 }),
    ),
    named(
      'In the portfolio',
      node('portfolioAssetCard', {
        ...coin,
        footerLabel1: 'Invested',
        footerValue1: '₹2,14,814.41',
        footerLabel2: 'Quantity',
        footerValue2: '0.0421',
        footerLabel3: 'Average price',
        footerValue3: '₹51,02,480.00',
      }),
      node('portfolioAssetCard', {
        ...coin,
        coinName: 'Internet Computer Protocol of the DFINITY Foundation',
        coinIcon: coinLogo('icp'),
        percentChange: -12.5,
        percentChangeLabel: 'Loss%',
        footerLabel1: 'Invested',
        footerValue1: '₹1,02,14,814.41',
        footerLabel2: 'Quantity',
        footerValue2: '0.12345678',
        footerLabel3: 'Average price',
        footerValue3: '₹51,02,480.00',
      }),
    ),
    named(
      'Above it',
      node('tabSubHeader', {
        ...summary,
        isRadius: true,
        leftTitle1: '₹12,45,678.90',
        leftSubTitle1: 'Current value',
        rightTitle1: '₹11,13,268.65',
        rightSubTitle1: 'Invested',
        leftTitle2: '₹1,32,410.25',
        leftSubTitle2: 'Profit INR',
        rightTitle2: '11.90%',
        rightSubTitle2: 'Profit%',
        titleColor2: 'marketUp',
      }),
      node('tabSubHeader', {
        ...summary,
        isLoading: true,
        leftTitle1: '₹0',
        leftSubTitle1: 'Current value',
        rightTitle1: '₹0',
        rightSubTitle1: 'Invested',
      }),
    ),
    named(
      'A class of assets among all',
      node('assetAllocationCard', {
        assetName: 'Crypto',
        icon: true,
        amount: '₹4,67,129.60',
        percentChange: 0.75,
        allocationPercent: 37.5,
        allocationLabel: 'of your investments',
        actions: press,
      }),
      node('assetAllocationCard', {
        assetName: 'Mutual Funds and other slow things',
        variant: 'horizontal',
        amount: '₹7,78,549.30',
        percentChange: -3.2,
        allocationPercent: 62.5,
        showAllocation: false,
      }),
    ),
    named(
      'Returns, of all time or of today',
      node('assetReturnsCard', {
        firstTitle: 'Invested',
        firstValue: '₹11,13,268.65',
        secondTitle: 'Current',
        secondValue: '₹12,45,678.90',
        switchButtonLabels: ['Total', '1 day'],
        change: '+₹1,32,410.25',
        percentage: 11.9,
        dayChange: '-₹2,104.10',
        dayPercentage: -0.17,
      }),
      node('assetReturnsCard', {
        firstTitle: 'Invested',
        firstValue: '₹10,11,13,268.65',
        secondTitle: 'Current',
        secondValue: '₹12,12,45,678.90',
        change: '+₹2,01,32,410.25',
        percentage: 19.91,
      }),
      node('assetReturnsCard', {
        firstTitle: 'Invested',
        firstValue: '₹500',
        imageSrc: '',
        change: '₹0',
        percentage: 0,
        footerIcon: 'info_white',
        actions: { onFooterIconClick: open },
      }),
    ),
  ],
};
