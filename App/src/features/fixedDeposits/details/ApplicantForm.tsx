import { useState } from 'react';
import { View } from 'react-native';
import { useUnchanged } from '@/core/react/useUnchanged';
import { isSame } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { ListChoice } from '@/design-system/fields/ListChoice';
import { PillChoice } from '@/design-system/fields/PillChoice';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { log, logConsent } from '@/features/fixedDeposits/log';
import { onlyLetters, splitName } from './names';
import { submitApplicant } from './submitApplicant';

type Options = readonly { label: string; value: string }[];

export interface ApplicantFormProps {
  title1?: string;
  title2?: string;
  occupationTitle: string;
  occupationOptions: Options;
  genderTitle: string;
  genderOptions: Options;
  maritalStatusTitle: string;
  maritalStatusOptions: Options;
  incomeTitle: string;
  incomeOptions?: Options;
  selectRelationTitle: string;
  relationOptions: Options;
  checkboxDescription?: string;
  buttonCTATitle?: string;
  /** Whether the identity check and the bank account come next, and not the preview of the order. */
  isKycFlow?: boolean;
  /** The user's earlier answers. */
  data?: Partial<Record<Field | 'applicant_relationship_f_name' | 'applicant_relationship_l_name', string>>;
}

/** The fields of the form, by the issuer's names. */
type Field =
  'occupation_employee_type' | 'gender' | 'marital_status' | 'annual_income' | 'applicant_relationship';

/** The analytics event for a change of each answer, and the property that holds the answer. */
const events: Readonly<Record<Field, readonly [event: string, property: string]>> = {
  occupation_employee_type: ['Occupation Changed', 'occupation'],
  gender: ['Gender Changed', 'gender'],
  marital_status: ['Marital Status Changed', 'status'],
  annual_income: ['Income Changed', 'income'],
  applicant_relationship: ['Relative Clicked', 'relative'],
};

const knownOf = ({
  data = {},
  ...form
}: ApplicantFormProps): Readonly<Record<Field | 'relative', string>> => {
  const known = (field: Field, options: Options = [], otherwise = options[0]?.value) =>
    // the backend may write one value as a number and as a text
    String(data[field] || otherwise || '');
  const { applicant_relationship_f_name: first, applicant_relationship_l_name: last = '' } = data;
  return {
    occupation_employee_type: known('occupation_employee_type', form.occupationOptions),
    gender: known('gender', form.genderOptions),
    marital_status: known('marital_status', form.maritalStatusOptions),
    annual_income: known('annual_income', form.incomeOptions),
    applicant_relationship: known('applicant_relationship', form.relationOptions, ''),
    relative: first ? onlyLetters(`${first} ${last}`) : '',
  };
};

/** Asks for what the issuer of a deposit has to know about the depositor. */
export const ApplicantForm = widget<ApplicantFormProps>(
  'FDAdditionalDetails',
  { required: ['occupationOptions', 'genderOptions', 'maritalStatusOptions', 'relationOptions'] },
  (form) => {
    const [told, setTold] = useState(() => knownOf(form));
    const [hasAgreed, setAgreed] = useState(true);
    const enter = (field: keyof typeof told) => (value: string) =>
      setTold((held) => ({ ...held, [field]: value }));
    const question = (field: Field, label: string, options: Options) => ({
      label,
      // an option without a value stands for no answer yet, and cannot be chosen
      options: options.filter(({ value }) => value !== ''),
      value: told[field],
      onSelect: (value: string) => {
        const [event, property] = events[field];
        enter(field)(value);
        log(`Additional Details ${event}`, { category: 'FD', [property]: value });
      },
    });
    const isUnchanged = useUnchanged(told, hasAgreed);
    const submit = () => {
      log('Additional Details Confirm Clicked', { buttonText: form.buttonCTATitle, category: 'FD' });
      const { relative, ...answers } = told;
      const [first, last] = splitName(relative);
      return submitApplicant(
        {
          ...answers,
          applicant_relationship_f_name: first,
          applicant_relationship_l_name: last,
          consent: hasAgreed,
        },
        form.isKycFlow === true,
        isUnchanged,
      );
    };
    const { applicant_relationship: relation } = told;
    // not every issuer asks for the income
    const { incomeOptions = [] } = form;
    const { annual_income, ...others } = told;
    const answers = Object.values(incomeOptions.length ? told : others);
    const relative = form.relationOptions.find(({ value }) => isSame(value, relation))?.label ?? relation;
    return (
      <FormScreen
        footer={
          <Button
            title={form.buttonCTATitle || 'Continue'}
            isButtonFluid
            disabled={!hasAgreed || answers.some((answer) => !answer.trim())}
            onClick={submit}
          />
        }
      >
        <View style={{ gap: 24, paddingVertical: 8 }}>
          <View style={{ gap: 4 }}>
            <Text variant="title1" weight={800}>
              {form.title1}
            </Text>
            <Text variant="title3" color="grey01_black04">
              {form.title2}
            </Text>
          </View>
          <ListChoice
            {...question('occupation_employee_type', form.occupationTitle, form.occupationOptions)}
          />
          <ListChoice {...question('gender', form.genderTitle, form.genderOptions)} />
          <ListChoice {...question('marital_status', form.maritalStatusTitle, form.maritalStatusOptions)} />
          {incomeOptions.length > 0 && (
            <PillChoice {...question('annual_income', form.incomeTitle, incomeOptions)} columns={2} />
          )}
          <PillChoice
            {...question('applicant_relationship', form.selectRelationTitle, form.relationOptions)}
            columns={3}
          />
          {!!relation && (
            <TextInput
              size="md"
              title={`${relative}'s Name`}
              placeholder="First and last name"
              value={told.relative}
              format={onlyLetters}
              onChange={enter('relative')}
            />
          )}
          <CheckBox
            label={form.checkboxDescription}
            labelVariant="body"
            isSelected={hasAgreed}
            onClick={(isSelected) => {
              setAgreed(isSelected);
              logConsent('Additional Details Declaration Clicked', isSelected);
            }}
          />
        </View>
      </FormScreen>
    );
  },
);
