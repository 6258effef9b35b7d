/*
 * Describes the loading outline of each screen as plain data, built from a few small helpers. In a
 * list of pieces, a number is a gap, a style is a block, a nested array is a row and a group wraps
 * pieces of its own. So it matters whether a helper's result is spread: `rows`, `steps` and
 * `kycTitle` give pieces that stand below one another and are spread into a list, while `pair` and
 * `section` are used whole and become one row.
 */
import type { ViewStyle } from 'react-native';
import { margins, type Paddings } from '@/design-system/theme/spacing';
import type { Surface } from '@/design-system/theme/surfaceStyle';
import type { ShimmerType } from '@/design-system/theme/vocabulary';

/**
 * A piece of a screen in outline: a gap in pixels, a shimmering block, a row whose pieces stand apart, or a group.
 * A block is as wide as the page and has round corners unless its style says otherwise.
 */
export type Piece = number | ViewStyle | Piece[] | Group;
/**
 * Needed where a style or a card must surround several pieces, or where a column must stand inside
 * a row.
 */
interface Group {
  pieces: Piece[];
  around?: ViewStyle;
  /** Puts the pieces on a card. */
  card?: Surface & Paddings;
}

/**
 * These must be numbers, since a bare number in a list is read as a gap; one entry even adds 4 to
 * `sm`.
 */
const { xxs, xs, sm, md, lg, xl, xxl, xxxxl } = margins;
type Width = ViewStyle['width'];

/**
 * Width may be a percentage, height is in pixels. The default radius of 12 gives slightly rounded
 * corners.
 */
const block = (width: Width, height: number, borderRadius = 12): ViewStyle => ({
  width,
  height,
  borderRadius,
});
/**
 * The radius equals the height, which is more than the half needed for fully round ends:
 * `line(100, 32)` is a pill.
 */
const line = (width: Width, height: number) => block(width, height, height);
const circle = (side: number) => block(side, side, side);
/**
 * Returns a copy, so a shared piece is not changed.
 */
const centred = (piece: ViewStyle): ViewStyle => ({ ...piece, alignSelf: 'center' });
/**
 * Two blocks of 49% leave 2% of the width between them. The result is an array, hence one row.
 */
const pair = (height: number) => [block('49%', height), block('49%', height)];
/**
 * Each block is followed by its gap, the last one too: `rows(5, 80, 4)` gives ten pieces, 420
 * pixels in all. `flat` removes just the inner pairs, so that block and gap do not become a row.
 */
const rows = (count: number, height: number, gap: number) =>
  Array.from({ length: count }, () => [{ height }, gap]).flat();

/** Reaches over the side paddings of the page. */
const wide = (...pieces: Piece[]): Group => ({ pieces, around: { marginHorizontal: -16 } });
/**
 * A block from edge to edge, without round corners.
 */
const band = (height: number) => wide({ height, borderRadius: 0 });
/**
 * The two top corners are set by name and win over the general radius, so that only the bottom is
 * round.
 */
const roundBand = (height: number) =>
  wide({ height, borderTopLeftRadius: 0, borderTopRightRadius: 0, borderRadius: 32 });
/**
 * The pieces are wrapped in a second array to form one row. With a circle of 40 and twice 32 of
 * padding, the header is 104 pixels high.
 */
const header = (...pieces: Piece[]): Group => ({ pieces: [pieces], around: { paddingVertical: 32 } });
const pageHeader: ViewStyle = { height: 56, justifyContent: 'center', alignItems: 'flex-start' };
/**
 * With `flex: 1`, two of these share a row equally, each with its piece in the middle.
 */
const half = (piece: ViewStyle): Group => ({ pieces: [centred(piece)], around: { flex: 1 } });
/**
 * One row, a small title at one side and a pill at the other; spreading it would put them below
 * one another.
 */
const section = [block(100, 16, 8), line(100, 32)];
/**
 * Like `rows`, but with a height for each block and a fixed gap: `steps(56, 80)` gives a block of
 * 56, `xs`, a block of 80, `xs`.
 */
const steps = (...heights: number[]) => heights.flatMap((height) => [{ height }, xs]);

const kycHeader = header(circle(40), block(70, 30), line(50, 20));
/**
 * Ends with its own gap of `md`, so what follows needs none.
 */
const kycTitle = [centred(block(110, 50)), xs, centred(block(60, 20)), md];
/**
 * The height follows from the width through `aspectRatio`, so it has to stay `auto`.
 */
const tile: ViewStyle = { width: '49%', height: 'auto', aspectRatio: 1 };
/**
 * The ratio is width by height: at 150 pixels wide, the piece is 200 high.
 */
const portrait: ViewStyle = { ...tile, aspectRatio: 0.75 };

