import { useEffect, useEffectEvent } from 'react';
import { popStackAndNavigate } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { storeProfile } from '@/data/store/mirrored';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { isExpress } from '@/features/shared/identity/express';
import { OtpPage } from '@/features/shared/stepUp/OtpPage';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { isRightCode, maskEmail, resendEmailCode, sendEmailCode } from './emailCode';
import { isForFunds, logForFunds, type Purpose } from './purpose';

interface CodeParams extends Purpose {
  /** The address that the code is sent to. */
  email: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    KYC_OTP: CodeParams;
  }
}

/** Sends a code to the email address from the page before, and asks for it. */
export function CodePage({ route: { params = {} } }: ScreenProps<'KYC_OTP'>) {
  const { email = '' } = params;
  const allProperties = { flow: useStore(isExpress) ? 'Express_start' : 'Manual_start' };

  const opened = useEffectEvent(() => {
    void attempt(sendEmailCode);
    logService({ name: 'KYC Email OTP screen shown', allProperties });
    logForFunds(params, 'Email Verification OTP Page Opened', { asset: 'MUTUAL_FUNDS' });
  });
  useEffect(() => opened(), []);

  const verify = async (code: string) => {
    logService({ name: 'KYC Code Submit button is clicked', allProperties: { buttonText: 'Submit' } });
    logForFunds(params, 'Email Verification OTP Confirm Clicked');
    const screen = thisScreen();
    const answer = isRightCode(code);
    logService({ name: 'KYC Code Submit Initiated' });
    if (!(await answer)) return { isWrong: true };
    logService({ name: 'Basic Verification Verify OTP Entered Successfully', allProperties });
    logForFunds(params, 'Email Verified Successfully ');
    storeProfile({ email, is_verified_email: true });
    if (!screen.isInFront()) tellEnd('positive', 'Your email address is verified');
    // closes the pages for the address and the code, so that the user does not come back to them
    else popStackAndNavigate(2, isForFunds(params) ? 'MF_PROCEED' : 'KYC_FEEDBACK');
    return { isWrong: false };
  };

  return (
    <OtpPage title="Enter OTP" onSubmit={verify} onResend={resendEmailCode}>
      <Text variant="body" color="grey01_black04">
        Please enter OTP sent to{' '}
        <Text variant="body" weight={700}>
          {maskEmail(email)}
        </Text>
      </Text>
    </OtpPage>
  );
}
