import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { goBack, navigate } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { logService } from '@/core/telemetry/log';
import { COLLECT_EMAIL } from '@/data/catalogue/kyc';
import { storeKycProgress } from '@/data/store/mirrored';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { TextInput } from '@/design-system/fields/TextInput';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { useCheckFlow } from '@/features/kyc/check/flow';
import { submit } from '@/sdui/kit/submit';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { isEmailValid } from './isEmailValid';
import { logForFunds, type Purpose } from './purpose';

declare module '@/core/navigation/routes' {
  interface Routes {
    EMAIL: Purpose;
  }
}

const flawOf = (email: string) =>
  !email ? 'Email is required' : isEmailValid(email) ? '' : 'Email is invalid';

/** Asks for the email address to which a code is then sent. */
export function EmailVerification({ route: { params = {} } }: ScreenProps<'EMAIL'>) {
  useCheckFlow();
  const known = useStore(({ user }) => String(user.userInfo.email ?? ''));
  const [typed, setTyped] = useState<string>();
  const text = typed ?? known;
  const email = text.trim();
  const flaw = flawOf(email);

  const opened = useEffectEvent(() => {
    logService({ name: 'KYC Verify Email Page Opened' });
    logForFunds(params, 'Email Verification Page Opened');
  });
  useEffect(() => opened(), []);

  const { busy, run } = useSingleFlight(async () => {
    logService({ name: 'KYC Verify Email Verify Clicked', allProperties: { buttonText: 'Submit' } });
    logForFunds(params, 'Email Verification Submit Clicked');
    Keyboard.dismiss();
    const screen = thisScreen();
    await submit(COLLECT_EMAIL, { email }, { lookAt: 'the address', done: 'Your email address is saved' });
    storeKycProgress({ ...store.getState().kyc.kycProgressStatus, email });
    if (screen.isInFront()) navigate('KYC_OTP', { email, previousPage: params.previousPage });
  });

  return (
    <FormScreen
      header={<PageHeader title="Verify Your Email" onBack={goBack} />}
      footer={
        <Button
          title="Submit"
          isButtonFluid
          disabled={flaw !== ''}
          isHaveProgressBar
          progressBarPercentage={busy ? 95 : 0}
          progressDuration={2000}
          onClick={run}
        />
      }
    >
      <View style={{ gap: 12, paddingVertical: 16 }}>
        <TextInput
          title="Email ID"
          placeholder="Email"
          inputType="email"
          isDisabled={busy}
          value={text}
          errorMessage={typed === undefined ? '' : flaw}
          onChange={setTyped}
          onSubmit={() => !flaw && run()}
        />
        <Text variant="label1" color="grey01_black04">
          You will receive OTP on above email for verification
        </Text>
      </View>
    </FormScreen>
  );
}
