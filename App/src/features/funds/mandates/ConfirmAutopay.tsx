import { useEffect, useEffectEvent, useState } from 'react';
import { withAttributes } from '@/core/layout';
import { goBack, replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAnswer } from '@/core/react/useAnswer';
import { GET_MANDATE_LAYOUT } from '@/data/catalogue/funds';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { isUnanswered } from '@/sdui/kit/followSent';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { usePageOwned } from '@/sdui/page/pageState';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { canMandateBeAttached, loadMandates, mandates } from './mandates';
import type { SetupParams } from './setup';
import { useVisit } from './useVisit';

declare module '@/core/navigation/routes' {
  interface Routes {
    MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN: SetupParams;
  }
}

const LEAVING = 'confirmAutopayBottomSheet';
const owned = [LEAVING];
/** The question says that the plan has not begun, so it is not for a user who has just sent it. */
const leave = () => (isUnanswered() ? goBack() : setEntries({ [LEAVING]: true }));

const body = { stickyHeaderIndex: 1, stickyFooterIndex: 2 };

function Confirm({ params }: { params: SetupParams }) {
  useVisit();
  usePageOwned(owned);
  const [request] = useState(() => ({
    document: GET_MANDATE_LAYOUT,
    variables: {
      pageName: 'mfConfirmAutopayScreen',
      params: { bankMandateList: mandates(), routeParams: params },
    },
  }));
  const page = useServerPage(request);
  const leaving = useStore((_, entry) => entry(LEAVING) === true && (isUnanswered() ? 'sent' : 'unsent'));
  // the arrow of the page asks for the question, too
  useEffect(() => {
    if (leaving === 'sent') goBack();
  }, [leaving]);
  return (
    <>
      {/* the question comes with the page */}
      {page.layout && <BackGuard onBackHandler={leave} />}
      <PageView
        page={page}
        patches={{
          confirmAutopayBottomsheet_main: (sheet) =>
            withAttributes(sheet, { isVisible: leaving === 'unsent' }),
        }}
        body={body}
      />
    </>
  );
}

/** Lets the user pay for a new plan by an existing mandate. Without one, the page to set it up opens instead. */
export function ConfirmAutopay({
  route: { params = {} },
}: ScreenProps<'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN'>) {
  // a browser may open the app here, before the mandates are known
  const [isKnown] = useState(canMandateBeAttached);
  const { value, hasFailed, retry } = useAnswer(isKnown ? '' : 'mandates', loadMandates, {
    repeats: true,
  });
  const canBeAttached = isKnown || (value && canMandateBeAttached(value));
  const setUp = useEffectEvent(() =>
    replace('MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2', {
      calledFrom: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN',
      ...params,
    }),
  );
  useEffect(() => {
    if (canBeAttached === false) setUp();
  }, [canBeAttached]);
  if (canBeAttached) return <Confirm params={params} />;
  return hasFailed ? <LoadFailed onRetry={retry} onBack={goBack} /> : null;
}
