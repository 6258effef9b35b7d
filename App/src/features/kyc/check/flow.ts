import { isUnderWay, leaveFlow, positionOf, useFlow } from '@/core/navigation/flow';
import { push, rootState } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';

const FLOW = 'kyc';

/** A page on which the user shows who they are, or sees how far they are. The check may begin with any of them. */
export const useCheckFlow = () => useFlow(FLOW);

export const isCheckUnderWay = () => isUnderWay(FLOW);

/** Pages of the server that lead into the check: they lie beneath its first screen. */
const entrances = ['KCP', 'BASIC_DETAILS_VERIFICATION_FORM'] as const;

/**
 * Opens one of these pages. `stateIdentifiers` names the entries that the backend gets. Their values are not in the
 * page's address, because they tell who the user is.
 */
export const openEntrance = (
  page: (typeof entrances)[number],
  stateIdentifiers: Readonly<Record<string, string>>,
) => push('DYNAMIC', { page, stateIdentifiers });

/** Back to where the user began to show who they are, from whichever page of the check. */
export function leaveCheck() {
  const screens = rootState()?.routes ?? [];
  const isEntrance = (i: number) =>
    entrances.some((page) =>
      ['page', 'pageName'].some((name) => readPath(screens[i], `params.${name}`) === page),
    );
  let before = 0;
  while (isEntrance(positionOf(FLOW) - before - 1)) before += 1;
  leaveFlow(FLOW, before);
}