/** The placeholder of every screen, in the sizes of its content, so that nothing moves when the content appears. */
// biome-ignore format: a table reads best in rows
export const skeletons: Record<Exclude<ShimmerType, 'ie_kyc_verifying_details'>, Piece[]> = {
  home: [sm, { height: 180 }, sm, xl, pair(140), xxl, section, 12, ...rows(5, 80, 4)],
  market: [16, ...rows(10, 80, 4)],
  crypto_home: [
    band(60), 24, { height: 130 }, 16, pair(40), 48, [block('30%', 24), block('20%', 24)], 16, ...rows(6, 80, 8),
  ],
  asset: [
    band(60), 24, centred(block('30%', 24, 8)), 8, centred(block('60%', 60, 8)), 8, centred(block('50%', 36, 8)), 8,
    { height: 436 }, 16, pair(54),
  ],
  portfolio: [sm, { height: 150, borderRadius: 16 }, sm, ...rows(8, 100, xs)],
  orderHistory: [md, [half(block(60, 16)), half(block(60, 16))], md, pair(40), md, ...rows(6, 100, xs)],
  learn: [
    lg,
    {
      around: { aspectRatio: 180 / 167, justifyContent: 'space-between' },
      pieces: [
        [block('50%', 24), { pieces: [[circle(16), 8, block(60, 16)]] }],
        { pieces: [block('50%', 18), 8, block('30%', 18), 16, roundBand(28)] },
      ],
    },
    lg, [{ pieces: [[circle(50), 16, block(50, 24)]] }, line(70, 30)],
    lg, block('80%', 15), 4, block('70%', 15), 4, block('75%', 15), 4, block('70%', 15), lg, block(60, 24),
  ],
  kyc: [kycHeader, xxl, ...kycTitle, ...steps(56, 56, 80, 80)],
  kyc_steps: [kycHeader, md, ...kycTitle, ...steps(56, 56, 56, 56)],
  rewards: [
    {
      card: { color: 'black01', radius: 'xl', hasTopRadius: false, p: 'sm' },
      pieces: [
        xl, [{ pieces: [block(60, 40), xs, block(90, 15)] }, block(100, 100)], sm, { height: 276, borderRadius: 32 },
      ],
    },
    lg, { height: 146 }, lg, block('30%', 20), sm, [tile, tile], xs, [tile, tile],
  ],
  profile: [
    xxxxl, xxl, centred(circle(88)), sm, centred(line(138, 24)), xxs, centred(line(90, 20)),
    xxl, line(179, 24), xs, block(250, 20), sm, ...steps(98, 98, 78, 78),
    lg, line(114, 24), xs, block(240, 20), sm, ...steps(78, 78),
  ],
  earn_onboarding: [
    xxxxl, xxl, line('100%', 20), xs, centred(line('60%', 20)), xs, centred(block('20%', 50)), md, { height: 300 },
    md, centred(block('90%', 80)), xl, centred(block('80%', 20)), xs, centred(block('70%', 100)),
    xl, centred(block('80%', 20)), xxl, block(250, 24, 8), sm, section, 12, ...rows(5, 80, 4),
  ],
  manage_earn: [
    xxxxl, xxl, line('100%', 20), xs, centred(line('60%', 20)), xs, md, centred(block('90%', 80)), xl, pair(54), xs,
    ...rows(5, 80, 4),
  ],
  select_earn: [xs, ...rows(10, 80, 4)],
  invite_contact: [
    header(circle(40), block(150, 30), circle(40)), md, { height: 88 }, xxl, block(164, 24, 8), md, ...rows(8, 80, sm),
  ],
  portfolio_transaction_history: [roundBand(100), xl, { height: 150 }, sm, { height: 300 }, sm, ...rows(2, 100, sm)],
  manage_sip: [roundBand(100), xl, { height: 100 }, sm, block('40%', 30), sm, ...rows(5, 100, sm)],
  story: [xs, 32, [line('80%', 4), circle(24)], 24 + 32, centred(block('50%', 30))],
  discover: [
    header(block(80, 26), { pieces: [[circle(20), 8, block(80, 16)]] }), band(60), lg, block(80, 16), lg,
    [portrait, portrait], 8, [portrait, portrait],
  ],
  trade_preview: [
    band(104),
    { pieces: [lg, { height: 44 }, sm, { height: 44 }, lg, { height: 200 }, sm, { height: 44 }], around: { flexGrow: 1 } },
    band(64),
  ],
  deposit_payment: steps(100, 84, 140, 140),
  // the back arrow of the page is already there
  profile_mandate: [{ pieces: [[36, block(150, 24, 8)]], around: pageHeader }, ...rows(6, 200, sm + 4)],
};
