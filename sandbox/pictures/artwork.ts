import { mascot } from '@/content/mascot';
import { own } from '@/core/records';
import { Content } from '../server/area';
import { chance } from '../world/random';
import { letterDisc } from './discs';
import { glyph, icon } from './icons';
import { toPng } from './svg';

/** This picture is missing on purpose, so that placeholders can be seen. */
const MISSING = 'missing';

interface Canvas {
  seed: string;
  width: number;
  height: number;
}

const GROUNDS: readonly (readonly [from: string, to: string, accent: string])[] = [
  ['#1B1E4B', '#514ED8', '#B1E50E'],
  ['#12306E', '#3F6BE9', '#B5C8FE'],
  ['#0B3B3C', '#0E9F8E', '#E8F7B7'],
  ['#3A1B5C', '#9784EB', '#FFA6B1'],
  ['#4A1D3D', '#D9468F', '#FFDADE'],
  ['#1B1E2D', '#494B87', '#C8ED56'],
];

/** One of the entries; names that differ in their number alone get different ones. */
function pick<T>(name: string, list: readonly T[]): T {
  const number = Number(/\d+/.exec(name)?.[0] ?? 0);
  return list[(Math.floor(chance(name.replace(/\d+/, '')) * list.length) + number) % list.length] as T;
}

/** The colour of gain or loss, if the name has a word for it. */
function mood(name: string): string | undefined {
  const word = /(?:^|_)(red|down|error|wrong|negative|green|up|success|positive)(?![a-z])/.exec(name)?.[1];
  return word && (/green|up|success|positive/.test(word) ? '#54A336' : '#EF2047');
}

const between = (seed: string, from: number, to: number) => from + chance(seed) * (to - from);

