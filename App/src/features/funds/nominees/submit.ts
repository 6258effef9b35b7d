import type { Action } from '@/core/layout';
import { replace } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { log } from '@/features/funds/account/log';
import { sendDetails } from '@/features/funds/account/sendDetails';
import { type Consent, consent, sendConsents } from '@/features/funds/consents';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { orTell, tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { areSharesFine } from './edit';
import { nominees, type ShareWords } from './nominees';

/** What the pages for nominees have to know about the flow that the user is in. */
export interface NomineeData extends AnyRecord {
  /** Whether the nominees are named for a purchase. */
  isPayment?: boolean;
  /** Whether there are nominees on record, which the new ones replace. */
  isUpdate?: boolean;
  /** The next page. Without it, the user is opening an account, and the bank account comes next. */
  goToNextScreenName?: string;
  /** The fund's category and subcategory, for analytics. */
  category?: string;
  subCategory?: string;
  /** Further consents that belong to the purchase. */
  consents?: readonly Consent[];
}

const BANK = 'MF_BANK_DETAIL';
/** True while the nominees are on their way to the backend. */
export const UNDER_WAY = 'nomineesUnderWay';

const done = 'Your nominees are saved';
const words = {
  refused: 'Something Went Wrong. Please try again later',
  unconfirmed: 'We could not confirm your nominees. Please send them again',
  done,
};

/** Saves the nominees and the user's consent to them, and opens the next page. */
async function keepNominees({ consents = [], ...data }: NomineeData) {
  const screen = thisScreen();
  const next = data.goToNextScreenName || BANK;
  const named = nominees().map(({ id: _, ...nominee }) => ({
    ...nominee,
    percentage: Number(nominee.percentage),
  }));
  const agreed = named.map((nominee) => ({ ...nominee, is_updated: true }));
  const [kind, text] = next === BANK ? [3, 'Nominee (Onboarding)'] : [6, 'Nominee (Fresh Folio)'];
  const given = {
    consent_text: 'consent given',
    consent_provided: true,
    timestamp: Date.now(),
    identifier: 'phone',
  };
  const keep = async () => {
    const isUpdate = data.isUpdate === true;
    const fields = { skip_nomination: false, nominees: named, ...(isUpdate && { consent: given }) };
    await sendDetails('nominee_data', fields, { isUpdate });
    const consent_ids = await sendConsents([consent(kind, text, agreed), ...consents]);
    mergeField('user', 'mfUserProperties', { MF_nomination_details: true });
    if (screen.isInFront()) replace<string>(next, { ...data, consent_ids });
    else tellEnd('positive', done);
  };
  setEntries({ [UNDER_WAY]: true });
  await orTell(keep, words).finally(() => setEntries({ [UNDER_WAY]: false }));
}

interface Submission {
  errorMessage?: ShareWords;
  data?: NomineeData;
}

/** Has the user confirm the nominees with a code, and then saves them. */
export const submitNomineeDetails: Action<Submission> = ({ params: { data = {}, errorMessage } }) => {
  const { isPayment, category: assetType, subCategory: assetCap, scheme, amount, trade_type } = data;
  log('Nominee Confirm Clicked', { assetType, assetCap, ...(isPayment && { page: 'Payments' }) });
  if (!areSharesFine(errorMessage)) return undefined;
  return initSecureAction('MUTUAL_FUND_TRADE', undefined, {
    asset: 'MUTUAL_FUNDS',
    params: isPayment
      ? { consentPage: 'NOMINEE_TRADE_BUY', scheme, amount, trade_type }
      : { consentPage: 'NOMINEE_ADDITION' },
    callbackAction: () => keepNominees(data),
  });
};
