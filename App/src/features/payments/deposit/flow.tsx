import { isAtStart, isUnderWay, leaveFlow, useFlow } from '@/core/navigation/flow';
import { goBack, popStackAndNavigate } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';

const FLOW = 'deposit';

/** Makes the page a part of the deposit flow, which `leaveDeposit` closes as a whole. */
export const useDepositFlow = () => useFlow(FLOW);

/** Whether the user came by the page on which they declare where their money is from. It lies beneath the flow. */
const DECLARED = 'is_pmla_form_open';
/**
 * Whether the declaration belongs to this deposit. While an order is under way it belongs to that order, which still
 * needs it.
 */
const isDeclared = () => entries()[DECLARED] === true && !isUnderWay('trade');

/** Leaves the deposit, back to the page from which the user wanted to add money, such as an order pad or the home. */
export function leaveDeposit() {
  const before = isDeclared() ? 1 : 0;
  if (before) setEntries({ [DECLARED]: false });
  leaveFlow(FLOW, before);
}

const stepBack = () => (isDeclared() && isAtStart(FLOW) ? leaveDeposit() : goBack());
const toIdentity = () => popStackAndNavigate(1, 'KYC_MAIN');

/**
 * Sets the way back on pages with which a deposit can begin: it also closes the declaration that the user came through.
 * After the identity check, it leads back to the page of that check.
 */
export function WayBack({ isAfterCheck }: { isAfterCheck?: boolean }) {
  const isGuarded = useStore((_, entry) => entry(DECLARED) === true) || isAfterCheck;
  return isGuarded && <BackGuard onBackHandler={isAfterCheck ? toIdentity : stepBack} isForPage />;
}
