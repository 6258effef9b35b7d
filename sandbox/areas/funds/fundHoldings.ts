/*
 * Shows what a fund has invested in, as a tile for the fund's page and as a page with the whole
 * list. Both use the rows that shares makes from the percentages in the fund's facts. The tile
 * sends these rows along as holdingData; allHoldings uses such rows when the request brings them,
 * and otherwise works them out from the symbol.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, fed, node, text } from '@/core/nodes';
import { open, page, pill, row, section, strong, tile } from '../../parts';
import type { PageAnswer } from '../../server/area';
import { type Fund, fundBySymbol } from '../../world/funds';
import { roughly } from '../../world/market';
import { factsOf, named } from './fundFacts';

/**
 * The rupee value is the percentage of the fund's size: 12.9 percent of 18,400 crore is 2,373.6
 * crore, which roughly then puts into words. progressValue stays a plain number for the bar.
 */
const shares = (parts: Readonly<Record<string, number>>, size: number) =>
  Object.entries(parts).map(([name, percent]) => ({
    name,
    value: roughly((size * percent) / 100),
    percentage: `${percent}%`,
    progressValue: percent,
  }));
const holdingDataOf = (fund: Fund) => {
  const { sectors, companies, size } = factsOf(fund);
  // The lists go out whole, and the limit travels beside them as a number of its own.
  return { sectors: shares(sectors, size), companies: shares(companies, size), maxLimit: 5 };
};

/**
 * An empty pattern for one bar; the figures are not in it but in the holdingData next to it.
 */
const bar = node('statusProgressBar', { label: '', value: '', progressValue: 0 });

const VALUES = [
  { key: 'value', label: 'Value' },
  { key: 'asset', label: 'Share' },
];

/** The largest parts of what a fund has invested in. */
export function investments(fund: Fund): TypedNode {
  const holdingData = holdingDataOf(fund);
  const choice = (keyValue: string, label: string): TypedNode => {
    const chosen = {
      name: 'updateAssetHoldingsTypeData',
      params: { key: keyValue, ...named(fund) },
    } as const;
    // The pill is taken apart so that keyValue can join its attributes without losing those that
    // pill has set.
    const { attributes, ...shown } = pill(label, chosen, { variant: 'secondary' });
    return { ...shown, attributes: { ...attributes, keyValue } };
  };
  // GOLD and SILVER have no sectors, so there is nothing to switch between. An empty box then
  // takes the place of the pills, and the row still has two children.
  const hasSectors = holdingData.sectors.length > 0;
  const params = { symbol: fund.symbol };
  return section(
    'What it invests in',
    tile(
      row(
        hasSectors
          ? fed(
              'switchGroupPillsContainer_main',
              box(
                { flexDirection: 'row', gap: 8 },
                choice('SECTORS', 'Sectors'),
                choice('COMPANIES', 'Companies'),
              ),
            )
          : box({}),
        box(
          {
            flexDirection: 'row',
            alignItems: 'center',
            gap: 4,
            accessibilityLabel: 'Show values or shares',
            actions: { onClick: { name: 'toggleAssetHoldingsValueTypeData', params: { dataList: VALUES } } },
          },
          fed(
            'assetHoldingsValueTypeContainer_main',
            box({}, text('Value', { variant: 'label1', weight: 700, color: 'secondary20' })),
          ),
          node('icon', { name: 'sort_blue', size: 'xxs' }),
        ),
      ),
      {
        ...fed('statusProgressBarContainer_main', box({ gap: 16, subComponentData: bar })),
        holdingData,
      },
      {
        ...fed(
          'assetHoldingsViewButtonContainer_main',
          // the app reads only the parameters here: the press itself is handled by the text inside
          box(
            { alignItems: 'center', actions: { onClick: { params } as unknown as ActionRequest } },
            text('See all ', {
              variant: 'label1',
              weight: 700,
              color: 'secondary20',
              actions: { onClick: open('ASSET_HOLDINGS') },
            }),
          ),
        ),
        holdingData,
      },
    ),
  );
}

/**
 * The same rows that investments sends out, so both sides change together when shares does.
 */
interface Parts {
  sectors?: ReturnType<typeof shares>;
  companies?: ReturnType<typeof shares>;
}

/** Everything in which a fund has invested. */
export function allHoldings({
  params = {},
}: {
  params?: { holdingData?: Parts; symbol?: string };
}): PageAnswer {
  const fund = fundBySymbol.get(String(params.symbol));
  // Rows from the request come first, then those of the fund. With neither, both lists are empty
  // and the page has just its title.
  const { sectors = [], companies = [] } = params.holdingData ?? (fund ? holdingDataOf(fund) : {});
  // An empty list gives no section, not a bare heading. In a row, an empty value or percentage is
  // dropped together with its dot.
  const list = (title: string, parts: ReturnType<typeof shares>) =>
    parts.length
      ? [
          section(
            title,
            tile(
              ...parts.map(({ name, value, percentage, progressValue }) =>
                node('statusProgressBar', {
                  label: name,
                  value: [value, percentage].filter(Boolean).join(' · '),
                  progressValue,
                }),
              ),
            ),
          ),
        ]
      : [];
  return page(
    'What it invests in',
    ...(fund ? [strong(fund.name, { mb: 'sm' })] : []),
    ...list('Sectors', sectors),
    ...list('Companies', companies),
  );
}
