import { View } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { RadioInput } from '@/design-system/fields/RadioInput';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { isPending, type WalletAddress } from './addresses';

interface AddressSheetProps {
  currency: string;
  addresses: readonly WalletAddress[];
  chosen: WalletAddress;
  isVisible: boolean;
  onClose: () => void;
  onChoose: (address: WalletAddress) => void;
}

/** Lets the user choose the address for the coins. */
export function AddressSheet({ currency, addresses, chosen, onChoose, ...sheet }: AddressSheetProps) {
  const coin = currency.toUpperCase();
  return (
    <BottomSheet {...sheet}>
      <View style={{ gap: 16 }}>
        <Text variant="header3" weight={800}>
          {`Select ${coin} Address`}
        </Text>
        <View role="radiogroup" style={{ gap: 8 }}>
          {addresses.map((address) => (
            <RadioInput
              key={address.crypto_withdraw_address_uuid}
              label={isPending(address) ? `${address.user_label} (not active yet)` : address.user_label}
              isSelected={address === chosen}
              isDisabled={isPending(address)}
              onClick={() => onChoose(address)}
            />
          ))}
        </View>
        <Button
          title={`Add New ${coin} Address`}
          isButtonFluid
          onClick={() => navigate('ADD_WALLET_ADDRESS', { currency })}
        />
      </View>
    </BottomSheet>
  );
}
