import { useEffect } from 'react';
import { useFocused } from '@/core/react/focus';
import { closeRefund, RefundSheet } from './RefundSheet';
import { closeTransaction, TransactionSheet } from './TransactionSheet';

/** The sheets that the cards in lists of transactions open. A page needs them only once, however many lists it has. */
export function TransactionSheets({ onHelp }: { onHelp: (label: string) => void }) {
  const isFocused = useFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever comes or goes finds them closed
  useEffect(() => {
    closeTransaction();
    closeRefund();
  }, [isFocused]);
  return (
    <>
      <TransactionSheet onHelp={onHelp} />
      <RefundSheet />
    </>
  );
}
