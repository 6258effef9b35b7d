import { View } from 'react-native';
import { goBack, replace } from '@/core/navigation/navigation';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { useUnchanged } from '@/core/react/useUnchanged';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Message } from '@/design-system/basics/Message';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { consent, sendConsents } from '@/features/funds/consents';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { orTell } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { log } from './log';
import { sendDetails } from './sendDetails';

export interface NomineeWords {
  title?: string;
  subtTitle?: string;
  addButton?: ButtonProps;
  skipButton?: ButtonProps & { enable?: boolean };
}

interface NomineeSheetProps {
  isOpen: boolean;
  words: NomineeWords | undefined;
  /** Whether no registration agency knows the user yet. */
  isNew: boolean;
  /** Whether closing the sheet also leaves its page, because there is nothing else to do on it. */
  leaves: boolean;
  onClose: () => void;
}

const FAILED = 'Something went wrong, try again';
const ends = { refused: FAILED, unconfirmed: FAILED, done: 'You continue without a nominee' };

async function goOnWithoutNominee() {
  const screen = thisScreen();
  await orTell(async () => {
    await sendDetails('nominee_data', { skip_nomination: true });
    await sendConsents([consent(3, 'Nominee (Onboarding)', [{ nominee_skip: true }])]);
  }, ends);
  if (screen.isInFront()) replace('MF_BANK_DETAIL');
}

/**
 * Asks whether the user wants to name a nominee for their funds. If the user wants no nominee, the sheet stays open
 * until they have confirmed that with a code.
 */
export function AccountNomineeSheet({ isOpen, words = {}, isNew, leaves, onClose }: NomineeSheetProps) {
  const { title = 'Add a Nominee', addButton, skipButton: { enable, ...skipButton } = {} } = words;
  const { run, busy } = useSingleFlight(goOnWithoutNominee);
  const isStillWanted = useUnchanged(isOpen);
  const skip = () => {
    log('Skip Nominee Now Clicked');
    return initSecureAction('MUTUAL_FUND_TRADE', undefined, {
      asset: 'MUTUAL_FUNDS',
      params: { consentPage: 'NOMINEE_SKIP' },
      isStillWanted,
      callbackAction: run,
    });
  };
  const add = () => {
    log('Add a Nominee Clicked');
    replace('MF_NOMINEE_ADD', { isKraed: isNew });
  };
  const close = () => {
    onClose();
    if (leaves) goBack();
  };
  return (
    <BottomSheet isVisible={isOpen} onClose={busy ? undefined : close} accessibilityLabel={title}>
      <Message
        picture={null}
        title={title}
        words={words.subtTitle ?? 'Would you like to declare a nominee for your mutual fund account?'}
      >
        <View style={{ alignSelf: 'stretch', gap: 8 }}>
          <Button title="Add Nominee" isButtonFluid {...addButton} disabled={busy} onClick={add} />
          {enable && (
            <Button
              title="Skip for now"
              variant="secondary"
              isButtonFluid
              {...skipButton}
              isLoading={busy}
              onClick={skip}
            />
          )}
        </View>
      </Message>
    </BottomSheet>
  );
}
