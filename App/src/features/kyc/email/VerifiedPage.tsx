import { navigate } from '@/core/navigation/navigation';
import { useCheckFlow } from '@/features/kyc/check/flow';
import { statusPage } from '@/features/kyc/check/routing';
import { CheckResult, SUCCESS } from '@/features/shared/outcome/CheckResult';

const goOn = () => navigate(statusPage());

/** The user's email address is verified, and the check of who they are goes on. */
export function VerifiedPage() {
  useCheckFlow();
  return (
    <CheckResult
      title={SUCCESS}
      words="Your email verification has been completed successfully."
      onDone={goOn}
    />
  );
}
