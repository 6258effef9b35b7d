import { useState } from 'react';
import { View } from 'react-native';
import { setEntries } from '@/data/store/entries';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { FieldError } from '@/design-system/fields/FieldError';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { flawOf, nominees, type ShareWords, useNominees } from './nominees';

export interface ShareFormProps {
  title?: string;
  /** The title of each field, without its number. */
  inputTitle?: string;
  errorMessage?: ShareWords;
}

const readShare = (typed: string) => typed.replace(/\D/g, '').slice(0, 3);

/** Lets the user share out their funds among the nominees. */
export const ShareForm = widget<ShareFormProps>(
  'NomineePercentageForm',
  {},
  ({ title, inputTitle = 'Nominee', errorMessage }) => {
    const held = useNominees().map(({ percentage }) => String(percentage ?? ''));
    const [typed, setTyped] = useState<readonly string[]>();
    const [isSubmitted, setSubmitted] = useState(false);
    const shares = typed ?? held;
    const numbers = shares.map(Number);
    // a field may be empty while the user types
    const flaw = flawOf(isSubmitted ? numbers : numbers.filter(Boolean), errorMessage);
    const error = typed && flaw;

    const enter = (place: number) => (share: string) => {
      setTyped(shares.map((other, i) => (i === place ? share : other)));
      setSubmitted(false);
    };
    const submit = () => {
      setTyped(shares);
      setSubmitted(true);
      if (flawOf(numbers, errorMessage) !== undefined) return;
      setEntries({
        nomineeList: nominees().map((nominee, i) => ({ ...nominee, percentage: numbers[i] })),
        nomineePercentageBottomSheet: false,
      });
    };
    return (
      <View style={{ gap: 16 }}>
        <Text variant="header3" weight={700}>
          {title}
        </Text>
        {shares.map((share, i) => (
          <TextInput
            // biome-ignore lint/suspicious/noArrayIndexKey: a field belongs to a place in the list
            key={i}
            size="md"
            title={`${inputTitle} ${i + 1}`}
            inputType="digits"
            value={share}
            isInvalid={!!error}
            format={readShare}
            onChange={enter(i)}
          />
        ))}
        <View style={{ minHeight: 30 }}>
          <FieldError>{error}</FieldError>
        </View>
        <Button title="Continue" isButtonFluid disabled={!!error} onClick={submit} />
      </View>
    );
  },
);
