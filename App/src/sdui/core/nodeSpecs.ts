/**
 * Holds a table from node type to the attributes that a node of that type needs, written as one
 * string of names parted by spaces. A name may carry a kind after a colon: `assetTicker` lists
 * three plain names, while `allocationPercent:number` in `assetAllocationCard` asks for a number.
 * The kinds in use are number, object, function, boolean and children. The table is plain data and
 * checks nothing by itself, so whatever reads it must split the strings and look types up by their
 * exact spelling: `TimeOutInfoCard` begins with a capital, `rnassetActionCard` has none after its
 * prefix. A type without a row gives undefined.
 */
const performanceCard =
  'cardColor cardPadding leftTitle rightTitle leftValue rightValue leftValueFormatted ' +
  'rightValueFormatted leftTitleProps rightTitleProps leftValueProps rightValueProps ' +
  'cardFooterTitleProps cardFooterValueProps staticRangeCardHeight backgroundImage sliderIconSrc ' +
  'cardFooterTitle cardFooterValue cardFooterFormattedValue cardFooterFormattedValueStateKey ' +
  'cardFooterIconSrc cardFooterIconSize leftValueStateKey rightValueStateKey ' +
  'leftValueFormattedStateKey rightValueFormattedStateKey cardFooterValueStateKey';

/**
 * What a node that a query brings must carry to be shown, by its type: a text or number where nothing else is
 * said. Pages are drawn whatever their nodes lack; their widgets report it themselves.
 */
// biome-ignore format: a table reads best in rows
export const nodeSpecs: Readonly<Record<string, string>> = {
  addPayeeCard: 'accountNo bankName image imageWidth:number imageHeight:number onClick:function',
  alertCard: 'icon title',
  animatedText: 'textList:object',
  animatedWrapper: 'children:children',
  assetActionCard: 'icon label pillLabel pillIcon onClick:function',
  assetAllocationCard: 'assetName allocationPercent:number amount percentChange:number',
  assetCard: 'coinName coinIcon',
  assetExpCard:
    'cardColor cardTitle pillData:object onPillClick:function coinData:object staticRangeCardHeight ' +
    'cardTitleColor',
  assetGraphHeader: 'price',
  assetGraphMutualFundsHeader: 'title price percentChange badges:object value_label price_change_label',
  assetGridCard: 'title',
  assetIconsCard: 'children:children label ctaLabel onCTAClick:function',
  assetNetWorthCard: 'name price change percentage:number',
  assetPerfCard: performanceCard,
  assetReturnsCard: 'firstTitle firstValue',
  assetTicker: 'label price percentChange',
  badge: 'variant',
  bannerCard: 'variant',
  barChart: 'chartData:object',
  beneficiaryCard: 'beneficiaryCardItems:object onIconClick:function footerText',
  bottomNav: 'children:children',
  bottomNavItem: 'children:children',
  bottomSheet: 'children:children isVisible:boolean onClose:function',
  buySellText: 'buy:number sell:number',
  categoryCard: 'title',
  circularProgressBar: 'progressPercentage:number',
  collapsibleCard: 'children:children headerIndex:number',
  collapsibleTabContainer:
    'children:children tabNames:object tabRoutes:object nestedTabTextProps nestedTabTextStyle ' +
    'extraParams',
  copyCard: 'text',
  cryptoByteCard: 'title',
  curationsHeader: 'children:children heading title',
  currentBalanceCard: 'balance',
  dropdown: 'label options:object',
  dualToneText: 'children',
  exploreAssetCard: 'children:object',
  fundDescriptionCard:
    'leftTopIcon rightTopIcon leftTopText rightTopText leftBottomIcon rightBottomIcon leftBottomText ' +
    'rightBottomText',
  gamificationCard: 'companyIconSrc assetData:object',
  genericAssetCard: 'coinName coinIcon priceAlertLabel',
  genericBadge: 'title',
  gridBackground: 'children:children',
  gridContainer: 'children:children',
  header: 'children:children',
  hr: 'color',
  identityVerificationStep: 'children:children activeIndex:number',
  ieAssetPerfCard: performanceCard,
  ieQuizCard: 'assetData:object title ctaLabel',
  image: 'src',
  imageBanner: 'src alt',
  infoBox: 'text',
  inviteContactCard: 'name mobileNumber:number',
  learnCard: 'title subTitle',
  learnNewsCard: 'title image',
  marquee: 'animateTime:number',
  mascot: 'color expression alt',
  mascotWithText: 'label',
  netWorth: 'netWorth label',
  newsCard: 'title image',
  numKeypad: 'onChange:function',
  paymentMethodCard: 'title backgroundColor titleColor children:children',
  pinInput: 'numberOfPins:number numberOfActivePins:number',
  portfolioAssetCard: 'coinName coinIcon percentChange:number percentChangeLabel',
  portfolioInfoCard:
    'title symbol assetBalance:number assetCurrentValue averageBuyPrice percentChange:number ctaLabel ' +
    'onCtaClick:function',
  profileAnalysisPieChart: 'children:children',
  profileAnalysisPieChartItem: 'label value:number',
  progressBar: 'progressPercentage:number',
  quizPollOption: 'label value',
  radioInput: 'label',
  returnsCalculator:
    'pillTypeList:object sortKeyList:object sliderRange currency inputLabel pillLabel returnsLabel ' +
    'onSliderChange:function onPillChange:function title subTitle',
  riskoMeter: 'status children:children',
  rnassetActionCard: 'icon label pillLabel pillIcon onClick:function',
  rnAssetCard: 'coinName coinIcon',
  rnBannerCard: 'variant',
  rnCategoryCard: 'title',
  rnCopyCard: 'text',
  rnGridContainer: 'children:children',
  rnnetWorth: 'netWorth label',
  rnWalletBalanceCard: 'title subTitle',
  safetyInfoCard: 'leftIcon rightIcon leftText rightText',
  stackedIcons: 'iconsData:object',
  staticRange: 'position:number backgroundImage iconSrc staticRangeCardHeight',
  statusProgressBar: 'label value progressValue:number',
  storyCarouselItems: 'heading imageBannerUri',
  storyIcon: 'imageUrl',
  switchButton: 'labels:object',
  switchGroupPills: 'children:children',
  tabContainer: 'activeIndex:number children:children',
  tableContainer: 'children:children',
  tableRow: 'children:children',
  textBox: 'text',
  textInput: 'value',
  TimeOutInfoCard: 'title subTitle description time',
  togglePill: 'labels:object',
  transactionHistoryCard: 'label icon variant dateTime price',
  userRatingCard: 'value:number onChange:function',
  verificationCard: 'title',
  verticalGesture: 'children:children headerPt headerPb headerPl headerPr',
  verticalSteps: 'steps:object currentStep:number',
  video: 'videoId thumbnailUrl apiKey',
  walletBalanceCard: 'title subTitle',
  watchListChip: 'price percentageChange:number',
  zoomImage: 'imageUrl height:number',
};
