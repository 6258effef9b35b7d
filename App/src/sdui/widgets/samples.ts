import type { Attributes, Page } from '@/core/layout';
import { box, node, text as words } from '@/core/nodes';
import { picture, section } from '@/design-system/frame/sampleNodes';

const text = (line: string, look?: Attributes) => words(line, { variant: 'title3', ...look });
const asset = (name: string, value: string) =>
  box(
    {
      color: 'black01',
      radius: 'md',
      p: 'sm',
      gap: 12,
      flexDirection: 'row',
      justifyContent: 'space-between',
    },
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
const tabLabel = (label: string, state: string) =>
  node('pills', {
    label,
    size: 'sm',
    variant: 'secondary',
    variantStateKey: `localState.componentState.${state}`,
  });

export const engineSamples: readonly Page[] = [
  section(
    'Dividers',
    'A line with a word on it.',
    node('textDivider', { text: 'or', textVariant: 'label2', textColor: 'grey01' }),
    node('hrWithText', { text: 'Popular', textVariant: 'label2', textPadding: 'xs', py: 'xs' }),
  ),
  section(
    'Tabs',
    'Their pages come with the layout. The labels of the second kind are widgets themselves.',
    node('tabComponent', {
      routes: [{ key: 'coins', title: 'Coins' }, { key: 'funds', title: 'Funds' }, { key: 'untitled' }],
      renderSceneData: [
        [box({ gap: 8, mt: 'sm' }, ...rows.slice(0, 2))],
        [text('Funds come here.', { mt: 'sm' })],
      ],
      isCustomIndicator: true,
      indicatorColor: 'blue01',
    }),
    node('setReduxComponentState', {
      allStates: ['state_is_spot_portfolio_selected', 'state_is_boosted_portfolio_selected'],
      initialState: {
        state_is_spot_portfolio_selected: 'primary',
        state_is_boosted_portfolio_selected: 'secondary',
      },
    }),
    node('tabViewHeaderCustomStyled', {
      tabs: [
        { key: 'Spot', label: 'Spot', type: 'SPOT', bodyItems: rows.slice(0, 3) },
        { key: 'Boosted', label: 'Boosted', type: 'BOOST', bodyItems: rows.slice(3) },
      ],
      headerTabStyle: {
        Spot: tabLabel('Spot', 'state_is_spot_portfolio_selected'),
        Boosted: tabLabel('Boosted', 'state_is_boosted_portfolio_selected'),
      },
    }),
  ),
  section(
    'Rows',
    'They go on to the right.',
    node(
      'bottomSheetCarousel',
      { spacing: '2B' },
      ...['Gold', 'Silver', 'Platinum'].map((name) =>
        box({ color: 'black02_blue10', radius: 'lg', p: 'lg', width: 160 }, text(name, { weight: 700 })),
      ),
    ),
    node('flatListComponentWrapper', {
      itemsToRender: rows,
      spacingBetween: '3b',
      flatListProps: { horizontal: true, showsHorizontalScrollIndicator: false },
    }),
  ),
  section(
    'Web page and footer',
    'A page within the page, and what the law wants said at its end.',
    node('webViewComponent', { webURL: picture('news_1'), wrapper: { style: { height: 160 } } }),
    node('footerComponent', { px: 16 }),
  ),
];

/** Lies over the page, so it has a page of its own. */
export const redirectionSamples: readonly Page[] = [
  node('appRedirectionCard', {
    customComponents: [
      box(
        { color: 'blue01', radius: 'lg', p: 'sm', gap: 4 },
        text('Continue in your UPI app', { weight: 700, color: 'white_white' }),
        text('Come back here when you have paid.', { variant: 'label2', color: 'white_white' }),
      ),
    ],
  }),
];
