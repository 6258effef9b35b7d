import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { parseAmount } from '@/core/money/parse';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logEvent } from '@/core/telemetry/log';
import {
  SAVE_FEEDBACK_STATUS,
  SAVE_TRANSACTION_STARTED,
  US_FEEDBACK_LOOP_STATUS,
} from '@/data/catalogue/stocks';
import { send } from '@/data/graphql/send';
import { useAsk } from '@/data/graphql/useAsk';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { hideToast } from '@/design-system/sheets/toasts';
import { orTell } from '@/sdui/kit/tellFailure';

const amountOf = (value: number) => ({ Amount: { value, type: 'all' } });

const words = {
  refused: 'We could not note your transfer. Please try again',
  unconfirmed: 'We could not confirm that we noted your transfer. Please submit the amount again',
  done: 'We will look out for your transfer',
};

interface StepProps {
  title?: string;
  words: string;
  /** Above the words. */
  field?: ReactNode;
  /** Buttons. */
  children: ReactNode;
}

const Step = ({ title = '', words, field, children }: StepProps) => (
  <View style={{ gap: 24 }}>
    <View style={{ gap: field ? 8 : 4 }}>
      <Text variant="header4" weight={800}>
        {title}
      </Text>
      {field}
      <Text variant="label2" weight={700} color="grey01_black04">
        {words}
      </Text>
    </View>
    <View style={{ gap: 8 }}>{children}</View>
  </View>
);

/** Asks whether the user has sent the dollars, and how many, as long as the backend wants to know. */
export const FeedbackLoop = widget('USStockFeedbackLoop', {}, () => {
  // asked once: the question must not rise later, over what the user is doing by then
  const { value } = useAsk(US_FEEDBACK_LOOP_STATUS, { userID: '' }, { repeats: false });
  const isWanted = readPath(value, 'show') === true;
  const [isClosed, setClosed] = useState(false);
  const [step, setStep] = useState<'START' | 'INPUT' | 'SUCCESS'>('START');
  const [typed, type] = useState('');
  const amount = Math.trunc(parseAmount(typed) ?? 0);

  useEffect(() => {
    if (isWanted)
      logEvent({ component_name: 'Deposit Feedback BottomSheet Shown', event_properties: amountOf(0) });
  }, [isWanted]);

  const close = () => {
    setClosed(true);
    void attempt(() => send(SAVE_FEEDBACK_STATUS, { flag: false }, { mayBeEmpty: true }));
  };
  const { busy, run: submit } = useSingleFlight(async () => {
    logEvent({
      component_name: 'Deposit Feedback Submit Clicked',
      event_name: 'Clicked',
      event_properties: amountOf(amount),
    });
    // the message about the last try no longer holds
    hideToast();
    await orTell(() => send(SAVE_TRANSACTION_STARTED, { amount }, { mayBeEmpty: true }), words);
    setStep('SUCCESS');
  });

  const steps = {
    START: (
      // the key gives this step a button of its own: that of the next step can then be pressed at once
      <Step
        key="START"
        title="Have you transferred funds yet?"
        words="Please confirm the initiation of your fund transfer so that we can check accordingly."
      >
        <Button title="Yes, I’ve Transferred" isButtonFluid onClick={() => setStep('INPUT')} />
        <Button title="No, I Haven’t" variant="ghost" isButtonFluid onClick={close} />
      </Step>
    ),
    INPUT: (
      <Step
        words="Enter the amount you have transferred"
        field={
          <TextInput
            title="Amount Transferred"
            prefix="$"
            autoFocus
            isLocalisedInput
            precision={0}
            isDisabled={busy}
            value={typed}
            onChange={type}
          />
        }
      >
        <Button title="Submit" isButtonFluid disabled={amount <= 0} onClick={submit} />
      </Step>
    ),
    SUCCESS: (
      <Step
        title="Thank You!"
        words="Once the transfer has been completed, your funds should reflect in your wallet in 2 to 5 business days."
      >
        <Button title="Close" isButtonFluid onClick={close} />
      </Step>
    ),
  };
  return (
    // a user who leaves the app to look up the amount finds the sheet still open
    <BottomSheet isVisible={isWanted && !isClosed} onClose={close} keepOpenOnAppStateChange>
      {/* the press that ended a step must not hold back the button of the next */}
      <Fragment key={step}>{steps[step]}</Fragment>
    </BottomSheet>
  );
});
