import type { AppRoute, SignInState } from '@/core/navigation/routes';
import { signInState } from '@/data/session/signInState';
import type { AuthState } from '@/data/store/authReducer';
import { findRoute } from '@/shell/routes/routes';
import type { Target } from './target';

/** Milliseconds for which a link waits for the data that tell where its page is. */
const PATIENCE = 10_000;

/** Whether the link may open now. It cannot skip the PIN page, nor the page on which a new user chooses a PIN. */
const mayOpen = (state: SignInState, route: AppRoute | undefined) =>
  state === 'signedIn' || (state === 'signedOut' && route?.when === 'always');

/** Whether a page is a tab in one of the two homes, and a page of its own in the other. */
const dependsOnHome = (route: AppRoute | undefined) =>
  route?.when === 'superApp' || route?.when === 'notSuperApp';

/** The milliseconds after which a link may open. Undefined while the user may not see its page, or it names none. */
export function waitOf({ navigation, tenant }: Partial<Target>, user: AuthState): number | undefined {
  const route = findRoute(navigation ?? '');
  const canOpen = mayOpen(signInState(user), route) && (tenant !== 'mf' || user.isMutualFundsEnabled);
  if (!navigation || !canOpen) return undefined;
  return dependsOnHome(route) && !user.isHomeKnown ? PATIENCE : 0;
}
