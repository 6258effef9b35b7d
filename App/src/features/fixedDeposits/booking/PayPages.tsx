import { type ReactNode, useEffect, useState } from 'react';
import { replace } from '@/core/navigation/navigation';
import { BUY_FD_PREVIEW, GET_FD_PAYMENT_LAYOUT, GET_FD_TERMS_LAYOUT } from '@/data/catalogue/fixedDeposits';
import { closeBottomSheet } from '@/data/store/sheets';
import { useStore } from '@/data/store/useStore';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { ServerPage } from '@/sdui/page/ServerPage';
import { currentOrder } from './order';
import { figuresOf, isChosen, writeOrder } from './orderData';

const { page: HOME, params: home } = placesToLook.deposits;

/** Shows its page only to users who have chosen a deposit. Others are led to the home of the deposits. */
function WithOrder({ children }: { children: ReactNode }) {
  const [hasOrder] = useState(() => isChosen(currentOrder()));
  useEffect(() => {
    if (!hasOrder) replace(HOME, home);
  }, [hasOrder]);
  return hasOrder && children;
}

const body = { stickyHeaderIndex: 1, stickyFooterIndex: 1 };
const previewBody = { ...body, shimmerType: 'trade_preview' } as const;
const paymentBody = { shimmerType: 'deposit_payment' } as const;

function Preview() {
  const params = useStore(({ localState }) => figuresOf(localState.buyFDForm));
  return (
    <ServerPage
      request={{ document: BUY_FD_PREVIEW, variables: { params }, isCached: true }}
      body={previewBody}
    />
  );
}

/** What the user is about to order. */
export const PreviewPage = () => (
  <WithOrder>
    <Preview />
  </WithOrder>
);

function Payment() {
  const orderData = useStore(({ localState, user }) => writeOrder(localState.buyFDForm, user.bankAccount));
  const { bank_name: bank, account_no: account, ifsc_code: ifsc } = orderData.account_details;
  const variables = { amount: orderData.order_details.fd_amount, bank, account, ifsc, orderData };
  // the page loads anew when the order changes: its old button would still pay for the old order
  return (
    <ServerPage
      key={JSON.stringify(variables)}
      request={{ document: GET_FD_PAYMENT_LAYOUT, variables }}
      body={paymentBody}
    />
  );
}

/** The page from which the user pays for the deposit. */
export const PaymentPage = () => (
  <WithOrder>
    <Payment />
  </WithOrder>
);

const terms = { document: GET_FD_TERMS_LAYOUT, variables: {}, isCached: true };

/** The terms of the issuer. The sheet that may have led here is closed. */
export function TermsPage() {
  useEffect(() => closeBottomSheet(), []);
  return <ServerPage request={terms} body={body} />;
}
