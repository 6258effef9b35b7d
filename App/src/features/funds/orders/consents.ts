import { type AnyRecord, isRecord } from '@/core/records';
import { entries } from '@/data/store/entries';
import { type Consent, consent } from '@/features/funds/consents';
import type { Purchase } from './props';

/** The user's consent to the nominees of a new folio. */
function nomineeConsent({ form: { amc_name, bottomSheetNomineeStatus } }: Purchase): Consent {
  const { nomineeList } = entries();
  const named = bottomSheetNomineeStatus?.isNomineeAdded && Array.isArray(nomineeList) ? nomineeList : [];
  const nominees: readonly AnyRecord[] = named.length ? named.filter(isRecord) : [{}];
  return consent(
    6,
    'Nominee (Fresh Folio)',
    nominees.map((nominee) => ({ ...nominee, id: undefined, is_updated: true, amc_name })),
  );
}

/**
 * The consents that belong to a purchase. With `hasNominees` the one for nominees is left out, because their own page
 * saves it.
 */
export function purchaseConsents(purchase: Purchase, hasNominees = false): readonly Consent[] {
  const { form, type, amount, day, isAware } = purchase;
  const { amc_name, isSchemeExists, riskAppetite, riskAppetiteConsent, sidKimConsent } = form;
  const order = { isin: form.orderDetails.symbol, amount, sipDate: day };
  const isPlan = type === 'SIP';
  const bought = consent(isPlan ? 12 : 4, isPlan ? 'SIP Registration' : 'One-time buy', [
    { ...order, amc_name, orderType: isPlan ? 'SIP' : 'One time', result: undefined },
  ]);
  const reverseFeed = consent(7, 'Nominee: Reverse Feed Consent', [{ ...order, orderType: type }]);
  return [
    ...(isSchemeExists || hasNominees ? [] : [nomineeConsent(purchase)]),
    bought,
    ...(isSchemeExists ? [] : [reverseFeed]),
    ...(riskAppetite && riskAppetiteConsent ? [riskAppetiteConsent] : []),
    ...(isAware && sidKimConsent ? [sidKimConsent] : []),
  ];
}
