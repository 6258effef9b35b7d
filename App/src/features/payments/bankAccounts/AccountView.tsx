import type { ReactNode } from 'react';
import { Button } from '@/design-system/basics/Button';
import { AccountFrame } from './AccountFrame';
import { type AccountRecord, type AccountWords, knownOf } from './account';

interface AccountViewProps {
  account: AccountRecord | undefined;
  words: AccountWords | undefined;
  children?: ReactNode;
  /** Called when the user presses "Edit". Without it there is no such button. */
  onEdit?: () => unknown;
  isFixed?: boolean;
}

const nothing = () => () => {};

/** Shows a bank account with fields that cannot be edited. */
export function AccountView({ account, words, children, onEdit, isFixed }: AccountViewProps) {
  return (
    <AccountFrame
      bank={{ entry: knownOf(account), enter: nothing, flaws: {} }}
      words={words}
      isFixed
      footer={onEdit && <Button title="Edit" isButtonFluid disabled={isFixed} onClick={onEdit} />}
    >
      {children}
    </AccountFrame>
  );
}
