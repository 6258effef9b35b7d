import { expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { handleWatchListClick } from './watchlistPicker';

test('shares are added to a watchlist one at a time, and several can be removed together', () => {
  const press = (id: string, actionType: string) =>
    handleWatchListClick({
      params: {
        id,
        actionType,
        stateIdentifier: 'shown',
        storeSymbolIdentifier: 'assets',
        buttonStateIdentifier: 'isOff',
        stateToPayloadIdentifier: 'sent',
        symObj: { streamSym: `${id}_NSE` },
      },
    });
  const chosen = (key: string) =>
    Object.entries(entries()[key] as Record<string, { isSelected?: boolean }>)
      .filter(([, { isSelected }]) => isSelected)
      .map(([id]) => id);

  onlyEntries({});
  press('TCS', 'ADD');
  press('INFY', 'ADD');
  expect([chosen('assets'), chosen('shown')]).toEqual([['INFY'], ['INFY']]);
  expect(entries()).toMatchObject({ isOff: false, sent: { INFY_NSE: true } });
  press('INFY', 'ADD');
  expect(entries()).toMatchObject({ isOff: true, sent: {} });

  onlyEntries({ assets: { TCS: { isSelected: true }, INFY: { isSelected: true } } });
  press('TCS', 'REMOVE');
  press('INFY', 'REMOVE');
  expect(entries()).toMatchObject({ isOff: false, sent: { TCS_NSE: true, INFY_NSE: true } });
  press('TCS', 'REMOVE');
  expect(entries().sent).toEqual({ INFY_NSE: true });
});
