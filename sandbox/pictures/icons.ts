import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { own } from '@/core/records';
import { letterDisc } from './discs';

const { resolve } = createRequire(import.meta.url);

/** Colour words of icon names, longer ones first, and their colours on a dark and on a light ground. */
const TINTS: Readonly<Record<string, readonly [dark: string, light: string]>> = {
  neon_green: ['#B1E50E', '#048245'],
  neon_red: ['#EF2047', '#EF2047'],
  lime_green: ['#C8ED56', '#048245'],
  white: ['#FFFFFF', '#121319'],
  black: ['#121319', '#121319'],
  grey: ['#A4A5AB', '#767881'],
  blue: ['#6B91FC', '#2C5AE7'],
  green: ['#54A336', '#54A336'],
  neon: ['#B1E50E', '#048245'],
  lime: ['#C8ED56', '#048245'],
  red: ['#ED5D7F', '#EF2047'],
  pink: ['#FFA6B1', '#ED5D7F'],
  orange: ['#F99410', '#F99410'],
  purple: ['#BF8CED', '#9784EB'],
  yellow: ['#F5C518', '#F5A300'],
  action: ['#6B91FC', '#3F6BE9'],
  error: ['#ED5D7F', '#ED5D7F'],
  pending: ['#F99410', '#F99410'],
  positive: ['#54A336', '#54A336'],
};
const COLOUR = new RegExp(`(?:^|_)(${Object.keys(TINTS).join('|')})(?:_?0\\d)?(?=_|$)`, 'g');

/** Shapes that have another name in the icon set. */
const SHAPES: Readonly<Record<string, string>> = {
  account_close: 'user-x',
  additional_details: 'clipboard-list',
  app_download: 'smartphone',
  arrow_circle_right: 'circle-arrow-right',
  available: 'circle-check',
  backspace: 'delete',
  bank: 'landmark',
  bfl: 'landmark',
  bottom_arrow: 'chevron-down',
  bottom_triangle_arrow: 'chevron-down',
  buy_sell: 'arrow-left-right',
  calendar_star: 'calendar-heart',
  check_box: 'square-check',
  circled_check: 'circle-check',
  circled_close: 'circle-x',
  circled_cross: 'circle-x',
  circled_info: 'info',
  circled_right_wrong: 'circle-slash',
  circled_tick: 'circle-check',
  close: 'x',
  crypto_symbol: 'bitcoin',
  cryptocurrency: 'coins',
  dividend: 'hand-coins',
  down_arrow_on_line: 'arrow-down-to-line',
  down_triangle_arrow: 'chevron-down',
  earn: 'sprout',
  edit: 'pencil',
  face: 'scan-face',
  failed: 'circle-alert',
  fd: 'vault',
  filter: 'sliders-horizontal',
  game_tick: 'check',
  general: 'layout-grid',
  hide_eye: 'eye-off',
  home: 'house',
  id: 'id-card',
  ie_symbol: 'chart-candlestick',
  instagram: 'camera',
  kyc: 'user-check',
  learn: 'graduation-cap',
  left_arrow: 'arrow-left',
  market: 'chart-line',
  mf_asset: 'chart-no-axes-combined',
  money_tree: 'sprout',
  mute: 'volume-x',
  mutual_funds: 'chart-no-axes-combined',
  not_available: 'ban',
  notification: 'bell',
  notification_add: 'bell-plus',
  notification_with_hook: 'bell-ring',
  pause: 'circle-pause',
  // here the word for a colour is part of the shape
  pending_orange: 'clock',
  people: 'users',
  percentage: 'percent',
  portfolio: 'chart-pie',
  profile: 'circle-user',
  profile_with_id: 'id-card',
  public: 'globe',
  rate_us: 'thumbs-up',
  read_more: 'book-open',
  refresh: 'refresh-cw',
  report: 'file-text',
  review: 'message-square-text',
  rewards: 'trophy',
  right_arrow: 'arrow-right',
  right_triangle_arrow: 'chevron-right',
  right_triangle_arrow_rounded: 'circle-chevron-right',
  rupee: 'indian-rupee',
  rupee_icon: 'indian-rupee',
  safe_shield: 'shield-check',
  share: 'share-2',
  shield_check_star: 'shield-check',
  shield_one_time: 'shield-check',
  smiley: 'smile',
  sort: 'arrow-up-down',
  star_filled: 'star',
  support: 'headset',
  telegram: 'send',
  tick: 'check',
  time: 'clock',
  top_right_arrow: 'arrow-up-right',
  trade: 'arrow-right-left',
  trusted_brand: 'badge-check',
  twitter: 'bird',
  unhide_eye: 'eye',
  unmute: 'volume-2',
  up_arrow: 'arrow-up',
  up_arrow_on_line: 'arrow-up-to-line',
  us_stock: 'circle-dollar-sign',
  us_stocks: 'circle-dollar-sign',
  user_box: 'square-user',
  volume: 'volume-2',
  volume_off: 'volume-x',
  w8_ben_fee: 'receipt-text',
  wallet_card: 'wallet-cards',
  watchlist: 'bookmark',
  withdraw: 'banknote-arrow-down',
  youtube: 'square-play',
};

