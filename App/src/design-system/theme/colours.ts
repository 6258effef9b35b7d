/*
 * Maps the colour names used by layouts to palette tokens, with one table each for surfaces, texts
 * and screens, and adds gradients and alpha steps. The table must be chosen along with the name:
 * black01 is brand04.01 on a card, typography01.01 in a text and brand05.02 behind a screen.
 * Several names may share a token, as peach and peach_secondary07 do. `satisfies` rejects a token
 * the palette lacks, while `as const` keeps the exact names for types built on the tables. In the
 * opacities, '50b' gives the hex alpha 80, which is 128 of 255.
 */
import type { Token } from './palette';

/**
 * Colours of surfaces and borders. The names, which layouts send, tell how a colour looks in the dark theme;
 * their digits are no steps of the palette.
 */
// biome-ignore format: a table reads best in rows
export const cardColours = {
  white: 'brand05.01', black1: 'brand05.02', black: 'brand05.03', white_white: 'brand05.04',
  white_blue: 'brand05.05', white_green: 'brand05.06', brand_05_07: 'brand05.07', grey: 'brand05.09',
  black05: 'brand05.10', black13: 'brand05.13', black14: 'brand05.14', black15: 'brand05.15',
  dark_grey_blue: 'brand05.16', white_grey: 'brand05.17', black_blue: 'brand05.18', grey_blue: 'brand05.19',
  black02_blue10: 'brand05.20', brand21: 'brand05.21', brand22: 'brand05.22', brand23: 'brand05.23',
  black01_blue03: 'brand05.24', black01_secondary: 'brand05.25', black02_secondary: 'brand05.26',
  grey04: 'brand05.27',
  black01: 'brand04.01', black02: 'brand04.02', black03: 'brand04.03', black04: 'brand04.04',
  black07: 'brand04.07', black08: 'brand04.08', black09: 'brand04.09', black10: 'brand04.10',
  black11: 'brand04.11', black12: 'brand04.12', black16: 'brand04.13', black14_white: 'brand04.14',
  grey_grey: 'brand04.15', white_light_blue: 'brand04.16', black17: 'brand04.17', black18: 'brand04.17',
  black19: 'brand04.19', black03_grey: 'brand04.20', grey_03_04: 'brand04.21', black22: 'brand04.22',
  black23: 'brand04.23', blue_black: 'brand04.24', black26: 'brand04.26',
  green01: 'brand03.01', green04: 'brand03.04', green05: 'brand03.05', green06: 'brand03.06',
  green07: 'brand03.07', green02: 'brand03.08', green08: 'brand03.08', green09: 'brand03.09',
  green10: 'brand03.10', green11: 'brand03.11', green12: 'brand03.12', green13: 'brand03.13',
  green_03_08: 'brand03.14', green14: 'brand03.14', green15: 'brand03.15',
  blue01: 'brand02.01', blue02: 'brand02.02', blue03: 'brand02.03', blue04: 'brand02.04',
  blue05: 'brand02.05', blue06: 'brand02.06', blue08: 'brand02.08', blue09: 'brand02.09',
  purple01: 'brand01.01', purple02: 'brand01.02', purple03: 'brand01.03', purple04: 'brand01.04',
  purple05: 'brand01.05', purple06: 'brand01.06', purple: 'brand01.06', purple07: 'brand01.07',
  purple08: 'brand01.08', purple09: 'brand01.09', black_white01: 'brand01.10',
  blue_secondary01: 'secondary.01', purple_secondary02: 'secondary.02', blue_secondary04: 'secondary.04',
  lime_secondary05: 'secondary.05', lime: 'secondary.05', purple_secondary06: 'secondary.06',
  peach_secondary07: 'secondary.07', peach: 'secondary.07', purple_secondary10: 'secondary.10',
  purple_secondary11: 'secondary.11', yellow: 'secondary.12', yellow_secondary12: 'secondary.12',
  purple_secondary13: 'secondary.13', peach_secondary14: 'secondary.14', white_secondary15: 'secondary.15',
  black01_black01: 'secondary.16', blue04_blue04: 'secondary.19',
  pending: 'functions.pending', error: 'functions.error', action: 'functions.action',
  positive: 'functions.positive',
  market_down: 'marketIndicators.marketDown', market_up: 'marketIndicators.marketUp',
  transparent: 'transparent',
} as const satisfies Record<string, Token>;

