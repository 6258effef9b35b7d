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
  /** The button below. */
  footer: ReactNode;
  /** What there is to say about the account. */
  children?: ReactNode;
}

/** One bank account, below the tabs or the header of its page. */
export const AccountFrame = ({ bank, words, isFixed, footer, children }: AccountFrameProps) => (
  <FormScreen footer={footer} bottomPadding="md">
    <View style={{ paddingTop: 12 }}>
      {children}
      <BankFields bank={bank} {...labelsOf(words)} isFixed={isFixed} />
    </View>
  </FormScreen>
);
