/*
 * Builds the filter for funds and decides which funds pass it. GROUPS is what both halves share:
 * optionOf turns a fund into the key of its option, and fits looks for that key among the ticked
 * ones. The checkboxes for category and fund house take their keys from optionOf too, while those
 * for risk and rating are written out and must be spelled the same way. The frame in fundFilter
 * holds no options; optionsOf answers them for one group at a time.
 */
import type { TypedNode } from '@/core/layout';
import { backArrow, box, fed, node, text } from '@/core/nodes';
import { keyed } from '../../parts';
import { type Fund, funds } from '../../world/funds';
import { factsOf } from './fundFacts';
import { called } from './mandateParts';

/**
 * The level itself is the option key, so these words have to equal the risk of the funds letter
 * for letter, capitals included.
 */
const LEVELS = ['Low', 'Moderate', 'High', 'Very high'];
/**
 * A Set keeps the order of first appearance, so the classes and kinds follow the order of the
 * funds.
 */
const unique = (words: readonly string[]) => [...new Set(words)];

interface Group {
  title: string;
  /** The option of this group that a fund belongs to. */
  optionOf: (fund: Fund) => string;
}

/** The groups of the filter. Options of "category" and "amc" also name the group above them. */
const GROUPS: Readonly<Record<string, Group>> = {
  category: {
    title: 'Category',
    // The pair is one string that can be compared in fits and parsed again for its label. Category
    // "Equity" with kind "Index" gives ["Equity","Index"], so kinds of the same name in two
    // classes stay apart.
    optionOf: ({ category, subCategory }) => JSON.stringify([category, subCategory]),
  },
  risk: { title: 'Risk', optionOf: ({ risk }) => risk },
  rating: { title: 'Rating', optionOf: ({ stars }) => `${stars} stars` },
  amc: { title: 'Fund house', optionOf: (fund) => JSON.stringify(['Fund house', factsOf(fund).house]) },
};

/**
 * The ticked option keys by group key. A group that GROUPS does not know is ignored.
 */
export type Chosen = Readonly<Record<string, readonly string[]>>;

/** Whether a fund fits the filter: in each group it has to match one of the chosen options. */
export const fits = (fund: Fund, chosen: Chosen) =>
  Object.entries(GROUPS).every(([key, { optionOf }]) => {
    const options = chosen[key] ?? [];
    // A group with nothing ticked lets every fund through. With risk "Low" and "High" and rating
    // "5 stars" ticked, a high-risk fund with five stars passes, and one with four stars fails.
    return !options.length || options.includes(optionOf(fund));
  });

/**
 * The key is what fits compares later; the label is only for the eye.
 */
const option = (categoryKey: string, key: string, label: string, hook = 'mfFilterCheckbox' as const) =>
  keyed(
    key,
    fed(
      hook,
      node('checkBox', {
        categoryKey,
        key,
        label,
        labelVariant: 'body',
        color: 'grey01_black04',
        activeColor: 'white',
        alignItems: 'center',
      }),
    ),
  );

const list = (...options: readonly TypedNode[]) => box({ gap: 24, p: 'sm' }, ...options);

/** The kinds of funds under the class that they belong to. */
const kinds = unique(funds.map(({ category }) => category)).map((category) =>
  called(
    `collapsibleContainer${category}`,
    node(
      'collapsibleCard',
      { headerIndex: 1, isChildrenFluid: true, color: 'transparent', isOpened: category === 'Equity' },
      text(category, { variant: 'title3', weight: 700 }),
      box(
        { gap: 24, px: 'sm', pb: 'sm' },
        ...unique(funds.filter((fund) => fund.category === category).map(GROUPS.category!.optionOf)).map(
          (key) => option('category', key, (JSON.parse(key) as [string, string])[1]),
        ),
      ),
    ),
  ),
);

/**
 * Several funds can share a house, so the keys are made unique before the names are read out of
 * them and sorted.
 */
const houses = unique(funds.map((fund) => GROUPS.amc!.optionOf(fund)))
  .map((key) => ({ key, name: (JSON.parse(key) as [string, string])[1] }))
  .toSorted((a, b) => a.name.localeCompare(b.name));

/**
 * The fund house group in OPTIONS has just a search field and an empty list; the houses themselves
 * are answered here.
 */
export const allHouses = { subComponents: houses.map(({ key, name }) => option('amc', key, name)) };

/**
 * Uses the same group keys as GROUPS, because a group's card sends its key to ask for these.
 */
const OPTIONS: Readonly<Record<string, readonly TypedNode[]>> = {
  category: [node('listContainer', {}, ...kinds)],
  risk: [list(...LEVELS.map((level) => option('risk', level, level)))],
  rating: [list(...[5, 4, 3].map((stars) => option('rating', `${stars} stars`, `${stars} stars`)))],
  amc: [
    box(
      { p: 'sm', gap: 16 },
      fed('mfFilterSearch', node('searchInput', { placeholder: 'Fund house' })),
      fed('mfFilterSearchList', box({ gap: 24 })),
    ),
  ],
};

/**
 * A group that is absent or unknown gets an empty layout.
 */
export const optionsOf = ({ params = {} }: { params?: { subCategoryLayout?: string } }) => ({
  pageLayout: OPTIONS[params.subCategoryLayout ?? ''] ?? [],
});

/** The dot that marks a group with ticked options. */
const mark = called(
  'cardContainerMFCategorySelected_main',
  box({ width: 8, height: 8, radius: 'xl', color: 'blue01' }),
);

/**
 * subCategoryLayout repeats the group key, as that is the parameter optionsOf reads. The category
 * group starts out selected.
 */
const group = ([key, { title }]: [string, Group]) =>
  fed(
    'mfFilterCategoryCard',
    box(
      {
        key,
        subCategoryLayout: key,
        isInitialSelected: key === 'category',
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        height: 56,
        px: 'sm',
        accessibilityLabel: title,
      },
      called(
        'mfFilterCategoryText',
        text(title, { variant: 'body', weight: 700, color: 'grey01_black04', activeColor: 'white' }),
      ),
      mark,
    ),
  );

/** The filter of the market for funds. */
export const fundFilter = {
  components: [
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12, px: 'sm', pt: 'lg', pb: 'sm' },
      called('backIcon', backArrow),
      box({ flex: 1 }, text('Filters', { variant: 'title1', weight: 700, renderAs: 'h1' })),
      called('clearFilter', node('pills', { label: 'Clear', variant: 'quaternary' })),
    ),
    box(
      { flexDirection: 'row' },
      box({ width: 120 }, ...Object.entries(GROUPS).map(group)),
      box({ flex: 1 }, fed('mfFilterSubCategory', box({}))),
    ),
    called(
      'mfFilterButtonContainer_main',
      box(
        { gap: 4 },
        node('button', { key: 'apply', title: 'Apply', isButtonFluid: true }),
        node('button', { key: 'cancel', title: 'Cancel', variant: 'ghost', isButtonFluid: true }),
      ),
    ),
  ],
};
