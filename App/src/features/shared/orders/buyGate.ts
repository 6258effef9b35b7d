import { readKeys } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';

// What a user may have to do before they buy a coin: read about its risk, and say which state they live in. The page of
// the coin shows both sheets.

/** Opens the sheet about the risk of a coin, if it is a risky one. Answers whether it did. */
export function tellsRisk(symbol = ''): boolean {
  const { riskoMeterData, allCoins } = entries();
  const isRisky =
    Boolean(readKeys(riskoMeterData, ['coin_risk_status'])) ||
    readKeys(allCoins, [symbol, 'isRiskometer']) === true;
  if (isRisky) setEntries({ showRiskoMeter: true });
  return isRisky;
}

/** Opens the sheet that asks which state the user lives in, if that is unknown. Answers whether it did. */
export function asksForState(): boolean {
  const { is_verified_state_available, verified_state } = store.getState().user.userInfo;
  const isUnknown = !is_verified_state_available && !verified_state;
  if (isUnknown) setEntries({ showStateSelection: true });
  return isUnknown;
}
