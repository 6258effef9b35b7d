import { calculatedENV } from '@/core/config/settings';
import { leaveWebPage } from '@/core/navigation/leaveWebPage';
import { goBack, navigate, navigatePop } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { readPath } from '@/core/records';
import { TRIGGER_IDAS } from '@/data/catalogue/kyc';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { entries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { useCheckFlow } from '@/features/kyc/check/flow';
import { DigioPage, type DigioRequest } from '@/features/shared/identity/DigioPage';
import { knownProfile } from '@/features/shared/user/userData';
import { runAction } from '@/sdui/kit/runAction';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { backToChoice, goOn } from './afterAadhaar';

/**
 * Where a user who gives up is led: the first of these that is given. Without any, to the state of the check, or to the
 * choice of checks if none has begun.
 */
interface AadhaarParams {
  /** Go back by `popCount` screens. */
  isPopAndGoBack?: boolean;
  popCount?: number;
  isBackRoute?: boolean;
  backRouteName?: { page?: string; params?: object };
  /**
   * Whether the user comes from the account for investments. They then get the page with the state of the check even if
   * none is known.
   */
  isLmFlow?: boolean;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    DIGIO_WV: AadhaarParams;
  }
}

async function open(): Promise<DigioRequest> {
  const { id, user_uuid, phone_number } = await knownProfile();
  const variables = {
    clientId: 'crypto',
    ovId: String(id ?? ''),
    phoneNumber: phone_number,
    workflow: 'digio',
    workflowInstanceId: user_uuid,
    asset: 'crypto',
    xpData: entries().xpData,
  };
  try {
    const answer = await send(TRIGGER_IDAS, variables, { tellsSuccess: true });
    return {
      id: String(readPath(answer, 'data.KID') ?? ''),
      token: String(readPath(answer, 'data.token') ?? ''),
    };
  } catch (error) {
    if (error instanceof Refused && error.message) tellEnd('error', error.message);
    throw error;
  }
}

const HAS_BEGUN = ['PASS', 'COMPLETE', 'PROCESSING'];

function leave({ isPopAndGoBack, popCount, isBackRoute, backRouteName, isLmFlow }: AadhaarParams) {
  if (isPopAndGoBack) return navigatePop(popCount);
  if (isBackRoute) return goBack();
  if (backRouteName) return leaveWebPage(navigatePop, () => runAction('goToPage', backRouteName));
  const { express_kyc_status: status } = store.getState().kyc.kycProgressStatus;
  if (HAS_BEGUN.includes(status) || (isLmFlow && !status))
    return leaveWebPage(navigatePop, () => navigate('KYC_MAIN'));
  return backToChoice();
}

function end(status: string) {
  if (status === 'success') return goOn();
  if (status !== 'cancel')
    showNotificationToast('error', 'We could not verify your Aadhaar. Please try again');
  return backToChoice();
}

/** Lets the user share the Aadhaar, which shows who they are. */
export function AadhaarPage({ route: { params = {} } }: ScreenProps<'DIGIO_WV'>) {
  useCheckFlow();
  const { run } = useSingleFlight(end);
  return (
    <DigioPage
      title="Verify Aadhaar"
      redirect={calculatedENV('DIGIO_PROCESSING_URL')}
      logo={calculatedENV('DIGIO_LOGO_URL')}
      tenant="crypto"
      open={open}
      onEnd={run}
      onLeave={() => leave(params)}
    />
  );
}
