import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { appendEntry, entries, setEntries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { openScreens, topParams } from '@/testing/navigation';
import { backend, installEngine } from '@/testing/pages';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';
import { IEAssetOptionsSection } from './IEAssetOptionsSection';

installEngine();

const day = (monthAndDay: string, isDisabled = false) => ({
  expiryDate: `2027 ${monthAndDay}`,
  monthAndDay,
  isDisabled,
});
const january = { month: 'Jan', list: [day('5 Jan'), day('12 Jan'), day('19 Jan')] };
const february = { month: 'Feb', list: [day('2 Feb', true)] };

/** A chain with one call. The dot in its name must not split a path of the store. */
const chain = (strike: string, ltp = '48.55') => {
  const streamSym = `REL ${strike}.5CE`;
  return {
    optionsData: {
      call: [{ symObj: { compName: `Reliance ${strike}`, streamSym, expiry: 'soon' } }],
    },
    assetStats: { [streamSym]: { ltp, OI: 90200, chngPer: '-1.234' } },
    streamSymbols: [streamSym],
  };
};
const followed = () => entries().state_ie_asset_symbols;

const seed = { state_ie_asset_symbols: ['REL'], state_ie_asset_stats: { REL: { ltp: '2931.40' } } };
beforeEach(() => onlyEntries(seed));

const section = (symbol: string) => {
  const [defaultDateItem] = january.list;
  const days = { expiryDate: [january, february], defaultMonthItem: january, defaultDateItem };
  return <IEAssetOptionsSection dataFetchDetails={{ params: { symObj: { symbol }, ...days } }} />;
};
const open = () => ({ ...backend(), ...render(section('REL'), { wrapper: Connected }) });

test('only the contracts of the chosen day are shown and followed', async () => {
  const { asked, answer, fail, unmount } = open();
  await answer(chain('1000'));
  screen.getByText('Reliance 1000');
  expect(followed()).toEqual(['REL', 'REL 1000.5CE']);

  await press('12 Jan');
  expect(screen.queryByText('Reliance 1000')).toBeNull();
  await press('19 Jan');
  await answer(chain('3000'));
  await act(async () => asked[1]?.answer(chain('2000')));
  screen.getByText('Reliance 3000');
  expect(followed()).toEqual(['REL', 'REL 3000.5CE']);

  await press('5 Jan');
  await fail();
  expect(screen.queryByText(/^Reliance/)).toBeNull();
  await press('Try again');
  await answer(chain('1000'));
  screen.getByText('Reliance 1000');

  await press('Feb');
  screen.getByText('No data available');
  expect(followed()).toEqual(['REL']);
  expect(asked).toHaveLength(5);
  // back to the first day that can be chosen
  await press('Jan');
  expect(asked.at(-1)?.variables).toMatchObject({ params: { expiryDate: '2027 5 Jan' } });
  unmount();
  expect(followed()).toEqual(['REL']);
});

test('the contracts of one share never stand under another one', async () => {
  const { asked, answer, rerender } = open();
  await answer(chain('1000'));
  rerender(section('TCS'));
  expect(screen.queryByText('Reliance 1000')).toBeNull();
  expect(asked.at(-1)?.variables).toMatchObject({ params: { symObj: { symbol: 'TCS' } } });
});

test('a contract stays live after the page has reset its entries', async () => {
  const { answer } = open();
  await answer(chain('1000'));
  screen.getByText('₹48.55');
  screen.getByLabelText('Down 1.23%');
  act(() => appendEntry('state_ie_asset_stats', { 'REL 1000.5CE': { ltp: '50.10', chngPer: 0 } }));
  screen.getByText('₹50.10');
  screen.getByLabelText('0.00%');
  await press('Price');
  screen.getByText('90200');

  act(() => setEntries(seed));
  expect(followed()).toEqual(['REL', 'REL 1000.5CE']);
  await press('Put');
  screen.getByText('No data available');
});

test('a contract leads to its order page', async () => {
  openScreens('ASSET');
  const { answer } = open();
  await answer(chain('1000'));
  await press(/^Reliance 1000/);
  await press('Sell');
  expect(topParams()).toMatchObject({
    page: 'IE_FNO_TRADE',
    assetType: 'FNO',
    tradeType: 'Sell',
    details: { symObj: { streamSym: 'REL 1000.5CE', expiry: 'soon' } },
  });
});
