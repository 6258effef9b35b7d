import { useEffect } from 'react';
import { calculatedENV } from '@/core/config/settings';
import { leaveWebPage } from '@/core/navigation/leaveWebPage';
import { goBack, navigate, navigatePop } from '@/core/navigation/navigation';
import { isRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { MF_SIGNATURE_TOKEN } from '@/data/catalogue/funds';
import { ask } from '@/data/graphql/ask';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { consent, sendConsents } from '@/features/funds/consents';
import { DigioPage, type DigioRequest } from '@/features/shared/identity/DigioPage';
import {
  checkIsDigioAllowed,
  digioProgressCheck,
  setDigioProgress,
} from '@/features/shared/identity/requests';
import { DOWN } from '@/features/shared/identity/useHealthCheck';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { isTestEnvironment, report } from './report';

const agreement = consent(9, 'Document Aadhaar E-sign: Onboarding');

async function open(): Promise<DigioRequest> {
  const screen = thisScreen();
  let problem = DOWN;
  try {
    if (!(await checkIsDigioAllowed())) throw new Error('the service for signatures is down');
    logService({
      name: 'Redirection For Signature Page Shown ',
      tenant: 'mutual_fund',
      allProperties: { assetClass: 'Mutual Funds' },
    });
    problem = 'Something Went Wrong';
    const request = readPath(await ask(MF_SIGNATURE_TOKEN), 'workflow_data');
    if (!isRecord(request) || !request.KID || !request.token) throw new Error('there is nothing to sign');
    return { id: String(request.KID), token: String(request.token) };
  } catch (error) {
    if (screen.isInFront()) {
      goBack();
      showNotificationToast('error', problem);
    }
    throw error;
  }
}

function end(status: string, { id }: DigioRequest) {
  if (status !== 'success') {
    navigatePop();
    if (status !== 'cancel') showNotificationToast('error', 'Nothing was signed. Please try again');
    return digioProgressCheck();
  }
  report('signature.workflow.done', id, 'workflow_signature');
  leaveWebPage(navigatePop, () => navigate('MF_SUCCESS_KYC'));
  return setDigioProgress();
}

/** Lets the user sign the papers of an account for mutual funds. */
export function SignPage() {
  useEffect(() => void attempt(() => sendConsents([agreement])), []);
  return (
    <DigioPage
      title="Verify Signature"
      redirect={calculatedENV('DIGIO_REDIRECT_URL')}
      logo={calculatedENV('MF_DIGIO_LOGO_URL')}
      environment={isTestEnvironment() ? 'sandbox' : undefined}
      open={open}
      onEnd={end}
      onLeave={() => {
        navigatePop();
        return digioProgressCheck();
      }}
    />
  );
}
