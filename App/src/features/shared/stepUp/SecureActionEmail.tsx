import { leaveFlow } from '@/core/navigation/flow';
import { useHardwareBack } from '@/core/react/focus';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { OtpPage } from './OtpPage';
import { useStep } from './useStep';
import { reInitSecureAction, verifySecureAction } from './verifySecureAction';

/** The step of a check that asks for the OTP of an e-mail. */
export function SecureActionEmail() {
  const step = useStep('Email');
  const ownAddress = useStore(({ user }) => user.userInfo.email);
  // the codes before this one are used up: back leads out of the check
  const leave = () => step && leaveFlow(step.check.flow);
  useHardwareBack(() => {
    leave();
    return true;
  });
  if (!step) return null;
  // some answers hold the word that a missing address was turned into
  const address = [step.meta.email, ownAddress].find((email) => email && email !== 'undefined');
  return (
    <OtpPage
      title="Email OTP Verification"
      onSubmit={(code) => verifySecureAction(step, 'EMAIL', code)}
      onResend={() => reInitSecureAction(step)}
      onBack={leave}
    >
      <Text variant="body" color="grey01_black04">
        Please enter the OTP sent to{' '}
        <Text variant="body" weight={700}>
          {String(address ?? '')}
        </Text>
      </Text>
    </OtpPage>
  );
}
