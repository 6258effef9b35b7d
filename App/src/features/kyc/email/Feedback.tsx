import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { failure, success } from '@/content/animations/outcomes';
import { navigate } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { Animation } from '@/core/platform/Animation';
import { useFirstPlay } from '@/core/react/useFirstPlay';
import type { AnyRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Message } from '@/design-system/basics/Message';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { useTheme } from '@/design-system/theme/useTheme';
import { useCheckFlow } from '@/features/kyc/check/flow';
import { loadBankAccount } from '@/features/shared/bank/loadBankAccount';

interface FeedbackProps {
  title: string;
  words: string;
  onDone: () => unknown;
}

const SUCCESS = 'Success';

/** The result of a check: first an animation, then the words. */
function Feedback({ title, words, onDone }: FeedbackProps) {
  const { isPlaying, end } = useFirstPlay();
  return (
    <View style={{ flex: 1, backgroundColor: useTheme().screen.black01 }}>
      <BackGuard onBackHandler={onDone} />
      <Animation
        source={title === SUCCESS ? success : failure}
        autoPlay
        loop={false}
        speed={2}
        resizeMode="contain"
        onEnd={end}
        style={styles.sign}
      />
      {!isPlaying && (
        <View style={styles.panel}>
          <Message picture={null} title={title} words={words} isHeading />
          <Button title="Done" isButtonFluid onClick={onDone} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sign: { position: 'absolute', top: 0, right: 0, bottom: 160, left: 0 },
  panel: { position: 'absolute', right: 16, bottom: 16, left: 16, gap: 32 },
});

interface BankFeedbackParams {
  title?: string;
  message?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    BANK_FEEDBACK: BankFeedbackParams & AnyRecord;
  }
}

const toHome = () => navigate('HOME');

/** Tells whether the bank account that the user has entered was accepted. */
export function BankFeedback({ route: { params = {} } }: ScreenProps<'BANK_FEEDBACK'>) {
  useEffect(() => void loadBankAccount(), []);
  const { title = SUCCESS, message = 'Your bank account verification has been successfully initiated.' } =
    params;
  return <Feedback title={title} words={message} onDone={toHome} />;
}

/** The user's e-mail address is verified, and the check of who they are goes on. */
export function KYCFeedback() {
  useCheckFlow();
  const flow = useStore(({ user }) => user.userInfo.additional_data?.activeKycFlow);
  return (
    <Feedback
      title={SUCCESS}
      words="Your email verification has been completed successfully."
      onDone={() => navigate(flow === 'Express' ? 'DIGIO_KYC_STATUS' : 'KYC')}
    />
  );
}
