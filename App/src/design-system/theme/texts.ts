/** Font size and line height. */
export const textSizes = {
  header1: [48, 60],
  header2: [32, 44],
  header3: [24, 32],
  header4: [18, 24],
  value1: [48, 60],
  value2: [24, 32],
  value3: [18, 24],
  value4: [14, 20],
  title1: [18, 24],
  title2: [16, 22],
  title3: [14, 20],
  label1: [14, 20],
  label2: [12, 16],
  body: [14, 20],
  link: [14, 20],
  graphValue: [10, 14],
  buttonLarge: [16, 22],
  buttonSmall: [14, 20],
  tag: [10, 14],
  assetValue: [40, 48],
} as const;

/** Font size and line height of the labels of controls, which keep their line height on short screens. */
export const labelSizes = {
  xxxs: [8, 10],
  xxs: [10, 12],
  xs: [12, 16],
  sm: [14, 20],
  md: [16, 22],
  lg: [18, 24],
  xl: [24, 32],
  xxl: [48, 60],
} as const;

/** Weight to font family: the family carries the weight. Other weights take the system's font. */
export const fontFamilies = {
  200: 'Nexa-Light',
  300: 'Nexa-Book',
  400: 'Nexa-Regular',
  700: 'Nexa-Bold',
  800: 'Nexa-ExtraBold',
  900: 'Nexa-Black',
} as const;
