import { expect, test } from 'vitest';
import { calculateBoostSummary, calculateForBoostAsset, calculateForBoostFuturesAsset } from './boost';
import { calculateForAssetV2, calculateSummary } from './holdings';

/** A holding as the server sends it. */
const held = (
  [main_balance, blocked_balance_limit, blocked_balance_stake]: unknown[],
  [invested_value_excluding_fee, invested_value]: unknown[],
  sell_rate?: unknown,
) => ({
  main_balance,
  blocked_balance_limit,
  blocked_balance_stake,
  invested_value_excluding_fee,
  invested_value,
  sell_rate,
  coin_qty_precision: 4,
  coin_rate_precision: 2,
});

test.each([
  {
    title: 'all quantities count, but the few paise that fees leave do not',
    holding: held([1.5, 0.25, 0.25], [1000.01, 1010.95]),
    sell_rate: '1,000.00',
    worked: {
      total_balance: 2,
      current_value: 2000,
      invested_value: 1000,
      invested_value_with_fee_rounded: 1011,
      profit_loss: 1000,
      profit_loss_percentage_formatted: '100.00',
      profit_loss_percentage_label: 'Profit%',
      profit_loss_label: 'Total Profit',
      current_value_without_blocked_formatted: '₹1,500',
      current_total_blocked_value: 500,
      is_price_missing: false,
    },
  },
  {
    title: 'a loss, exact where binary fractions are not',
    holding: held(['0.1', '0.2', 0], ['1,75,000.50', 175350.5], '1'),
    sell_rate: '4,98,000.10',
    worked: {
      total_balance: 0.3,
      current_value: 149400.03,
      current_value_formatted: '₹1,49,400.03',
      current_value_formatted_and_shortened: '₹1.49L',
      profit_loss: -25600.47,
      profit_loss_formatted: '-₹25,600.47',
      profit_loss_formatted_and_shortened: '-₹25.6K',
      profit_loss_percentage_formatted: '-14.62',
      profit_loss_percentage_label: 'Loss%',
    },
  },
  {
    title: 'quantities are shown cut, but valued in full',
    holding: held([0.00005, 0, 1.23456], [0, 0]),
    sell_rate: '10,000',
    worked: {
      main_balance_formatted: '0',
      total_balance_formatted: '1.2346',
      blocked_balance_stake: 1.23456,
      current_value: 12346.1,
      profit_loss_percentage: 0,
    },
  },
  {
    title: 'neither gained nor lost',
    holding: held([3, 0, 0], [60, 61], 5),
    sell_rate: '20',
    worked: { profit_loss: 0, profit_loss_percentage_label: 'Loss%', profit_loss_label: 'Total Loss' },
  },
  {
    title: 'without a live price the last one is used',
    holding: held([2, 0, 0], [100, 101], '75.5'),
    sell_rate: undefined,
    worked: { current_value: 151, profit_loss: 51, sell_rate: 75.5, is_price_missing: true },
  },
  {
    title: 'an invalid price is ignored',
    holding: held([2, 0, 0], [100, 101], '75.5'),
    sell_rate: '--',
    worked: { current_value: 151, is_price_missing: true },
  },
  {
    title: 'a price of 0 is ignored',
    holding: held([2, 0, 0], [100, 101], '75.5'),
    sell_rate: '0',
    worked: { current_value: 151, is_price_missing: true },
  },
  {
    title: 'without any price the value from the server stays',
    holding: { ...held([2, 0, 0], [100, 101]), current_value: 120 },
    sell_rate: '',
    worked: { current_value: 120, is_price_missing: true },
  },
  {
    title: 'a quantity that cannot be read is not 0',
    holding: { ...held(['some', undefined, undefined], [100, 101]), current_value: 120 },
    sell_rate: '20',
    worked: { current_value: 120 },
  },
])('a holding: $title', ({ holding, sell_rate, worked }) => {
  const valued = calculateForAssetV2(holding, { sell_rate }, 'btc');
  expect(valued).toMatchObject(worked);
  expect(calculateForAssetV2(valued, { sell_rate }, 'btc')).toEqual(valued);
});

test.each([
  [undefined, 0],
  [0.01, 0],
  [250.02, 250],
  [250.021, 250.021],
  [250.89, 250.89],
  [250.9, 251],
])('%s invested shows as %s', (amount, shown) => {
  expect(calculateForAssetV2(held([1], [amount]), { sell_rate: '1' }, 'btc').invested_value).toBe(shown);
});

const valued = (rates: string[], current_value?: number) =>
  rates.map((sell_rate) =>
    calculateForAssetV2({ ...held([1, 0, 0], [990, 1000]), current_value }, { sell_rate }, 'btc'),
  );

test.each([
  {
    rates: ['500.10', '1,254.20'],
    worked: {
      current_value: 1754.3,
      invested_value: 2000,
      profit_loss: -245.7,
      profit_loss_formatted: '₹245.70',
      profit_loss_percentage_formatted: '-12.28',
      profit_loss_percentage_formatted_unit: '12.28%',
      profit_loss_text: 'Loss INR',
      profit_loss_color: 'marketDown',
    },
  },
  {
    rates: ['1,050'],
    worked: { profit_loss_percentage_formatted: '5.00', profit_loss_percentage_formatted_unit: '5%' },
  },
  {
    rates: ['1,000'],
    worked: {
      profit_loss_text: 'Profit INR',
      profit_loss_per_text: 'Profit%',
      profit_loss_color: 'white',
    },
  },
  // a holding without a price counts with the value from the server, and is left out when there is none
  { rates: ['1,050', ''], value: 1200, worked: { current_value: 2250, invested_value: 2000 } },
  { rates: ['1,050', ''], worked: { current_value: 1050, profit_loss: 50 } },
  { rates: [''], worked: { current_value: 77 } },
])('the summary of holdings at $rates', ({ rates, value, worked }) => {
  const before = { current_value: 77, inr_free_balance: 5, usd_inr: 83, stringForNotAvailableData: 'NA' };
  const { current_value: _, ...kept } = before;
  expect(calculateSummary(valued(rates, value), before)).toMatchObject({ ...kept, ...worked });
});

const position = {
  boost_leverage: 5,
  quantity_bought: 2,
  bought_at_ltp: 100,
  invested_amount: 50,
  other: 'x',
};
const spot = {
  ...position,
  invested_value: 200,
  profitLoss: 100,
  profitLossPercentage: 50,
  current_value: 300,
  marketMovement: 10,
};
const futures = {
  ...position,
  invested_value: 50,
  profitLoss: 5,
  profitLossPercentage: 10,
  current_value: 55,
  marketMovement: 2,
};

test('leveraged positions in coins and in futures, and their totals', () => {
  const price = { ltp_rate: '110', sell_rate: '90' };
  expect(calculateForBoostAsset(position, price, 'btc')).toMatchObject(spot);
  expect(calculateForBoostFuturesAsset(position, { mark_price: 110 }, 'btc')).toMatchObject(futures);
  expect(calculateForBoostAsset(spot, undefined, 'btc')).toBe(spot);
  expect(calculateForBoostFuturesAsset(futures, undefined, 'btc')).toBe(futures);

  expect(calculateBoostSummary([spot, futures, position], { kept: 1 })).toEqual({
    kept: 1,
    total_invested_value: 250,
    total_current_value: 355,
    total_profit_loss: 105,
    total_profit_loss_percentage: 42,
  });
});
