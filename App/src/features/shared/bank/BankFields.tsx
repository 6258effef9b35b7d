import { View } from 'react-native';
import { isSameWord } from '@/core/records';
import { Text } from '@/design-system/basics/Text';
import { FieldAlert } from '@/design-system/fields/FieldAlert';
import { RadioInput } from '@/design-system/fields/RadioInput';
import { TextInput } from '@/design-system/fields/TextInput';
import type { BankForm, BankPart } from './useBankEntry';

interface Label {
  title?: string;
  placeholder?: string;
}

interface BankFieldsProps {
  /** The result of `useBankEntry`. */
  bank: Pick<BankForm, 'entry' | 'enter' | 'flaws'>;
  /** Titles and placeholders that replace the usual ones. */
  labels?: Readonly<Partial<Record<BankPart, Label>>>;
  accountTypes?: readonly { label: string; value: string }[];
  /** A text beside the account types. */
  typeNote?: string;
  /** The fields cannot be edited, and there is no second field to confirm the number. */
  isFixed?: boolean;
  /** The account is being sent, so its fields cannot be edited for the moment. */
  isBusy?: boolean;
}

const usual: Readonly<Record<BankPart, Label>> = {
  accountNumber: { title: 'Account Number', placeholder: 'Account No.' },
  confirmAccountNumber: { title: 'Confirm Account Number', placeholder: 'Confirm Account No.' },
  ifscCode: { title: 'IFSC Code', placeholder: 'IFSC Code' },
  accountType: { title: 'Select Account Type' },
};
const usualTypes = [
  { label: 'Savings', value: 'SAVINGS' },
  { label: 'Current', value: 'CURRENT' },
];

/** The fields for the number, the IFSC code and the type of a bank account. */
export function BankFields({ bank, labels = {}, accountTypes, ...props }: BankFieldsProps) {
  const { entry, enter, flaws } = bank;
  const labelOf = (part: BankPart) => ({ ...usual[part], ...labels[part] });
  const field = (part: BankPart) => (
    <TextInput
      {...labelOf(part)}
      value={entry[part]}
      isOwned
      errorMessage={flaws[part] ?? ''}
      inputType={part === 'ifscCode' ? 'text' : 'digits'}
      autoCapitalize="characters"
      isDisabled={props.isFixed || props.isBusy}
      onChange={enter(part)}
    />
  );
  const typeFlaw = flaws.accountType;
  return (
    <View style={{ gap: 24 }}>
      {field('accountNumber')}
      {!props.isFixed && field('confirmAccountNumber')}
      {field('ifscCode')}
      <View style={{ gap: 8 }}>
        <FieldAlert error={typeFlaw}>
          <Text variant="label1" weight={700} color={typeFlaw ? 'error' : 'grey01_black04'}>
            {typeFlaw ?? labelOf('accountType').title}
          </Text>
        </FieldAlert>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 8 }}>
          {(accountTypes ?? usualTypes)
            .filter(({ value }) => value)
            .map(({ label, value }) => (
              <RadioInput
                key={value}
                label={label}
                isSelected={isSameWord(value, entry.accountType)}
                isDisabled={props.isFixed || props.isBusy}
                onClick={() => enter('accountType')(value)}
              />
            ))}
          {!!props.typeNote && (
            <Text variant="label1" weight={800} color="grey01_black04">
              {props.typeNote}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}
