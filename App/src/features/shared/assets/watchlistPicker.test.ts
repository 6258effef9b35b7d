import { expect, test } from 'vitest';
import { componentState, modifyLocalState } from '@/sdui/kit/componentState';
import { handleWatchListClick } from './watchlistPicker';

test('one share at a time is chosen for a watchlist, several are taken off it', () => {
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
    Object.entries(componentState()[key] as Record<string, { isSelected?: boolean }>)
      .filter(([, { isSelected }]) => isSelected)
      .map(([id]) => id);

  modifyLocalState({});
  press('TCS', 'ADD');
  press('INFY', 'ADD');
  expect([chosen('assets'), chosen('shown')]).toEqual([['INFY'], ['INFY']]);
  expect(componentState()).toMatchObject({ isOff: false, sent: { INFY_NSE: true } });
  press('INFY', 'ADD');
  expect(componentState()).toMatchObject({ isOff: true, sent: {} });

  modifyLocalState({ assets: { TCS: { isSelected: true }, INFY: { isSelected: true } } });
  press('TCS', 'REMOVE');
  press('INFY', 'REMOVE');
  expect(componentState()).toMatchObject({ isOff: false, sent: { TCS_NSE: true, INFY_NSE: true } });
  press('TCS', 'REMOVE');
  expect(componentState().sent).toEqual({ INFY_NSE: true });
});
