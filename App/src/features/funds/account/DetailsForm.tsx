import { useState } from 'react';
import { View } from 'react-native';
import { useUnchanged } from '@/core/react/useUnchanged';
import { entries, mergeEntry, removeEntries } from '@/data/store/entries';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { ListChoice } from '@/design-system/fields/ListChoice';
import { PillChoice } from '@/design-system/fields/PillChoice';
import { TextInput, type TextInputProps } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { isValidPincode, sanitisePincode } from '@/sdui/fields/validators';
import { orTell } from '@/sdui/kit/tellFailure';
import { AccountNomineeSheet, type NomineeWords } from './AccountNomineeSheet';
import { type Details, hasAllDetails, nameAfterTyping, readDetails, writeDetails } from './details';
import { log } from './log';
import { sendDetails } from './sendDetails';

interface Choice {
  label: string;
  options: readonly { label: string; value: string }[];
}
interface Entry {
  label?: string;
  placeholder?: string;
}

export interface DetailsFormProps {
  greeting?: { title?: string; subTitle?: string };
  /** Whether no registration agency knows the user yet: the form then asks for more. */
  isNewUserForm?: boolean;
  /** The details that the backend knows already, by field. */
  formDefaultState?: unknown;
  maritalStatus: Choice;
  mothersName?: Entry;
  OccupationInput: Choice;
  sourceWealth: Choice;
  income: Choice;
  gender?: Choice;
  fathersName?: Entry;
  pinCode?: Entry;
  locationTextInput?: Entry;
  agreement?: { label?: string };
  submitButton?: { label?: string };
  nomineeBottomSheet?: NomineeWords;
  /** Whether the details were sent before, so that only the question about a nominee is left. */
  showNomineeBottomSheet?: boolean;
}

/** What the fields are called if the layout does not tell. */
const captions = {
  fathersName: 'Father’s name',
  locationTextInput: 'City',
  mothersName: 'Mother’s name',
  pinCode: 'PIN code',
};

/** The entry that keeps unsent answers, for a user who takes a step back and returns. */
const UNSENT = 'fundAccountDetails';

const words = {
  refused: 'Something went wrong. Please try again',
  unconfirmed: 'We could not confirm your details. Please send them again',
  done: 'Your details are saved',
};

/** Asks an investor for the personal details that the law requires, and then whether they want to name a nominee. */
export const DetailsForm = widget<DetailsFormProps>(
  'AdditionalFormComponent',
  { required: ['maritalStatus', 'OccupationInput', 'sourceWealth', 'income'] },
  ({ isNewUserForm: isNew = false, showNomineeBottomSheet: isToldAlready = false, ...props }) => {
    const [details, setDetails] = useState<Details>(() => ({
      ...readDetails(props.formDefaultState),
      ...readDetails(entries()[UNSENT]),
    }));
    const [hasAgreed, setAgreed] = useState(true);
    const [wrongPin, setWrongPin] = useState<string>();
    const [isAsking, setAsking] = useState(isToldAlready);
    const { greeting } = props;

    const enter = (field: keyof Details) => (value: string) => {
      setDetails((held) => ({ ...held, [field]: value }));
      mergeEntry(UNSENT, { [field]: value });
    };
    const isUnchanged = useUnchanged(details);
    const submit = async () => {
      log('Additional Details Confirm Clicked');
      if (isNew && !isValidPincode(details.pinCode)) return setWrongPin(details.pinCode);
      await orTell(() => sendDetails('additional_data', writeDetails(details, isNew)), words);
      // what the user has changed meanwhile was not sent yet
      if (!isUnchanged()) return undefined;
      removeEntries([UNSENT]);
      log('Add Nominee BottomSheet Shown');
      return setAsking(true);
    };

    const pills = (field: keyof Details, choice: Choice | undefined, columns: number) =>
      choice && <PillChoice {...choice} columns={columns} value={details[field]} onSelect={enter(field)} />;
    const entry = (field: keyof typeof captions, look: TextInputProps = {}) => (
      <TextInput
        size="md"
        title={props[field]?.label || captions[field]}
        placeholder={props[field]?.placeholder}
        value={details[field] ?? ''}
        onChange={enter(field)}
        {...look}
      />
    );
    const list = (field: keyof Details, choice: Choice) => (
      <ListChoice {...choice} value={details[field]} onSelect={enter(field)} />
    );
    const isPinWrong = wrongPin !== undefined && wrongPin === details.pinCode;
    return (
      <>
        <FormScreen
          footer={
            <Button
              title={props.submitButton?.label || 'Confirm'}
              isButtonFluid
              disabled={!hasAllDetails(details, isNew) || isPinWrong || !hasAgreed}
              onClick={submit}
            />
          }
        >
          <View style={{ gap: 24, paddingVertical: 8 }}>
            {greeting && (
              <View style={{ gap: 4 }}>
                <Text variant="title1" weight={800}>
                  {greeting.title}
                </Text>
                <Text variant="title3" color="grey01_black04">
                  {greeting.subTitle}
                </Text>
              </View>
            )}
            {isNew && pills('gender', props.gender, 3)}
            {pills('maritalStatus', props.maritalStatus, 3)}
            {isNew && entry('fathersName', { format: nameAfterTyping })}
            {entry('mothersName', { format: nameAfterTyping })}
            {isNew &&
              entry('pinCode', {
                inputType: 'digits',
                format: sanitisePincode,
                errorMessage: isPinWrong ? 'Please enter valid Pincode' : '',
              })}
            {isNew && entry('locationTextInput')}
            {list('OccupationInput', props.OccupationInput)}
            {list('sourceWealth', props.sourceWealth)}
            {pills('income', props.income, 2)}
            <CheckBox
              label={props.agreement?.label}
              labelVariant="body"
              isSelected={hasAgreed}
              onClick={(isSelected) => {
                log('Additional Details Agree Clicked');
                setAgreed(isSelected);
              }}
            />
          </View>
        </FormScreen>
        <AccountNomineeSheet
          isOpen={isAsking}
          words={props.nomineeBottomSheet}
          isNew={isNew}
          leaves={isToldAlready}
          onClose={() => setAsking(false)}
        />
      </>
    );
  },
);
