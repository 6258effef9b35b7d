import { attempt } from '@/core/telemetry/attempt';
import { isOver } from '@/core/telemetry/errors';
import { SUBMIT_USS_KYC } from '@/data/catalogue/stocks';
import { Refused, Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { tellEnd, tellFailure } from '@/sdui/kit/tellFailure';
import { log } from './log';
import type { Place } from './place';

interface Declared {
  address: string;
  place: Place;
  hasAgreed: boolean;
}

const isSheetOpen = () => store.getState().bottomSheet.currentBottomSheet === 'oneClickKyc';

export const FAILED = 'Something went wrong.';

const words = {
  refused: 'We could not open your account for US stocks',
  unconfirmed: 'We could not confirm your declaration. Please check your account for US stocks',
  done: 'Your account for US stocks is under review',
};

/** Why there is no account yet. */
export interface Complaint {
  words: string;
  /** The declaration may have arrived all the same. */
  isUnconfirmed?: true;
}

/**
 * Asks for the account. Returns what went wrong, if anything. A user who has closed the sheet gets a message instead.
 */
export async function submitDeclaration({
  address,
  place,
  hasAgreed,
}: Declared): Promise<Complaint | undefined> {
  log('KYC declaration Submit Clicked');
  const data = {
    address,
    pincode: place.Pincode,
    city: place.District,
    state: place.State,
    user_consent: hasAgreed,
    timestamp: Date.now(),
  };
  try {
    await send(SUBMIT_USS_KYC, { data }, { tellsSuccess: true });
  } catch (error) {
    if (isOver(error)) throw error;
    if (!(error instanceof Refused)) log('KYC declaration Submit Failed');
    if (!isSheetOpen()) tellFailure(error, words);
    if (error instanceof Unconfirmed)
      return { words: 'We cannot confirm yet whether we received your declaration.', isUnconfirmed: true };
    return { words: (error instanceof Refused && error.message) || FAILED };
  }
  put('kyc', { kycStepDone: true });
  void attempt(loadUsStockAccount);
  if (!isSheetOpen()) tellEnd('positive', words.done);
  return undefined;
}
