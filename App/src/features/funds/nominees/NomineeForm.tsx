import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { readDate } from '@/core/dates';
import { navigate, replace, rootState } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { ChoiceRow } from '@/design-system/fields/ChoiceRow';
import { PillChoice } from '@/design-system/fields/PillChoice';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PickerSheet } from '@/design-system/sheets/PickerSheet';
import { nameAfterTyping } from '@/features/funds/account/details';
import { log } from '@/features/funds/account/log';
import {
  type Entry,
  flawsOf,
  type Investor,
  isEntryComplete,
  isMinor,
  nomineeFrom,
  nothing,
} from './addition';
import { MOST, nominees, useNominees, withEqualShares } from './nominees';

export interface NomineeFormProps {
  /** The relations to choose from: of a nominee to the user, and of a guardian to the nominee. */
  relation: readonly { label: string; value: string }[];
  /** Parameters that are passed on to the list of nominees. */
  nomineeParams?: AnyRecord;
  nomineeLabel?: string;
  nomineePlaceholder?: string;
  relationshipTitle?: string;
  birthTitle?: string;
  /** Why a nominee under 18 needs a guardian. */
  minorMessage?: string;
  nomineeGuardianTitle?: string;
  nomineeGuardianPlaceholder?: string;
  guardianTitle?: string;
  addButtonLabel?: string;
}

const LIST = 'MF_NOMINEE_SCREEN';

/** Opens the list of nominees, or goes back to it if it lies beneath this page. */
function openList(params: AnyRecord) {
  const isBeneath = rootState()?.routes.some(({ name }) => name === LIST);
  if (isBeneath) navigate(LIST, params);
  else replace(LIST, params);
}

function add(entry: Entry) {
  const known = nominees();
  if (known.length >= MOST) return;
  const list = [...known, { ...nomineeFrom(entry), id: '', percentage: 0 }];
  setEntries({ nomineeList: withEqualShares(list).map((nominee, i) => ({ ...nominee, id: String(i) })) });
}

/** Asks for somebody who is to inherit the user's funds. */
export const NomineeForm = widget<NomineeFormProps>(
  'AddNomineeForm',
  { required: ['relation'] },
  ({ relation: relations, nomineeParams = {}, ...words }) => {
    useEffect(() => log('Nominee Addition Page Opened'), []);
    const [entry, setEntry] = useState(nothing);
    const [isChoosing, setChoosing] = useState(false);
    const known = useNominees();
    const investor = useStore((_, entry) => entry('lmUserInfo.userDetails')) as Investor | undefined;
    const flaws = flawsOf(entry, investor ?? {}, known);

    const enter = (field: keyof Entry) => (value: string) =>
      setEntry((held) => ({ ...held, [field]: value }));
    const submit = () => {
      log('Nominee Addition Add Clicked');
      add(entry);
      openList({ ...nomineeParams, nomineeList: nominees() });
    };
    const person = (field: 'name' | 'guardian', title?: string, placeholder?: string) => (
      <TextInput
        size="md"
        title={title}
        placeholder={placeholder}
        value={entry[field]}
        errorMessage={flaws[field]}
        format={nameAfterTyping}
        onChange={enter(field)}
      />
    );
    const relation = (field: 'relation' | 'guardianRelation', label = 'Relation') => (
      <PillChoice
        label={label}
        options={relations}
        columns={3}
        value={entry[field]}
        onSelect={enter(field)}
      />
    );
    return (
      <>
        <FormScreen
          footer={
            <Button
              title={words.addButtonLabel || 'Add'}
              isButtonFluid
              disabled={!isEntryComplete(entry, flaws)}
              onClick={submit}
            />
          }
        >
          <View style={{ gap: 24, paddingVertical: 8 }}>
            {person('name', words.nomineeLabel, words.nomineePlaceholder)}
            {relation('relation', words.relationshipTitle)}
            <ChoiceRow
              label={words.birthTitle || 'Date of birth'}
              error={flaws.birth}
              value={entry.birth && readDate(entry.birth).format('DD/MM/YYYY')}
              onClick={() => setChoosing(true)}
            />
            {isMinor(entry) && (
              <>
                <Text variant="body" color="grey01_black04">
                  {words.minorMessage}
                </Text>
                {person('guardian', words.nomineeGuardianTitle, words.nomineeGuardianPlaceholder)}
                {relation('guardianRelation', words.guardianTitle)}
              </>
            )}
          </View>
        </FormScreen>
        <PickerSheet
          isOpen={isChoosing}
          label={words.birthTitle || 'Date of birth'}
          value={entry.birth}
          minDate="1920-01-01"
          maxDate={new Date()}
          onConfirm={enter('birth')}
          onClose={() => setChoosing(false)}
        />
      </>
    );
  },
);
