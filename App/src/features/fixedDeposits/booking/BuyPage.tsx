import { useEffect } from 'react';
import { useFlow } from '@/core/navigation/flow';
import { rootState } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useFocused, useOnReturn } from '@/core/react/focus';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { BUY_FD } from '@/data/catalogue/fixedDeposits';
import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { loadKycStatus, prepareBooking } from '@/features/fixedDeposits/details/knownDetails';
import { getAge } from '@/sdui/fields/validators';
import { ServerPage } from '@/sdui/page/ServerPage';
import { addToOrder } from './order';

interface BuyParams {
  /** Who takes the deposit. */
  clientId?: number | string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    BUY_FD: BuyParams;
  }
}

const body = { shimmerType: 'manage_sip' } as const;

/**
 * The variables that are sent. The state of the PAN is left out: it is only there so that a change of it loads the page
 * again.
 */
const withoutPan = ({ lm_pan_mismatch_status, ...params }: AnyRecord) => ({ params });

/**
 * Whether the order has been prepared: by the home, which does so at each visit, or by another booking, to which the user
 * may come back. What they have entered there must stay.
 */
const isPrepared = () =>
  (rootState()?.routes ?? []).filter(({ name }) => name === 'FD_HOME' || name === 'BUY_FD').length > 1;

/** The first step of a booking: what the issuer offers. */
export function BuyPage({ route: { params = {} } }: ScreenProps<'BUY_FD'>) {
  useFlow('trade');
  const { clientId } = params;
  const isFocused = useFocused();
  useEffect(() => {
    // on each focus, because a page beneath this one may be about another issuer
    if (isFocused) addToOrder({ additionalDetailsStep: 1, ...(clientId && { client_id: Number(clientId) }) });
  }, [isFocused, clientId]);
  useEffect(() => {
    if (!isPrepared() || !entries().fixedDepositKycStatus) prepareBooking();
  }, []);
  // the user may come back from the identity check, which the page depends on
  useOnReturn(() => void attempt(loadKycStatus));

  const status = useStore((_, entry) => ({
    express_kyc_status: entry('fixedDepositKycStatus.express_kyc_status'),
    applicant_details_status: entry('fixedDepositKycStatus.applicant_details_status'),
    bank_details_status: entry('fixedDepositKycStatus.bank_details_status'),
    lm_pan_mismatch_status: entry('fixedDepositKycStatus.lm_pan_mismatch_status'),
  }));
  const user = useStore(({ localState, user }) => ({
    clientId: clientId ?? localState.buyFDForm.client_id,
    userAge: getAge(String(user.userInfo.dob ?? '')),
  }));
  return (
    <ServerPage
      request={{ document: BUY_FD, variables: { ...user, ...status }, complete: withoutPan }}
      isWhole
      body={body}
    />
  );
}
