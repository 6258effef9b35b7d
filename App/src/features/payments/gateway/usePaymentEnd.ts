import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { leaveWebPage } from '@/core/navigation/leaveWebPage';
import { isScreen, navigate, navigatePop } from '@/core/navigation/navigation';
import { usePageEnd } from '@/core/platform/usePageEnd';
import { sameSession } from '@/data/session/session';
import { holdingsWillChange } from '@/features/shared/balances/holdings';
import { openPlace, type PlaceToLook } from '@/features/shared/outcome/placesToLook';
import { openAfter } from '@/sdui/kit/openAfter';
import { tellEnd, unconfirmed } from '@/sdui/kit/tellFailure';
import { boughtBy, type PaymentParams, pageAfter, placeToLook, toldAfter } from './endings';

/** A payment is a step of an order: leaving it closes all pages of that order. */
const FLOW = 'trade';

const tellToLook = ({ words }: PlaceToLook) => tellEnd('error', unconfirmed(words));

/**
 * Waits for the end of the payment on the outside page, and opens the next page. If the end is unknown, that is a page
 * where the user can check it.
 */
export function usePaymentEnd(params: PaymentParams) {
  useFlow(FLOW);
  const place = placeToLook(params);
  const hasLedOn = useRef(false);
  const leave = () => {
    hasLedOn.current = true;
    leaveWebPage(
      () => leaveFlow(FLOW),
      () => {
        void openPlace(place);
        tellToLook(place);
      },
    );
  };

  const lead = (status = '') => {
    const next = pageAfter(params, status);
    if (!next || !isScreen(next.name)) return leave();
    hasLedOn.current = true;
    return leaveWebPage(navigatePop, () =>
      openAfter(toldAfter(params, status), () => navigate<string>(next.name, next.params)),
    );
  };
  const { watch, isOver } = usePageEnd(
    params.callbackURL,
    (query) => lead(query.get('status') ?? undefined),
    // the page for a deposit may come back without a status
    params.forFD ? undefined : 'status',
  );

  const [isStillOurs] = useState(sameSession);
  const end = useEffectEvent(() => {
    if (!isStillOurs()) return;
    // whatever the page has told, the bank may still carry the payment out
    const asset = boughtBy(params);
    if (asset) holdingsWillChange(asset);
    if (!hasLedOn.current) tellToLook(place);
  });
  // the page can close without an end, for example when the app is locked
  useEffect(() => () => end(), []);

  return { watch, leave, isOver };
}
