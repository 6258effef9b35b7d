import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { keypadScreen } from '@/content/layouts/keypadScreen';
import { goBack } from '@/core/navigation/navigation';
import { useSmsCode } from '@/core/platform/sms';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { BackgroundGrid } from '@/design-system/basics/BackgroundGrid';
import { Box } from '@/design-system/basics/Box';
import { Button } from '@/design-system/basics/Button';
import { CountdownTimer } from '@/design-system/basics/CountdownTimer';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { InputText } from '@/design-system/fields/InputText';
import { NumKeypad, typeKey } from '@/design-system/fields/NumKeypad';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { showNotificationToast } from '@/design-system/sheets/messages';

const LENGTH = 6;
const RESENDS = 3;

interface OtpPageProps {
  title: string;
  /** The text that tells where the code was sent. */
  children: ReactNode;
  /** A text about what the user agrees to by entering the code. */
  consent?: string;
  /** One code at a time; the page shows that it is busy until this has settled. A wrong code is cleared. */
  onSubmit: (code: string) => Promise<{ isWrong: boolean }>;
  onResend: () => unknown;
  /** By default, one step back. */
  onBack?: () => void;
  /** Reads the code from the SMS, and sends it after this many seconds. With "never" the user has to send it. */
  sms?: number | 'never';
}

/** The page on which the user enters a code that was sent to them. It has its own keypad. */
export function OtpPage({
  title,
  children,
  consent,
  onSubmit,
  onResend,
  onBack = goBack,
  sms,
}: OtpPageProps) {
  const [code, setCode] = useState('');
  const [resends, setResends] = useState(0);
  const [isWaiting, setWaiting] = useState(true);
  const [isAutomatic, setAutomatic] = useState(false);
  const { busy, run } = useSingleFlight(async (sent: string) => {
    const { isWrong } = await onSubmit(sent);
    if (isWrong) setCode('');
  });

  useSmsCode((received) => {
    if (sms === undefined || busy) return;
    setCode(received);
    if (sms === 0) void run(received);
    else setAutomatic(sms !== 'never');
  });

  const resend = () => {
    setWaiting(true);
    if (resends === RESENDS)
      return showNotificationToast('error', 'You have exceeded maximum resend limit', true);
    setResends(resends + 1);
    setCode('');
    return onResend();
  };

  const isComplete = code.length === LENGTH;
  return (
    <ScreenBody {...keypadScreen}>
      <BackgroundGrid>
        <Box px="4b" pt="4b" pb="6b" style={{ gap: 8 }}>
          <View style={{ height: 40, alignItems: 'flex-start' }}>
            <Icon name="left_arrow_white" isPadding accessibilityLabel="Back" onClick={() => onBack()} />
          </View>
          <Text variant="header3" weight={800}>
            {title}
          </Text>
          {children}
        </Box>
      </BackgroundGrid>
      <Box px="4b" pt="4b" style={{ gap: 16 }}>
        <InputText
          value={code}
          placeholder="000000"
          maxLength={LENGTH}
          accessibilityLabel="OTP"
          isCode
          onChange={(text) => !busy && setCode(text)}
        />
        <View style={{ flexDirection: 'row', gap: 4 }}>
          <Text variant="label2" weight={700}>
            Didn’t receive OTP?
          </Text>
          {isWaiting ? (
            <Text variant="label2" weight={700} color="grey01_black04">
              Resend OTP in <CountdownTimer onCompletion={() => setWaiting(false)} />s
            </Text>
          ) : (
            <Text variant="label2" weight={800} color="blue01" addHitSlop onClick={resend}>
              Resend OTP
            </Text>
          )}
        </View>
        {isAutomatic && typeof sms === 'number' && (
          <Text variant="label2" weight={700}>
            Auto Submitting in{' '}
            <CountdownTimer
              startVal={sms}
              onCompletion={() => {
                setAutomatic(false);
                if (isComplete) void run(code);
              }}
            />
          </Text>
        )}
      </Box>
      <NumKeypad onChange={(key) => !busy && setCode((typed) => typeKey(typed, key, LENGTH))}>
        <Box px="4b" pb="4b" style={{ gap: 12 }}>
          {!!consent && (
            <Text variant="label2" weight={700} color="grey01_black04">
              {consent}
            </Text>
          )}
          <Button
            title="Verify OTP"
            isButtonFluid
            icon="right_arrow_black"
            iconPosition="forward_leading"
            iconSize="xs"
            disabled={!isComplete}
            isHaveProgressBar
            progressBarPercentage={busy ? 90 : 0}
            progressDuration={2000}
            onClick={() => run(code)}
          />
        </Box>
      </NumKeypad>
    </ScreenBody>
  );
}
