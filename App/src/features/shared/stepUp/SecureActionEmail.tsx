import { leaveFlow } from '@/core/navigation/flow';
import { useHardwareBack } from '@/core/react/focus';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { OtpPage } from './OtpPage';
import { useStep } from './useStep';
import { reInitSecureAction, verifySecureAction } from './verifySecureAction';

/** The step of a check that asks for the OTP of an email. */
export function SecureActionEmail() {
  const step = useStep('Email');
  const ownAddress = useStore(({ user }) => user.userInfo.email);
  // the earlier codes cannot be used again, so going back leaves the whole check
  const leave = () => step && leaveFlow(step.check.flow);
  useHardwareBack(() => {
    leave();
    return true;
  });
  if (!step) return null;
  // some answers contain the text "undefined" in place of a missing address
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
