import { calculatedENV } from '@/core/config/settings';
import { leaveWebPage } from '@/core/navigation/leaveWebPage';
import { navigate, navigatePop } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { DigioPage } from '@/features/shared/identity/DigioPage';
import { digioProgressCheck, setDigioProgress } from '@/features/shared/identity/requests';
import { useHealthCheck } from '@/features/shared/identity/useHealthCheck';
import { report } from './report';

interface AadhaarParams {
  kid?: string;
  token?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    MF_DIGIO: AadhaarParams;
  }
}

function end(status: string, kid: string | undefined) {
  const isDone = status === 'success';
  leaveWebPage(navigatePop, () => navigate(isDone ? 'MF_PROCEED' : 'MF_ERROR'));
  if (!isDone) return digioProgressCheck();
  report('kyc.request.submit', kid, 'workflow');
  return setDigioProgress();
}

/** Lets the user share the Aadhaar, for an account for mutual funds. */
export function FundAadhaarPage({ route: { params = {} } }: ScreenProps<'MF_DIGIO'>) {
  const { kid, token } = params;
  useHealthCheck(navigatePop);
  return (
    <DigioPage
      title="Verify Aadhaar"
      redirect={calculatedENV('DIGIO_REDIRECT_URL')}
      logo={calculatedENV('MF_DIGIO_LOGO_URL')}
      tenant="mutual_fund"
      open={async () => ({ id: kid, token })}
      onEnd={(status) => end(status, kid)}
      onLeave={() => {
        navigatePop();
        return digioProgressCheck();
      }}
    />
  );
}