/** Rings around a point on the right, each with a small planet on it. */
function orbits({ seed, width, height }: Canvas, accent: string): string {
  const [x, y] = [width * between(`${seed} x`, 0.74, 0.86), height * between(`${seed} y`, 0.45, 0.7)];
  return [0.16, 0.3, 0.46, 0.64]
    .map((share, i) => {
      const radius = share * Math.min(width, height * 1.4);
      const angle = between(`${seed} ${i}`, 0, 2 * Math.PI);
      const [px, py] = [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
      return `<circle cx="${x}" cy="${y}" r="${radius}" fill="#fff" fill-opacity="0.05" stroke="#fff"
        stroke-opacity="${0.4 - i * 0.08}" stroke-width="2"/>
        <circle cx="${px}" cy="${py}" r="${height * (0.045 - i * 0.006)}" fill="${i % 2 ? '#fff' : accent}"/>`;
    })
    .join('');
}

/** Rounded columns that grow to the right, and a line above them. */
function columns({ seed, width, height }: Canvas, accent: string): string {
  const size = width * 0.05;
  const tops = [0, 1, 2, 3, 4, 5].map((i) => ({
    x: width * 0.52 + i * size * 1.5,
    y: height * (0.78 - i * 0.09 - between(`${seed} ${i}`, 0, 0.1)),
  }));
  const bars = tops.map(
    ({ x, y }, i) => `<rect x="${x}" y="${y}" width="${size}" height="${height}" rx="${size / 2}" fill="#fff"
      fill-opacity="${0.1 + i * 0.05}"/>`,
  );
  const line = tops.map(({ x, y }) => `${x + size / 2},${y - size * 0.9}`).join(' ');
  const end = tops.at(-1)!;
  return `${bars.join('')}<polyline points="${line}" fill="none" stroke="${accent}" stroke-width="${size / 7}"
    stroke-linecap="round" stroke-linejoin="round"/>
    <circle cx="${end.x + size / 2}" cy="${end.y - size * 0.9}" r="${size / 4}" fill="${accent}"/>`;
}

/** Layers of hills, and a sun above them. */
function hills({ seed, width, height }: Canvas, accent: string): string {
  const layers = [0.62, 0.74, 0.86].map((share, i) => {
    const rise = (n: number) => height * (share + between(`${seed} ${i} ${n}`, -0.14, 0.1));
    return `<path d="M0 ${rise(0)} C${width * 0.25} ${rise(1)} ${width * 0.35} ${rise(2)} ${width * 0.55} ${rise(3)}
      S${width * 0.85} ${rise(4)} ${width} ${rise(5)} V${height} H0Z" fill="#fff" fill-opacity="${0.08 + i * 0.05}"/>`;
  });
  const x = width * between(`${seed} sun`, 0.66, 0.85);
  const radius = Math.min(width, height) * 0.13;
  return `<circle cx="${x}" cy="${height * 0.32}" r="${radius * 1.7}" fill="${accent}" fill-opacity="0.18"/>
    <circle cx="${x}" cy="${height * 0.32}" r="${radius}" fill="${accent}"/>${layers.join('')}`;
}

/** A filled picture. Its left side stays calm: that is where the app sets its text. */
function scene(canvas: Canvas): string {
  const { seed, width, height } = canvas;
  const [from, to, accent] = pick(seed, GROUNDS);
  const motif = pick(`motif ${seed}`, [orbits, columns, hills]);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
    <linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="${width}" height="${height}" fill="url(#ground)"/>${motif(canvas, accent)}</svg>`;
}

/** A scene that fills a phone. The words stand at its foot, where the lines of the motif would cross them out. */
const story = (seed: string) =>
  scene({ seed, width: 540, height: 960 }).replace(
    '</svg>',
    `<linearGradient id="foot" x2="0" y2="1"><stop stop-color="#121319" stop-opacity="0"/><stop offset="0.5" stop-color="#121319" stop-opacity="0.9"/></linearGradient>
    <rect y="560" width="540" height="400" fill="url(#foot)"/></svg>`,
  );

/** Nothing but a colour that fades out downwards, to lie behind a page. */
function fade(name: string): string {
  const colour = mood(name) ?? '#514ED8';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">
    <linearGradient id="fade" x2="0" y2="1"><stop stop-color="${colour}" stop-opacity="0.45"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient>
    <rect width="400" height="400" fill="url(#fade)"/></svg>`;
}

/** What a small illustration shows, by the words of its name. */
const SUBJECTS: readonly (readonly [words: RegExp, glyph: string])[] = [
  [/maintenance/, 'wrench'],
  [/wrong|error|incorrect|fail/, 'triangle-alert'],
  [/order|history|transaction/, 'clipboard-list'],
  [/contact|invite|refer/, 'users'],
  [/bank|deposit/, 'landmark'],
  [/kyc|digilocker|identity/, 'id-card'],
  [/market_down/, 'trending-down'],
  [/market_up|return|stock/, 'trending-up'],
  [/graph|chart|line/, 'chart-spline'],
  [/candle/, 'chart-candlestick'],
  [/holding|portfolio|slice/, 'chart-pie'],
  [/^review$/, 'file-search'],
  [/review|rate/, 'message-square-heart'],
  [/earn|staking/, 'sprout'],
  [/halving/, 'pickaxe'],
  [/plan/, 'calendar-sync'],
  [/safe/, 'shield-check'],
  [/tax/, 'receipt-indian-rupee'],
  [/reward|gift|voucher/, 'gift'],
  [/notification/, 'bell'],
  [/wallet|money/, 'wallet'],
  [/internet|offline/, 'wifi-off'],
  [/success|complete|done/, 'check'],
  [/empty|no_|not_found/, 'search'],
];

const subjectOf = (name: string) =>
  glyph(SUBJECTS.find(([words]) => words.test(name.toLowerCase()))?.[1] ?? 'sparkles');

/** The cover of a story: a symbol on a coloured background, from which the app cuts a disc. */
async function cover(name: string): Promise<string> {
  const [from, to] = pick(name, GROUNDS);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
    <linearGradient id="ground" x2="1" y2="1"><stop stop-color="${to}"/><stop offset="1" stop-color="${from}"/></linearGradient>
    <rect width="100" height="100" fill="url(#ground)"/><g transform="translate(27 27) scale(1.92)" fill="none"
      stroke="#fff" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${await subjectOf(name)}</g></svg>`;
}

/** A small illustration on a clear ground: a tile with a symbol, on a soft disc with some confetti. */
async function spot(name: string, isLight: boolean): Promise<string> {
  const [, own, accent] = pick(name, GROUNDS);
  const colour = mood(name) ?? own;
  const confetti = [0, 1, 2, 3, 4].map((i) => {
    const angle = ((i + between(`${name} ${i}`, 0.1, 0.9)) / 5) * 2 * Math.PI;
    const [x, y] = [200 + 168 * Math.cos(angle), 200 + 168 * Math.sin(angle)];
    return `<circle cx="${x}" cy="${y}" r="${between(`${name} size ${i}`, 5, 11)}" fill="${i % 2 ? accent : colour}"
      fill-opacity="${isLight && i % 2 ? 0.9 : 0.7}"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">
    <linearGradient id="tile" x2="1" y2="1"><stop stop-color="${colour}"/><stop offset="1" stop-color="${mood(name) ?? '#514ED8'}" stop-opacity="0.8"/></linearGradient>
    <circle cx="200" cy="200" r="150" fill="${colour}" fill-opacity="${isLight ? 0.12 : 0.2}"/>
    <ellipse cx="200" cy="304" rx="78" ry="10" fill="#121319" fill-opacity="${isLight ? 0.12 : 0.45}"/>
    <rect x="122" y="122" width="156" height="156" rx="44" fill="url(#tile)"/>
    <g transform="translate(158 158) scale(3.5)" fill="none" stroke="#fff" stroke-width="1.8" stroke-linecap="round"
      stroke-linejoin="round">${await subjectOf(name)}</g>${confetti.join('')}</svg>`;
}

/** The mascot, in the place of a list that is empty. */
const face = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-64 -100 228 228"><g stroke="#b1e50e" fill="#b1e50e" stroke-linecap="round">
    <path d="${mascot.antenna}" stroke-width="4"/><circle cx="78" cy="11" r="6"/><path d="${mascot.head}" stroke-width="3"/></g>
    <g fill="#121319"><ellipse cx="36" cy="52" rx="5" ry="7.5"/><ellipse cx="64" cy="52" rx="5" ry="7.5"/></g>
    <path d="${mascot.smile}" fill="none" stroke="#121319" stroke-width="4" stroke-linecap="round"/></svg>`;

/** For a search without hits: in the dark theme the app draws the same by itself. */
const lens = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 -4 147 147" fill="none" stroke="#A4A5AB" stroke-opacity="0.5"
    stroke-width="8" stroke-linecap="round"><circle cx="62" cy="58" r="46"/><path d="M96 92l36 34M40 58a22 22 0 0 1 22-22"/></svg>`;

/** Dots in place of figures that the user has hidden. */
const dots = (_: string, isLight: boolean) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 138 32">${[0, 1, 2, 3, 4, 5]
    .map((i) => `<circle cx="${8 + i * 17}" cy="16" r="5" fill="${isLight ? '#A4A5AB' : '#5F626C'}"/>`)
    .join('')}</svg>`;

/** A price that ends higher or lower than it began, in the lower half of a wide picture. */
function course(name: string): string {
  const colour = mood(name) ?? '#514ED8';
  const line = /down/.test(name)
    ? 'M0 34C40 38 52 56 84 50S128 42 150 58S192 70 214 64S246 82 270 86'
    : 'M0 88C40 84 52 66 84 70S128 78 150 62S192 50 214 56S246 38 270 34';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 270 100"><linearGradient id="fade">
    <stop stop-color="${colour}" stop-opacity="0"/><stop offset="1" stop-color="${colour}" stop-opacity="0.25"/></linearGradient>
    <linearGradient id="line"><stop stop-color="${colour}" stop-opacity="0"/><stop offset="1" stop-color="${colour}" stop-opacity="0.6"/></linearGradient>
    <path d="${line}V100H0Z" fill="url(#fade)"/>
    <path d="${line}" fill="none" stroke="url(#line)" stroke-width="2"/></svg>`;
}

/** Squared paper in the colour of gain or loss. */
function paper(name: string): string {
  const lines = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => `M${i * 16} 0V120M0 ${i * 16}H128`).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 120">
    <rect width="128" height="120" fill="${mood(name)}" fill-opacity="0.12"/>
    <path d="${lines}" stroke="${mood(name)}" stroke-opacity="0.25"/></svg>`;
}

/** Rings that a corner cuts off. */
const corner = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><g fill="none" stroke="#8583E4" stroke-width="10">${[
    25, 50, 75,
  ]
    .map((radius, i) => `<circle cx="100" cy="100" r="${radius}" stroke-opacity="${0.35 - i * 0.1}"/>`)
    .join('')}</g></svg>`;

/** An identity card, wide and plain enough for a small picture beside a button. */
const identityCard = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 82 40"><rect x="12" y="1" width="58" height="38" rx="7" fill="#514ED8"/>
    <g fill="#fff"><circle cx="28" cy="15" r="5"/><path d="M19 30c0-5.5 4-8 9-8s9 2.5 9 8z"/></g>
    <path d="M45 14h16M45 21h16M45 28h10" stroke="#fff" stroke-width="3" stroke-linecap="round"/></svg>`;

/** The popular states, by the codes on their number plates. */
const STATES = { west_bengal: 'WB', uttar_pradesh: 'UP', karnataka: 'KA', maharashtra: 'MH' };
const state = (name: string) => {
  const place = name.replace('_selected', '');
  return letterDisc(own(STATES, place) ?? '', place === name ? '#514ED8' : '#54A336');
};

type Draw = (name: string, isLight: boolean) => string | Promise<string | undefined>;

/** The kinds of pictures, by words in their names, with their widths. The first match counts. */
const KINDS: readonly (readonly [words: RegExp, width: number, draw: Draw])[] = [
  [/^holdings_hidden/, 414, dots],
  [/^indices_graph/, 810, course],
  [/_bg_grid/, 256, paper],
  [new RegExp(`^(${Object.keys(STATES).join('|')})`), 180, state],
  [/^digilocker$/, 246, identityCard],
  [/^empty-search/, 400, lens],
  [/empty/i, 400, face],
  [/_slice$|_circle$|_header_background$/, 255, corner],
  [/logo/, 400, (_, isLight) => icon('orvanta_logo', isLight)],
  [/_icon/, 144, (_, isLight) => icon('ie_symbol_grey', isLight)],
  [/gradient|background|_bg/i, 400, fade],
  [/^cover_/, 192, cover],
  [/(^|_)(story|reel)/, 540, story],
  [/^Rev_|banner|offer|news|card/, 1000, (seed) => scene({ seed, width: 1000, height: 500 })],
  [/^/, 400, spot],
];

/** A picture of our own for any name, always the same for the same name. */
export async function artwork(name: string, isLight: boolean): Promise<Content | undefined> {
  const [, width, draw] = KINDS.find(([words]) => words.test(name))!;
  const drawing = name === MISSING ? undefined : await draw(name, isLight);
  return drawing === undefined ? undefined : new Content('image/png', await toPng(drawing, width));
}
