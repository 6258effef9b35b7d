import { useFocused } from '@/core/react/focus';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import type { FinalPage } from './check';
import { OtpPage } from './OtpPage';
import { useStep } from './useStep';
import { reInitSecureAction, verifySecureAction } from './verifySecureAction';

const CONSENT = 'By providing the OTP, I give my consent to authorize this purchase transaction';

/**
 * When an OTP that arrives by SMS is sent: at once, but a user who invests in a fund first gets time to read what they
 * agree to.
 */
function secondsToSubmit({ asset, params }: FinalPage) {
  if (asset !== 'MUTUAL_FUNDS') return 0;
  return Math.floor(Number(params?.secureActionAutoSubmitTimerInterval) / 1000) || 'never';
}

/** The step of a check that asks for the OTP of an SMS. */
export function SecureActionMobile() {
  const step = useStep('Mobile');
  const isFocused = useFocused();
  const number = useStore(({ phoneNumber }) => phoneNumber.phoneNumber);
  if (!step) return null;
  const { title, showDisclaimerText, disclaimerText } = step.meta;
  return (
    <OtpPage
      title={String(title || 'Verify Mobile Number')}
      consent={showDisclaimerText === true ? String(disclaimerText || CONSENT) : undefined}
      onSubmit={(code) => verifySecureAction(step, 'MOBILE', code)}
      onResend={() => reInitSecureAction(step)}
      // only while this page is in front: below the page of the next step, it would take that step's code
      sms={isFocused ? secondsToSubmit(step.check.final) : undefined}
    >
      <Text variant="body" color="grey01_black04">
        Enter the 6 digit OTP sent on{' '}
        <Text variant="body" weight={700}>
          {number}
        </Text>{' '}
        to proceed
      </Text>
    </OtpPage>
  );
}
