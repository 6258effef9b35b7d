import { Storage } from '@/core/storage/storage';
import { setEntries } from '@/data/store/entries';

/** Explains boosted trades the first time that the user presses the switch for them. */
export function explainBoost() {
  if (Storage.getItem('hasUserSeenLearnBoost')) return;
  Storage.setItem('hasUserSeenLearnBoost', true);
  setEntries({ state_is_crypto_trade_boost_learn_more_bottom_sheet_visible: true });
}
