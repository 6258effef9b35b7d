import { navigate } from '@/core/navigation/navigation';
import { type AnyRecord, own } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { entries } from '@/data/store/entries';
import { sendConsents } from '@/features/funds/consents';
import { autopayRoute } from '@/features/funds/mandates/mandates';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { purchaseConsents } from './consents';
import type { Purchase } from './props';

export const PAYMENT_PAGE = 'MUTUAL_FUNDS_PAYMENT_MODE_SCREEN';

/** The next page of a purchase, and its parameters. */
function nextPage({ form, type, amount, day }: Purchase) {
  const { category, subCategory, schemeName, orderDetails, onClickParams } = form;
  const next = own(onClickParams ?? {}, type);
  const { paymentScreen: page, dynamicPageName } =
    typeof next?.page === 'object' ? next.page : { paymentScreen: next?.page };
  const plan = type === 'SIP' && {
    installment_day: day,
    pageName: dynamicPageName,
    navigateToPageName: autopayRoute(),
    calledFrom: PAYMENT_PAGE,
  };
  const params: AnyRecord = {
    amount,
    scheme: orderDetails.symbol,
    assetClass: 'Mutual Funds',
    assetType: category,
    assetCap: subCategory,
    assetName: schemeName,
    trade_type: type,
    ...next?.params,
    category,
    subCategory,
    // the first instalment is paid now
    paymentFlow: true,
    ...plan,
  };
  return { page, params };
}

/** Saves the user's consents, and opens the page with the ways to pay. The order is only placed there. */
async function agreeAndLeadOn(purchase: Purchase) {
  const pad = thisScreen();
  const { page = PAYMENT_PAGE, params } = nextPage(purchase);
  try {
    const consent_ids = await sendConsents(purchaseConsents(purchase));
    if (pad.isInFront()) navigate<string>(page, { ...params, consent_ids });
  } catch (error) {
    if (pad.isInFront()) tellFailure(error);
    throw error;
  }
}

export type ConsentPage = 'TRADE_BUY' | 'TRADE_BUY_FOLIO_NOT_EXIST' | 'NOMINEE_TRADE_BUY';

/**
 * Lets the user confirm a purchase, and leads on to its payment. `show` gets the progress in percent: 0 while nothing
 * is under way.
 */
export async function buyFund(purchase: Purchase, consentPage: ConsentPage, show: (percent: number) => void) {
  const { form, amount, type: trade_type } = purchase;
  const deal = { scheme: form.orderDetails.symbol, amount, trade_type };
  show(70);
  await initSecureAction('MUTUAL_FUND_TRADE', undefined, {
    asset: 'MUTUAL_FUNDS',
    // the page for the code tells what it releases
    params: { consentPage, ...deal, secureActionAutoSubmitTimerInterval: 3000 },
    callbackAction: async () => {
      show(90);
      await attempt(() => agreeAndLeadOn(purchase));
      show(0);
    },
  });
  show(0);
}

/**
 * Lets the user name nominees for a new folio, or check the existing ones. These pages save `consents` along with the
 * one for the nominees, and then open the payment.
 */
export function openNominees(purchase: Purchase) {
  const isNomineeAdded = purchase.form.bottomSheetNomineeStatus?.isNomineeAdded;
  navigate<string>(isNomineeAdded ? 'MF_NOMINEE_SCREEN' : 'MF_NOMINEE_ADD', {
    ...nextPage(purchase).params,
    consents: purchaseConsents(purchase, true),
    nomineeList: entries().nomineeList,
    goToNextScreenName: PAYMENT_PAGE,
    isPayment: true,
    ...(isNomineeAdded && { isUpdate: true }),
  });
}
