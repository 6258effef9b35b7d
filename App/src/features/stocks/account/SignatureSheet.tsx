import { useState } from 'react';
import { View } from 'react-native';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { attempt } from '@/core/telemetry/attempt';
import { Button } from '@/design-system/basics/Button';
import { Mascot } from '@/design-system/basics/Mascot';
import { Message } from '@/design-system/basics/Message';
import { TextInput } from '@/design-system/fields/TextInput';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { askBroker, loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { isValidName } from '@/sdui/fields/validators';
import { tellFailure } from '@/sdui/kit/tellFailure';

interface SignatureSheetProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Takes the user's full name as a signature, and submits all answers. */
export function SignatureSheet({ isOpen, onClose }: SignatureSheetProps) {
  const [name, setName] = useState('');
  const [isSigned, setSigned] = useState(false);
  const { busy, run } = useSingleFlight(sign);
  async function sign() {
    try {
      await askBroker('POST', 'submit_for_kyc_processing', { detailIdentifier: 'personal', signedBy: name });
    } catch (error) {
      // if only the answer was lost, the account can no longer be edited: then the answers have arrived
      const known = await attempt(loadUsStockAccount);
      if (known?.isEditable !== false) {
        tellFailure(error);
        throw error;
      }
    }
    setSigned(true);
    // the store has to learn that the answers can no longer be changed
    await attempt(loadUsStockAccount);
  }
  return (
    <BottomSheet isVisible={isOpen} onClose={onClose} accessibilityLabel="Sign">
      {isSigned ? (
        <Message
          picture={<Mascot color="green" expression="smile" width={200} alt="Success Mascot" />}
          title="US Stocks KYC completed!"
          words="Subject to successful KYC verification, you can start trading in US stocks."
        >
          <Button title="CLOSE" isButtonFluid onClick={onClose} />
        </Message>
      ) : (
        <View style={{ gap: 24 }}>
          <TextInput
            title="Signature"
            placeholder="Full Name"
            subTextLeftLabel="Enter your Full Name as per your ID Proof"
            size="sm"
            value={name}
            autoCapitalize="words"
            isDisabled={busy}
            onChange={setName}
          />
          <Button title="SUBMIT" isButtonFluid disabled={!isValidName(name)} onClick={run} />
        </View>
      )}
    </BottomSheet>
  );
}
