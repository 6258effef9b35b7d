import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useAnswer } from '@/core/react/useAnswer';
import { useDebounce } from '@/core/react/useDebounce';
import { put } from '@/data/store/put';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { FieldError } from '@/design-system/fields/FieldError';
import { TextInput } from '@/design-system/fields/TextInput';
import { isValidPincode, sanitisePincode } from '@/sdui/fields/validators';
import { log } from './log';
import { findPlace } from './place';

interface PlaceFormProps {
  /** What the broker still has to learn: "address" or "pincode". */
  missing: readonly string[];
  address: string;
  pin: string;
}

const INVALID = 'Please enter a valid PIN Code';
const LONGEST = 100;

/** Asks for what the broker lacks of the user's address. The district and the state follow from the PIN code. */
export function PlaceForm({ missing, ...known }: PlaceFormProps) {
  const isAddressMissing = missing.includes('address');
  const [address, setAddress] = useState(known.address);
  const [pin, setPin] = useState(known.pin);
  const lookup = useAnswer(isValidPincode(pin) ? pin : '', () => findPlace(pin), { repeats: true });
  const place = lookup.isCurrent ? lookup.value : undefined;
  const isLooking = isValidPincode(pin) && !lookup.isCurrent && !lookup.hasFailed;
  const isSlow = useDebounce(isLooking, 300) && isLooking;
  const isInvalid = pin.length === 6 && (!isValidPincode(pin) || (lookup.isCurrent && !place));
  const flaw = isInvalid ? INVALID : lookup.hasFailed ? 'We could not look up this PIN code' : '';

  const shown = useEffectEvent(() =>
    log('PIN code, Address bottom sheet shown', {
      addressFieldShown: String(isAddressMissing),
      pinFieldShown: String(missing.includes('pincode')),
    }),
  );
  useEffect(() => shown(), []);

  function goOn() {
    Keyboard.dismiss();
    log('PIN code and address bottom sheet continue clicked', {
      addressFieldShown: isAddressMissing,
      pinFieldShown: missing.includes('pincode'),
    });
    put('kyc', { oneClickKycDetails: { Address: address.trim(), Pincode: pin, payload: place } });
  }
  return (
    <View style={{ gap: 24 }}>
      <Text variant="header3" weight={700}>
        {isAddressMissing ? 'Details Required' : 'Pin Code Required'}
      </Text>
      {isAddressMissing && (
        <TextInput
          title="Address"
          placeholder="Enter your House/Flat No & Locality"
          size="sm"
          value={address}
          maxLength={LONGEST}
          onChange={(text) => {
            setAddress(text);
            log('KYC address focus clicked');
          }}
        />
      )}
      <View>
        <TextInput
          title="PIN Code"
          placeholder="Enter your pin code"
          size="sm"
          inputType="digits"
          value={pin}
          format={sanitisePincode}
          isInvalid={flaw !== ''}
          topRightPillTitle={lookup.hasFailed ? 'Try again' : undefined}
          topRightPillOnClick={lookup.retry}
          subTextLeftLabel={
            place
              ? [place.District, place.State].filter(Boolean).join(', ')
              : isSlow
                ? 'Looking up your PIN code'
                : undefined
          }
          onChange={(text) => {
            setPin(text);
            log('PIN Code focus clicked', { value: text });
          }}
        />
        {!!flaw && <FieldError>{flaw}</FieldError>}
      </View>
      <Button
        title="Continue"
        isButtonFluid
        disabled={!place?.Pincode || (isAddressMissing && !address.trim())}
        onClick={goOn}
      />
    </View>
  );
}
