import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { BankFields } from '@/features/shared/bank/BankFields';
import type { BankForm } from '@/features/shared/bank/useBankEntry';
import { type AccountWords, labelsOf } from './account';

interface AccountFrameProps {
  bank: Pick<BankForm, 'entry' | 'enter' | 'flaws'>;
  words: AccountWords | undefined;
  isFixed?: boolean;
  isBusy?: boolean;
  /** The button below. */
  footer: ReactNode;
  /** Messages about the account, shown above its fields. */
  children?: ReactNode;
}

/** The layout that the form and the view of a bank account share: messages, fields, and a button below. */
export const AccountFrame = ({ bank, words, isFixed, isBusy, footer, children }: AccountFrameProps) => (
  <FormScreen footer={footer} bottomPadding="md">
    <View style={{ paddingTop: 12 }}>
      {children}
      <BankFields bank={bank} {...labelsOf(words)} isFixed={isFixed} isBusy={isBusy} />
    </View>
  </FormScreen>
);
