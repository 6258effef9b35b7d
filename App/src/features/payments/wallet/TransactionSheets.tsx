import { useEffect } from 'react';
import { useFocused } from '@/core/react/focus';
import { closeRefund, RefundSheet } from './RefundSheet';
import { closeTransaction, TransactionSheet } from './TransactionSheet';

/** What the cards of a list open. A page has these once, however many lists there are. */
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