const SOLID = new Set(['star_filled', 'triangle', 'up_triangle', 'down_triangle']);

const letters = (text: string) =>
  `<rect x="3" y="3" width="18" height="18" rx="4"/><text x="12" y="16.3" text-anchor="middle" font-family="Figtree"
    font-weight="700" font-size="12" fill="currentColor" stroke="none">${text}</text>`;

/** Drawings of our own, for what the icon set lacks. */
const DRAWN: Readonly<Record<string, string>> = {
  triangle: '<path d="M12 7 19 17H5Z"/>',
  up_triangle: '<path d="M12 7 19 17H5Z"/>',
  down_triangle: '<path d="M12 17 5 7h14Z"/>',
  // by its name it has no direction: only the colour tells that it points down
  neon_red_triangle: '<path d="M12 17 5 7h14Z"/>',
  facebook: letters('f'),
  linkedin: letters('in'),
  orvanta_logo: `<path d="M19.5 9.3A8 8 0 1 1 14.5 4.4" stroke-width="3.6"/>
    <circle cx="18.2" cy="5.6" r="2.3" fill="#B1E50E" stroke="none"/>`,
};

const BRANDS: Readonly<Record<string, readonly [letters: string, colour: string]>> = {
  axis_bank: ['A', '#8E2457'],
  gpay: ['G', '#2C6BE0'],
  hdfc_bank: ['H', '#1F4E9C'],
  icici_bank: ['I', '#D8672A'],
  paytm: ['P', '#16A0D8'],
  phonepe: ['P', '#6A3BB0'],
  sbi_bank: ['S', '#2A7DC0'],
  upi: ['UPI', '#3B8C4B'],
  whatsapp: ['W', '#2FA85A'],
};

/** The lines of a drawing from the icon set, on a field of 24 by 24. */
export async function glyph(name: string): Promise<string | undefined> {
  try {
    const drawing = await readFile(resolve(`lucide-static/icons/${name}.svg`), 'utf8');
    return /<svg[^>]*>(.*)<\/svg>/s.exec(drawing)?.[1];
  } catch {
    return undefined;
  }
}

/** The icon of a name such as "circled_tick_green"; undefined if nobody has drawn the shape. */
export async function icon(name: string, isLight: boolean): Promise<string | undefined> {
  const brand = own(BRANDS, name);
  if (brand) return letterDisc(...brand);
  const [colour = 'white'] = [...name.matchAll(COLOUR)].map((found) => found[1]);
  const shape = name.replace(COLOUR, '').replace(/^_/, '');
  const lines =
    own(DRAWN, name) ??
    own(DRAWN, shape) ??
    (await glyph(own(SHAPES, name) ?? own(SHAPES, shape) ?? shape.replaceAll('_', '-')));
  return (
    lines &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" color="${TINTS[colour]?.[isLight ? 1 : 0]}"
      fill="${SOLID.has(shape) ? 'currentColor' : 'none'}" stroke="currentColor" stroke-width="2"
      stroke-linecap="round" stroke-linejoin="round">${lines}</svg>`
  );
}
