import { calculatedENV } from '@/core/config/settings';
import type { Page } from '@/core/layout';

type Attributes = Page['attributes'];

const text = (words: string, look?: Attributes): Page => ({
  type: 'text',
  attributes: { text: words, variant: 'title3', ...look },
});
const card = (attributes: Attributes, ...subComponents: Page[]): Page => ({
  type: 'cardContainer',
  attributes,
  subComponents,
});
const asset = (name: string, value: string) =>
  card(
    { color: 'black01', p: 'sm', gap: 12, flexDirection: 'row', justifyContent: 'space-between' },
    text(name, { weight: 700 }),
    text(value),
  );
const rows = [
  asset('Bitcoin', '₹56,123.12'),
  asset('Ethereum', '₹71,352.50'),
  asset('Solana', '₹37,920.00'),
  asset('Dogecoin', '₹18,570.00'),
];

/** A label that shows whether its tab is open. */
const tabLabel = (label: string, state: string): Page => ({
  type: 'pills',
  attributes: {
    label,
    size: 'sm',
    variant: 'secondary',
    variantStateKey: `localState.componentState.${state}`,
  },
});

export const engineSamples: readonly Page[] = [
  { type: 'textDivider', attributes: { text: 'or', textVariant: 'label2', textColor: 'grey01' } },
  { type: 'hrWithText', attributes: { text: 'Popular', textVariant: 'label2', textPadding: 'xs', py: 'xs' } },
  {
    type: 'tabComponent',
    attributes: {
      routes: [{ key: 'coins', title: 'Coins' }, { key: 'funds', title: 'Funds' }, { key: 'untitled' }],
      renderSceneData: [
        [card({ gap: 8, mt: 'sm' }, ...rows.slice(0, 2))],
        [text('Funds come here.', { mt: 'sm' })],
      ],
      isCustomIndicator: true,
      indicatorColor: 'blue01',
    },
  },
  {
    type: 'setReduxComponentState',
    attributes: {
      allStates: ['state_is_spot_portfolio_selected', 'state_is_boosted_portfolio_selected'],
      initialState: {
        state_is_spot_portfolio_selected: 'primary',
        state_is_boosted_portfolio_selected: 'secondary',
      },
    },
  },
  {
    type: 'tabViewHeaderCustomStyled',
    attributes: {
      tabs: [
        { key: 'Spot', label: 'Spot', type: 'SPOT', bodyItems: rows.slice(0, 3) },
        { key: 'Boosted', label: 'Boosted', type: 'BOOST', bodyItems: rows.slice(3) },
      ],
      headerTabStyle: {
        Spot: tabLabel('Spot', 'state_is_spot_portfolio_selected'),
        Boosted: tabLabel('Boosted', 'state_is_boosted_portfolio_selected'),
      },
    },
  },
  {
    type: 'bottomSheetCarousel',
    attributes: { spacing: '2B' },
    subComponents: ['Gold', 'Silver', 'Platinum'].map((name) =>
      card({ color: 'black02_blue10', radius: 'lg', p: 'lg', width: 160 }, text(name, { weight: 700 })),
    ),
  },
  {
    type: 'flatListComponentWrapper',
    attributes: {
      itemsToRender: rows,
      spacingBetween: '3b',
      flatListProps: { horizontal: true, showsHorizontalScrollIndicator: false },
    },
  },
  {
    type: 'webViewComponent',
    attributes: {
      webURL: `${calculatedENV('ASSET_URL')}/assets/news_1.png`,
      wrapper: { style: { height: 160 } },
    },
  },
  { type: 'footerComponent', attributes: { px: 16 } },
];

/** Lies over the page, so it has a page of its own. */
export const redirectionSamples: readonly Page[] = [
  {
    type: 'appRedirectionCard',
    attributes: {
      customComponents: [
        card(
          { color: 'blue01', radius: 'lg', p: 'sm', gap: 4 },
          text('Continue in your UPI app', { weight: 700, color: 'white_white' }),
          text('Come back here when you have paid.', { variant: 'label2', color: 'white_white' }),
        ),
      ],
    },
  },
];