/** Colours of texts: the same name may stand for another colour than on a card. */
// biome-ignore format: a table reads best in rows
export const textColours = {
  black01: 'typography01.01', black02: 'typography01.02', black03: 'typography01.03',
  grey03: 'typography01.03', black04: 'typography01.04', grey01: 'typography01.05',
  grey06: 'typography01.06', grey12: 'typography01.07', black15: 'typography01.15',
  grey02: 'typography02.02', grey05: 'typography02.03', grey04: 'typography02.04',
  white01: 'typography02.05',
  white: 'typography03.01', white_white: 'typography03.05',
  green09: 'typography04.01', green05: 'typography04.05', green06: 'typography04.06',
  green07: 'typography04.07', green11: 'typography04.09',
  blue01: 'typography05.01', blue09: 'typography05.01', blue04: 'typography05.04', grey07: 'typography05.07',
  grey08: 'typography05.08', grey09: 'typography05.09', black_white: 'typography05.10',
  blue11: 'typography05.11', purple12: 'typography05.12', blue03: 'typography05.13',
  blue13: 'typography05.13', grey10: 'typography05.14', grey_light_blue: 'typography05.15',
  grey01_black04: 'typography05.16', black04_grey01: 'typography05.17', grey02_black04: 'typography05.18',
  white_black04: 'typography05.19',
  purple01: 'brand01.01', purple03: 'brand01.03', purple04: 'brand01.04',
  green10: 'brand03.09',
  grey11: 'brand04.07',
  black14: 'brand05.14',
  marketUp: 'marketIndicators.marketUp', marketDown: 'marketIndicators.marketDown',
  action: 'functions.action', action_pending: 'functions.action_pending', positive: 'functions.positive',
  pending: 'functions.pending', error: 'functions.error',
  secondary01: 'secondary.01', secondary05: 'secondary.05', secondary06: 'secondary.06',
  secondary07: 'secondary.07', yellow01: 'secondary.12', secondary17: 'secondary.17',
  secondary18: 'secondary.18', blue19: 'secondary.19', secondary20: 'secondary.20',
} as const satisfies Record<string, Token>;

/** Backgrounds of whole screens. */
export const screenColours = {
  black: 'brand05.03',
  black01: 'brand05.02',
  black02: 'brand05.08',
  black03: 'brand04.12',
  grey04: 'brand05.27',
  white: 'brand05.04',
  transparent: 'transparent',
} as const satisfies Record<string, Token>;

/**
 * Shared by black and black_dark, so a change alters both in the light theme. The last two digits
 * of each stop are its alpha: E6 is 230 of 255, about 90%, and 00 is clear. The fade therefore
 * ends at the second stop. The clear stops stay FFFFFF rather than black, so that only the alpha
 * changes along the way and the blend does not turn grey.
 */
const whiteFade = ['#FFFFFFE6', '#FFFFFF00', '#FFFFFF00', '#FFFFFF00'];

/** Four stops from top to bottom; `light` where the light theme has others. */
export const gradients = {
  black: { stops: ['#00000080', '#00000020', '#00000000', '#00000000'], light: whiteFade },
  black_dark: { stops: ['#00000090', '#00000030', '#00000010', '#00000010'], light: whiteFade },
  black_light: {
    stops: ['#00000010', '#00000008', '#00000000', '#00000000'],
    light: ['#FFFFFF33', '#FFFFFF00', '#FFFFFF00', '#FFFFFF00'],
  },
  learn: {
    stops: ['#00000010', '#00000008', '#00000000', '#00000000'],
    light: ['#0000004D', '#00000000', '#00000000', '#00000000'],
  },
  green: { stops: ['#C7ED5680', '#C7ED5620', '#C7ED5600', '#C7ED5600'] },
  purple: { stops: ['#8583E480', '#8583E420', '#8583E400', '#8583E400'] },
  purple_light: { stops: ['#EED9F680', '#EED9F620', '#EED9F600', '#EED9F600'] },
  blue: { stops: ['#97B2FD80', '#97B2FD20', '#97B2FD00', '#97B2FD00'] },
  blue06: { stops: ['#97B2FD', '#97B2FD80', '#97B2FD00', '#97B2FD00'] },
  transparent: { stops: ['#00000000', '#00000000', '#00000000', '#00000000'] },
};

/** Alpha steps of backgrounds that layouts name. */
// biome-ignore format: a table reads best in rows
export const opacities = {
  '00b': '00', '06b': '0F', '10b': '1A', '14b': '24', '20b': '33', '25b': '40', '30b': '4B', '40b': '66',
  '50b': '80', '60b': '99', '80b': 'CC', '86b': 'DB',
};
