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
import { useUpiEnd } from './upiDepositEnd';
import { closeUpiSheet } from './upiIds';

/** Stores two more parts of the backend's answer: the content of the sheet, and the page to open after the payment. */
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

/** Loads the page again when a new UPI ID is verified, so that it appears in the list. */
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

/** Opens the next page when the user comes back from the payment app, or when the payment ends while they stay here. */
function useReturn() {
  const isInitiated = useStore(({ upi }) => upi.isPaymentInitiated);
  // this page is not about an earlier payment: a message tells the user how that one ended, before they pay again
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

/** The page on which the user chooses a UPI ID, and pays. */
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
