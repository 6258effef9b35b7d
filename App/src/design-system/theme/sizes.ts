// biome-ignore format: a table reads best in rows
const steps = {
  '0b': 0, '1/4b': 0.25, '1/2b': 0.5, '1b': 1, '2b': 2, '3b': 3, '4b': 4, '5b': 5, '6b': 6, '7b': 7, '8b': 8,
  '9b': 9, '10b': 10, '11b': 11, '12b': 12, '13b': 13, '14b': 14, '15b': 15, '16b': 16,
};

/** Margins in spacing units, like paddings. The words stand for other steps than in paddings. */
export const marginUnits = {
  ...steps,
  xxs: 1,
  xs: 2,
  sm: 4,
  md: 6,
  lg: 8,
  xl: 10,
  xxl: 12,
  xxxl: 14,
  xxxxl: 16,
};

// biome-ignore format: a table reads best in rows
const paddingWords = {
  zero: 0, xxxs: 0.5, xxs: 1, xs: 2, xsm: 3, sm: 4, md: 5, lg: 6, xl: 8, xxl: 10, xxxl: 12, xxxxl: 13,
  '17B': 17, '34B': 34,
};

/** "18b" is 19 units: there is no step of 18. */
export const boxPaddingUnits = { ...steps, '17b': 17, '18b': 19, ...paddingWords };

/** Cards know fewer keys than boxes, and existing layouts are tuned to what a card ignores. */
// biome-ignore format: a table reads best in rows
export const cardPaddingUnits = {
  '0b': 0, '1/2b': 0.5, '1b': 1, '2b': 2, '3b': 3, '4b': 4, '5b': 5, '6b': 6, '8b': 8, '10b': 10, '12b': 12,
  '13b': 13, ...paddingWords,
};

// biome-ignore format: a table reads best in rows
export const radii = {
  zero: 0, xxs: 2, xs: 4, sm: 8, md: 12, lg: 16, xl: 32, xxl: 100, '10b': 20, '12b': 24, '16b': 32,
};

/** Side of an icon. "xxxxs" is larger than "xxxs". */
// biome-ignore format: a table reads best in rows
export const iconSizes = {
  xxxxs: 12, xxxs: 8, xxs: 16, xs: 20, sm: 24, md: 32, lg: 40, xl: 48, xxl: 64, xxxl: 80, xxxxl: 92,
};

/** Vertical and horizontal padding of a button. A medium one depends on its width and on having a title. */
export const buttonPaddings = {
  large: [4, 4],
  medium: [3, 7],
  mediumFluid: [2, 4],
  mediumUntitled: [4, 4],
  small: [2, 4],
} as const;

/** Paddings of a pill, the gap between its icon and its label, and the size of the label. */
export const pillSizes = {
  xs: { horizontal: 2, vertical: 0.5, gap: 0.5, label: 'xs' },
  sm: { horizontal: 4, vertical: 1, gap: 1, label: 'sm' },
  md: { horizontal: 4, vertical: 2, gap: 2, label: 'xs' },
  lg: { horizontal: 4, vertical: 3, gap: 2, label: 'sm' },
  xl: { horizontal: 4, vertical: 2, gap: 2, label: 'md' },
} as const;
