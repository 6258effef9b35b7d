import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { TextInput } from '@/design-system/fields/TextInput';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

interface PurposeSheetProps {
  purpose: string;
  isVisible: boolean;
  onChange: (purpose: string) => void;
  onClose: () => void;
  onContinue: () => void;
}

/** Asks what the coins are for. */
export const PurposeSheet = ({ purpose, onChange, onContinue, ...sheet }: PurposeSheetProps) => (
  <BottomSheet {...sheet}>
    <View style={{ gap: 16 }}>
      <TextInput
        title="Purpose of Withdrawal"
        placeholder="Purpose of withdrawl"
        size="sm"
        multiline
        numberOfLines={2}
        value={purpose}
        onChange={onChange}
      />
      <Button title="Continue" isButtonFluid disabled={!purpose} onClick={onContinue} />
    </View>
  </BottomSheet>
);
