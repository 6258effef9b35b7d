import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import type { IconName } from '@/design-system/theme/vocabulary';
import { BankCheckSheet } from '@/features/shared/bank/BankCheckSheet';
import { BankFields } from '@/features/shared/bank/BankFields';
import { useBankEntry } from '@/features/shared/bank/useBankEntry';
import { logBank } from './log';
import { type BankCheckWords, useBankCheck } from './useBankCheck';

interface Label {
  title?: string;
  placeholder?: string;
}

export interface BankFormProps extends BankCheckWords {
  account?: Label;
  confirmAccount?: Label;
  ifsc?: Label;
  accountDropdown?: {
    /** The label above the options. */
    inputType?: string;
    options?: readonly { label: string; value: string }[];
    /** The position of the option that is selected at first. */
    selected?: number;
  };
  onlySavingsLabel?: string;
  disclaimer?: { title?: string; icon?: IconName };
  submitButton?: { label?: string };
  /** The account that the backend knows: the user may confirm it or change it. */
  bankDetails?: { bank_account_number?: string; ifsc_code?: string; accountType?: string };
  /** Milliseconds after which the user is told that the bank is slow. */
  waitMessageTime?: number | null;
}

const complaints = {
  accountNumber: 'Please add valid account number',
  confirmAccountNumber: 'Account number does not match',
  ifscCode: 'Please add valid IFSC code',
  accountType: 'Please select valid account type',
};

function knownOf({ bankDetails, accountDropdown }: BankFormProps) {
  const { bank_account_number: accountNumber, ifsc_code: ifscCode, accountType } = bankDetails ?? {};
  if (accountNumber) return { accountNumber, ifscCode, accountType };
  return { accountType: accountDropdown?.options?.[accountDropdown.selected ?? 0]?.value };
}

/** Asks for the bank account to which money from mutual funds goes, and has it checked. */
export const BankForm = widget<BankFormProps>(
  'MFBankDetail',
  {},
  ({ waitMessageTime = 10_000, ...props }) => {
    const { accountDropdown, disclaimer, submitButton } = props;
    const bank = useBankEntry(knownOf(props), complaints);
    const [isFixed, setFixed] = useState(!!props.bankDetails?.bank_account_number);
    const { sheet, check, close } = useBankCheck(props, waitMessageTime ?? 4000);
    const edit = () => setFixed(false);
    const submit = () => {
      logBank('Add Bank Details Proceed Clicked', { type: isFixed ? 'existing' : 'new' });
      Keyboard.dismiss();
      return bank.check() ? check(bank.entry) : edit();
    };
    const act = (action: string) => {
      edit();
      if (action === 'edit') logBank('Re-Enter Bank Details Clicked', { ClickPage: 'BottomSheet' });
      if (action === 'support')
        logBank('Contact Support Clicked', { ClickPage: 'Bank Details BottomSheet}' });
    };
    const labels = {
      accountNumber: { ...props.account },
      confirmAccountNumber: { ...props.confirmAccount },
      ifscCode: { ...props.ifsc },
      accountType: accountDropdown?.inputType ? { title: accountDropdown.inputType } : {},
    };
    const button = (
      <Button
        title={submitButton?.label || 'Submit'}
        isButtonFluid
        disabled={!isFixed && !bank.isComplete}
        onClick={submit}
      />
    );
    return (
      <>
        <FormScreen
          footer={
            <View style={{ gap: 12 }}>
              {!!disclaimer?.title && (
                <IconWithText
                  icon={disclaimer.icon}
                  iconSize="xs"
                  iconPosition="left"
                  text={disclaimer.title}
                  textVariant="label1"
                  textColor="grey01_black04"
                  spacingBetween="xs"
                  justifyContent="center"
                />
              )}
              {isFixed ? (
                <View style={{ flexDirection: 'row', gap: 16 }}>
                  <View style={{ flex: 1 }}>
                    <Button title="Edit" variant="secondary" isButtonFluid onClick={edit} />
                  </View>
                  <View style={{ flex: 1 }}>{button}</View>
                </View>
              ) : (
                button
              )}
            </View>
          }
        >
          <View style={{ paddingVertical: 12 }}>
            <BankFields
              bank={bank}
              labels={labels}
              accountTypes={accountDropdown?.options}
              typeNote={props.onlySavingsLabel}
              isFixed={isFixed}
            />
          </View>
        </FormScreen>
        <BankCheckSheet sheet={sheet} onAction={act} onClose={close} />
      </>
    );
  },
);
