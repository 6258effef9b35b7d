import { GET_UPI_DEPOSIT_STATUS } from '@/data/catalogue/payments';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { ServerPage } from '@/sdui/page/ServerPage';
import { useUpiEnd } from './upiDepositEnd';
import { leavePayment } from './wayBack';

const body = { stickyFooterIndex: 1 };

/** The status of a UPI payment. The page is updated until the payment has ended. */
export function StatusPage() {
  // while a page follows the payment, it is checked often, and no message tells its end
  useUpiEnd();
  const variables = useStore(({ localState, upi }) => ({
    depositStatus: upi.depositStatus,
    amount: localState.depositInputVal,
  }));
  return (
    <>
      <BackGuard onBackHandler={leavePayment} isForPage />
      <ServerPage request={{ document: GET_UPI_DEPOSIT_STATUS, variables }} body={body} />
    </>
  );
}
