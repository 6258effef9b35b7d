import { readKeys } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';

// What stands between a user and a coin. The page of the coin shows both sheets, whoever asks for them.

/** Opens what there is to know about a risky coin, and answers whether the coin is one. */
export function tellsRisk(symbol = ''): boolean {
  const { riskoMeterData, allCoins } = entries();
  const isRisky =
    Boolean(readKeys(riskoMeterData, ['coin_risk_status'])) ||
    readKeys(allCoins, [symbol, 'isRiskometer']) === true;
  if (isRisky) setEntries({ showRiskoMeter: true });
  return isRisky;
}

/** Asks for the state that the user lives in, and answers whether that was still unknown. */
export function asksForState(): boolean {
  const { is_verified_state_available, verified_state } = store.getState().user.userInfo;
  const isUnknown = !is_verified_state_available && !verified_state;
  if (isUnknown) setEntries({ showStateSelection: true });
  return isUnknown;
}
