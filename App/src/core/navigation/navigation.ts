import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { RouteName, RouteParams } from '@/core/navigation/routes';

/**
 * For the navigation container. Everyone else takes the functions below: they find the tabs from any screen,
 * and do nothing before the container is ready or when no navigator knows the name.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The root stack; one of its routes holds the tabs. */
export const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The navigator that takes a name: the tabs while they are in front, else the root stack, else tabs further down. */
function ownerOf(name: string): string | undefined {
  const root = rootState();
  if (!root) return undefined;
  const inner = root.routes.map((route) => route.state);
  return [inner[root.index], root, ...inner].find((navigator) => navigator?.routeNames?.includes(name))?.key;
}

/** Whether there is such a screen or tab now. Servers and links may name others. */
export const isScreen = (name: string) => ownerOf(name) !== undefined;

const stackWith = (name: string) => {
  const root = rootState();
  return root?.routeNames.includes(name) ? root.key : undefined;
};

const send = (target: string | undefined, action: NavigationAction) => {
  if (target) navigationRef.dispatch({ ...action, target });
};

/** Shows a tab or a screen. The stack returns to a screen that it already holds, and gives it the new parameters. */
export const navigate = <N extends RouteName>(name: N, ...[params]: RouteParams<N>) =>
  send(ownerOf(name), CommonActions.navigate(name, params, { pop: true }));

/** Opens a screen on top, even where the stack already holds one of that name. */
export const push = <N extends RouteName>(name: N, ...[params]: RouteParams<N>) =>
  send(stackWith(name), StackActions.push(name, params));

export const replace = <N extends RouteName>(name: N, ...[params]: RouteParams<N>) =>
  send(stackWith(name), StackActions.replace(name, params));

/** One step back: to the tab visited before, else to the screen below. */
export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Removes screens from the top of the stack; the first one stays. To leave a flow of screens, see `leaveFlow`. */
export function navigatePop(count = 1) {
  const root = rootState();
  if (root && root.index > 0 && count > 0) send(root.key, StackActions.pop(count));
}

export function popStackAndNavigate<N extends RouteName>(
  count: number,
  name: N,
  ...[params]: RouteParams<N>
) {
  if (!isScreen(name)) return;
  navigatePop(count);
  navigate<string>(name, params ?? {});
}

/** Makes the route the only one of its navigator; for a tab, the screens above the tabs stay. */
export const navigateAndReset = <N extends RouteName>(name: N, ...[params]: RouteParams<N>) =>
  send(ownerOf(name), CommonActions.reset({ routes: [{ name, params: params ?? {} }] }));

export function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

export const getStackLength = () => rootState()?.routes.length ?? 0;

/** The route that the user sees: the open tab, when the tabs are in front. */
export const currentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);
