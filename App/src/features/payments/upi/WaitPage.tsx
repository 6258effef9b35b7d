import type { LayoutNode } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { box, node, note, text } from '@/core/nodes';
import { GET_UPI_LOADER_TIME } from '@/data/catalogue/payments';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { useServerPage } from '@/sdui/page/useServerPage';
import { useUpiEnd } from './upiDepositEnd';

/** Shown until the backend's page arrives, or instead of it when that fails. */
const outline: readonly LayoutNode[] = [
  box(
    { alignItems: 'center', gap: 12 },
    text('Waiting for your bank', { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1' }),
    node('upiDepositLoader', { variant: 'header1', weight: 800 }),
    note('You can leave this page. We will tell you when it is done.', { textAlign: 'center' }),
  ),
];

const toResult = () => navigate('UPIDEPOSITSTATUS');

/** Shown while the bank handles a payment. The countdown on this page opens the next one. */
export function WaitPage() {
  // while a page follows the payment, it is checked often, and no message tells its end
  useUpiEnd();
  const depositAmount = useStore(({ localState }) => localState.depositInputVal);
  const { layout } = useServerPage({ document: GET_UPI_LOADER_TIME, variables: { depositAmount } });
  return (
    <>
      <BackGuard onBackHandler={toResult} isForPage />
      <ScreenBody stickyHeaderIndex={1} horizontalPadding="sm" isCenter>
        <PageHeader onBack={toResult} />
        <LayoutNodes nodes={layout?.nodes ?? outline} />
      </ScreenBody>
    </>
  );
}
