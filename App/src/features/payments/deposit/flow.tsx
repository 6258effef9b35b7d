import { isAtStart, isUnderWay, leaveFlow, useFlow } from '@/core/navigation/flow';
import { goBack, popStackAndNavigate } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';

const FLOW = 'deposit';

/** A page on the way of money into the wallet, which may begin with it. */
export const useDepositFlow = () => useFlow(FLOW);

/** Whether the user came by the page on which they declare where their money is from. It lies beneath the flow. */
const DECLARED = 'is_pmla_form_open';
/** That page may also have led to an order, from which the user has come here for the money: the order needs it. */
const isDeclared = () => entries()[DECLARED] === true && !isUnderWay('trade');

/** Back to where the user wanted to add money: to an order pad, as well as to the home. */
export function leaveDeposit() {
  const before = isDeclared() ? 1 : 0;
  if (before) setEntries({ [DECLARED]: false });
  leaveFlow(FLOW, before);
}

const stepBack = () => (isDeclared() && isAtStart(FLOW) ? leaveDeposit() : goBack());
const toIdentity = () => popStackAndNavigate(1, 'KYC_MAIN');

/** Belongs into the pages with which a deposit can begin. From there, back also leaves what led to it. */
export function WayBack({ isAfterCheck }: { isAfterCheck?: boolean }) {
  const isGuarded = useStore((_, entry) => entry(DECLARED) === true) || isAfterCheck;
  return isGuarded && <BackGuard onBackHandler={isAfterCheck ? toIdentity : stepBack} isForPage />;
}
