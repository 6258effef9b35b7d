import { leaveFlow } from '@/core/navigation/flow';
import { rootState } from '@/core/navigation/navigation';
import { runAction } from '@/sdui/kit/runAction';

/** The pages on which an account for mutual funds is opened. */
export const FLOW = 'fundAccount';

/** Leads to the profile if the user has come from there, else to the home of the funds. */
export function leaveAccountOpening() {
  const isFromProfile = rootState()?.routes[1]?.name === 'PROFILE';
  leaveFlow(FLOW);
  return runAction('goToPage', {
    page: isFromProfile ? 'PROFILE' : 'ASSETHOME',
    params: { pageName: 'mfHome', asset: 'MF' },
  });
}
