import { useEffect } from 'react';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { goBack } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { thisScreen } from '@/sdui/kit/thisScreen';

const FLOW = 'trade';

/** Whether the user came by the page on which he declares where his money is from. It lies beneath the order pad. */
const DECLARED = 'is_pmla_form_open';

/** Back to where the user began to trade, from whichever page of the way. */
export function leaveTrade() {
  const isDeclared = entries()[DECLARED] === true;
  if (isDeclared) setEntries({ [DECLARED]: false });
  leaveFlow(FLOW, isDeclared ? 1 : 0);
}

/** One page back; from where an amount is entered, that also leaves the declaration. */
export const stepBack = () => (entries()[DECLARED] === true ? leaveTrade() : goBack());

/** A page on the way of an order, which may begin with it. */
export const useTradeFlow = () => useFlow(FLOW);

/** Belongs into every page on which an amount is entered. From there, back also leaves the declaration. */
export function TradeStart() {
  useTradeFlow();
  useEffect(() => {
    const screen = thisScreen();
    return () => {
      // a button of a later page has led away from all of them
      if (!screen.isOpen()) setEntries({ [DECLARED]: false });
    };
  }, []);
  const isDeclared = useStore((_, entry) => entry(DECLARED) === true);
  return isDeclared && <BackGuard onBackHandler={leaveTrade} />;
}
