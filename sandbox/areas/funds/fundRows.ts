import type { AttributesOf, TypedNode } from '@/core/layout';
import { node } from '@/core/nodes';
import { keyed } from '../../parts';
import { type Fund, fundBySymbol } from '../../world/funds';
import { factsOf, gainOver } from './fundFacts';

/** The periods for which returns are told, in years. */
export const PERIODS = { OneYearReturn: 1, ThreeYearsReturn: 3, FiveYearsReturn: 5 } as const;
export type Period = keyof typeof PERIODS;

export const returnOf = (fund: Fund, period: Period) => gainOver(fund, PERIODS[period] * 365);

export const fundsNamed = (symbols: string): readonly Fund[] =>
  symbols.split(' ').map((symbol) => fundBySymbol.get(symbol)!);

/** The logo of the fund house. */
export const fundLogo = (fund: Fund, origin: string) =>
  `${origin}/halcyra-static-assets/icons/coins/${factsOf(fund).house.split(' ')[0]!.toLowerCase()}_fund.svg`;

/** The look of a fund in all lists. */
export const rowLook = (origin: string): AttributesOf<'assetCardLite'> => ({
  isCoinSymbolSmallCase: true,
  ratingImage: { src: `${origin}/halcyra-static-assets/icons/general/png/star_filled_yellow.png` },
});

/** A fund in a list. If a period is given, the row shows the return over it. */
export const fundRow = (fund: Fund, origin: string, period?: Period): TypedNode =>
  keyed(
    fund.symbol,
    node('assetCardLite', {
      ...rowLook(origin),
      coinSymbol: fund.name,
      coinIcon: fundLogo(fund, origin),
      coinName: `${fund.category} ${fund.subCategory}`,
      rating: fund.stars,
      percentChange: period && returnOf(fund, period),
      actions: { onClick: { name: 'goToPage', page: 'ASSET_MUTUAL_FUND', params: { symbol: fund.symbol } } },
    }),
  );
