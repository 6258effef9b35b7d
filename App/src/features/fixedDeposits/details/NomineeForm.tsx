import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import { readDate } from '@/core/dates';
import { useUnchanged } from '@/core/react/useUnchanged';
import { Button } from '@/design-system/basics/Button';
import { ChoiceRow } from '@/design-system/fields/ChoiceRow';
import { PillChoice } from '@/design-system/fields/PillChoice';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PickerSheet } from '@/design-system/sheets/PickerSheet';
import { currentOrder } from '@/features/fixedDeposits/booking/order';
import { log } from '@/features/fixedDeposits/log';
import { getAge, isValidPincode, sanitisePincode } from '@/sdui/fields/validators';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { onlyLetters } from './names';
import { type Entry, entryOf, saveNominee } from './nominee';

export interface NomineeFormProps {
  relationshipWithNomineeList: readonly string[];
  nameTitle: string;
  relationTitle: string;
  dobTitle: string;
  addressTitle: string;
  pinCodeTitle: string;
  buttonCTATitle?: string;
}

const ADULT = 18;
/** The earliest date that the user can choose, and the one shown until they do. */
const EARLIEST = '1940-01-01';

/** Asks for the adult who is to inherit a deposit. */
export const NomineeForm = widget<NomineeFormProps>(
  'NomineeDetails',
  { required: ['relationshipWithNomineeList'] },
  ({ relationshipWithNomineeList: relations, ...words }) => {
    const [known] = useState(() => entryOf(currentOrder().nominee_details));
    const [changed, setChanged] = useState<Partial<Entry>>({});
    const [isChoosing, setChoosing] = useState(false);
    const entry = { ...known, ...changed };
    const { name, relation, birth, address, pinCode } = entry;
    const enter = (field: keyof Entry) => (value: string) =>
      setChanged((held) => ({ ...held, [field]: value }));

    const isUnchanged = useUnchanged(entry);
    const save = () => {
      log('Add Nominee Clicked', { page: 'Nominee Screen', category: 'FD' });
      if (getAge(birth) < ADULT) return tellEnd('error', 'Nominee cannot be below 18 years');
      return saveNominee(entry, isUnchanged);
    };
    const isPinWrong =
      changed.pinCode === '' || (changed.pinCode?.length === 6 && !isValidPincode(changed.pinCode));
    const isComplete = relation && birth && name && address && isValidPincode(pinCode);
    return (
      <>
        <FormScreen
          footer={
            <Button
              title={words.buttonCTATitle || 'Save'}
              isButtonFluid
              disabled={!isComplete}
              onClick={save}
            />
          }
        >
          <View style={{ gap: 24, paddingVertical: 8 }}>
            <TextInput
              size="md"
              title={words.nameTitle}
              placeholder="Name"
              value={name}
              errorMessage={changed.name === '' ? 'Name cannot be empty' : ''}
              format={onlyLetters}
              onChange={enter('name')}
            />
            <PillChoice
              label={words.relationTitle}
              options={relations.map((label) => ({ label, value: label }))}
              columns={3}
              value={relation}
              onSelect={enter('relation')}
            />
            <ChoiceRow
              label={words.dobTitle}
              value={birth && readDate(birth).format('DD/MM/YYYY')}
              placeholder="DD/MM/YYYY"
              onClick={() => setChoosing(true)}
            />
            <TextInput
              size="sm"
              title={words.addressTitle}
              placeholder="Enter your House/Flat No & Locality"
              value={address}
              errorMessage={changed.address === '' ? 'Address cannot be empty' : ''}
              format={(typed) => typed.trimStart()}
              onChange={enter('address')}
            />
            <TextInput
              size="sm"
              title={words.pinCodeTitle}
              placeholder="Enter your pin code"
              inputType="digits"
              value={pinCode}
              errorMessage={isPinWrong ? 'Please enter a valid PIN Code' : ''}
              format={sanitisePincode}
              onChange={enter('pinCode')}
            />
          </View>
        </FormScreen>
        <PickerSheet
          isOpen={isChoosing}
          label={words.dobTitle}
          value={birth || EARLIEST}
          minDate={EARLIEST}
          maxDate={dayjs().subtract(ADULT, 'year').toDate()}
          onConfirm={enter('birth')}
          onClose={() => setChoosing(false)}
        />
      </>
    );
  },
);
