import { Storage } from '@/core/storage/storage';
import { updateLocalState } from '@/sdui/kit/componentState';

/** Explains boosted trades to who turns their switch for the first time. */
export function explainBoost() {
  if (Storage.getItem('hasUserSeenLearnBoost')) return;
  Storage.setItem('hasUserSeenLearnBoost', true);
  updateLocalState('state_is_crypto_trade_boost_learn_more_bottom_sheet_visible', true);
}
