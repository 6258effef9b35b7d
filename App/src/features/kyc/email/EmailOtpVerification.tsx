import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useCountdown } from '@/core/react/useCountdown';
import { RESEND_EMAIL_OTP } from '@/data/catalogue/kyc';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { submit } from '@/sdui/kit/submit';

/** Layouts set one of these once a code is on its way. */
const sent = [
  'state_kyc_email_verification_otp',
  'state_kyc_basic_details_otp_input',
  'state_is_crypto_email_input_disabled',
];

const inAMinute = () => Date.now() + 60_000;

/**
 * Lets the user have the code for an email address sent again, a minute after the last one. The field for the code
 * belongs to the layout.
 */
export const EmailOtpVerification = widget('EmailOtpVerification', {}, () => {
  const isSent = useStore((_, entry) => sent.some((name) => entry(name) === true));
  const [due, setDue] = useState<number>();
  useEffect(() => {
    if (isSent) setDue((known) => known ?? inAMinute());
  }, [isSent]);
  const seconds = useCountdown(due ?? 0);
  if (!isSent || !due) return null;

  const resend = async () => {
    const done = 'OTP resent successfully!';
    await submit(RESEND_EMAIL_OTP, {}, { lookAt: 'your emails', done });
    showNotificationToast('positive', done, true);
    setDue(inAMinute());
  };
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
      <Text variant="label2" weight={700}>
        {seconds > 0 ? `Didn’t receive OTP? Resend in ${seconds}s` : 'Didn’t receive OTP?'}
      </Text>
      {seconds === 0 && (
        <Text variant="label2" weight={800} color="blue01" addHitSlop onClick={resend}>
          Resend OTP
        </Text>
      )}
    </View>
  );
});
