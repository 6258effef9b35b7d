import { useEffect } from 'react';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { goBack } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { thisScreen } from '@/sdui/kit/thisScreen';

const FLOW = 'trade';

/** Whether the user came by the page on which they declare where their money is from. It lies beneath the order pad. */
const DECLARED = 'is_pmla_form_open';

/** Leads back from any page of an order to where the user began to trade. */
export function leaveTrade() {
  const isDeclared = entries()[DECLARED] === true;
  if (isDeclared) setEntries({ [DECLARED]: false });
  leaveFlow(FLOW, isDeclared ? 1 : 0);
}

/** Goes back one page. From the page for the amount, this also leaves the declaration below it. */
export const stepBack = () => (entries()[DECLARED] === true ? leaveTrade() : goBack());

/** Makes a page part of the trade flow. The flow may also begin there. */
export const useTradeFlow = () => useFlow(FLOW);

/** For every page on which an amount is entered: going back from there also leaves the declaration. */
export function TradeStart() {
  useTradeFlow();
  useEffect(() => {
    const screen = thisScreen();
    return () => {
      // a button on a later page has closed the whole order, with the declaration
      if (!screen.isOpen()) setEntries({ [DECLARED]: false });
    };
  }, []);
  const isDeclared = useStore((_, entry) => entry(DECLARED) === true);
  return isDeclared && <BackGuard onBackHandler={leaveTrade} />;
}
