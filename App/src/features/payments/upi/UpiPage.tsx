import { useEffect, useEffectEvent, useRef } from 'react';
import type { JsonRecord } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { useFocused, useForeground } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import { GET_UPI_PAYMENTS_LAYOUT } from '@/data/catalogue/payments';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { useDepositFlow } from '@/features/payments/deposit/flow';
import { readPage } from '@/sdui/page/readPage';
import { PageView } from '@/sdui/page/ServerPage';
import { type ServerPageState, useServerPage } from '@/sdui/page/useServerPage';
import { useUpiEnd } from './upiDeposit';
import { closeUpiSheet } from './upiIds';

/** The answer also brings what the sheet shows, and where the user goes on when they have paid. */
function useParts({ answer }: ServerPageState) {
  useEffect(() => {
    const { acknowledgeBottomsheetJson, upiVerificationFormJson, callBackData } = answer;
    const { callBackPage, callbackParams } = isRecord(callBackData) ? callBackData : {};
    put('upi', {
      upiConsentBottomSheetLayout: readPage(acknowledgeBottomsheetJson)?.nodes,
      upiVerificationFormLayout: readPage(upiVerificationFormJson)?.nodes,
      callBackData: {
        callBackPage: typeof callBackPage === 'string' ? callBackPage : '',
        callbackParams: isRecord(callbackParams) ? (callbackParams as JsonRecord) : {},
      },
    });
  }, [answer]);
  useEffect(() => closeUpiSheet, []);
}

/** Shows a UPI ID as soon as it is verified. */
function useNewIds({ refresh }: ServerPageState) {
  const isNew = useStore(({ upi }) => upi.hasVerifiedUpiId);
  const load = useEffectEvent(() => {
    put('upi', { hasVerifiedUpiId: false });
    void refresh('changed');
  });
  useEffect(() => {
    if (isNew) load();
  }, [isNew]);
}

/** Leads on when the user comes back from the payment app, or has paid beside this one. */
function useReturn() {
  const isInitiated = useStore(({ upi }) => upi.isPaymentInitiated);
  // of an earlier payment the user hears by a message, before they pay again
  const hasEnded = useUpiEnd(isInitiated) !== undefined;
  const isForeground = useForeground();
  const isFocused = useFocused();
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!isForeground) hasLeft.current = isInitiated;
    else if (isInitiated && isFocused && (hasLeft.current || hasEnded)) {
      hasLeft.current = false;
      put('upi', { isPaymentInitiated: false });
      const { callBackPage, callbackParams } = store.getState().upi.callBackData;
      navigate<string>(callBackPage || 'UPIDEPOSITSTATUS', { ...callbackParams });
    }
  }, [isInitiated, hasEnded, isForeground, isFocused]);
}

const body = { stickyHeaderIndex: 1, stickyFooterIndex: 2 };

/** From which UPI ID the user pays. */
export function UpiPage() {
  useDepositFlow();
  const params = useStore(({ localState, user }) => ({
    amount: localState.depositInputVal,
    bankAccountNumber: user.bankAccount.accountNumber ?? '',
    bankName: user.bankAccount.bankName ?? '',
  }));
  const page = useServerPage({ document: GET_UPI_PAYMENTS_LAYOUT, variables: { params } });
  useParts(page);
  useNewIds(page);
  useReturn();
  return <PageView page={page} body={body} />;
}
