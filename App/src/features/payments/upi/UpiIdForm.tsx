import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import type { AnyRecord } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { VERIFY_UPI_ID } from '@/data/catalogue/payments';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { put } from '@/data/store/put';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { tellFailure } from '@/sdui/kit/tellFailure';
import { closeUpiSheet } from './upiIds';

export interface UpiIdFormProps {
  /** Logged when the user presses "Verify". */
  logServiceEvent?: AnyRecord;
}

const words = {
  refused: 'This UPI ID cannot be used',
  unconfirmed: 'We could not verify your UPI ID. Please try again',
  done: 'Your UPI ID is verified',
};

/** The form for a new UPI ID. Once it is verified, it appears in the list. */
export const UpiIdForm = widget<UpiIdFormProps>('UpiIdVerificationForm', {}, ({ logServiceEvent }) => {
  const [typed, setTyped] = useState('');
  const [complaint, setComplaint] = useState('');
  const [isKept, setKept] = useState(true);
  const upiId = typed.trim();
  const isReady = !!upiId && isKept;
  const { busy, run: verify } = useSingleFlight(async () => {
    logRecord(logServiceEvent);
    Keyboard.dismiss();
    try {
      await send(VERIFY_UPI_ID, { upiId }, { tellsSuccess: true });
    } catch (error) {
      if (error instanceof Refused) setComplaint(error.message || words.refused);
      else tellFailure(error, words);
      return;
    }
    put('upi', { hasVerifiedUpiId: true });
    closeUpiSheet();
  });
  return (
    <View style={{ gap: 24 }}>
      <TextInput
        title="Enter UPI ID"
        placeholder="Enter UPI ID"
        size="xs"
        inputType="email"
        autoFocus
        isDisabled={busy}
        value={typed}
        errorMessage={complaint}
        onChange={(text) => {
          setTyped(text);
          setComplaint('');
        }}
        onSubmit={() => isReady && verify()}
      />
      <View style={{ gap: 8 }}>
        <CheckBox label="Save for later" isSelected={isKept} onClick={setKept} />
        {!isKept && (
          <Text variant="label1" color="grey01_black04">
            You can pay only from a UPI ID that is saved.
          </Text>
        )}
      </View>
      <Button
        title="Verify"
        isButtonFluid
        disabled={!isReady}
        isHaveProgressBar
        progressBarPercentage={busy ? 95 : 0}
        progressDuration={3000}
        onClick={verify}
      />
    </View>
  );
});
