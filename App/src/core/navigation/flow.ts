import { NavigationRouteContext, StackActions } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { dispatch, navigateAndReset, rootState } from '@/core/navigation/navigation';

/** The key of the first screen of each flow. */
const firstScreens = new Map<string, string>();

/** Where in the stack the flow begins; -1 when it is not under way. */
export const positionOf = (flow: string) =>
  rootState()?.routes.findIndex(({ key }) => key === firstScreens.get(flow)) ?? -1;

/**
 * Makes the screen around the caller part of a flow, such as "trade". Every screen that the flow may begin with
 * calls this; the lowest one counts.
 */
export function useFlow(flow: string) {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (screen && positionOf(flow) < 0) firstScreens.set(flow, screen);
  }, [flow, screen]);
}

/** Whether the flow has begun, and was not left. Other screens may lie above it. */
export const isUnderWay = (flow: string) => positionOf(flow) >= 0;

/** Whether the user sees the screen with which the flow began. */
export const isAtStart = (flow: string) => isUnderWay(flow) && positionOf(flow) === rootState()?.index;

/**
 * Returns to the screen from which the flow was opened, however many screens were opened since. Does nothing when the
 * user has left the flow already. `before` says how many screens further down belong to it, too.
 */
export function leaveFlow(flow: string, before = 0) {
  const root = rootState();
  const position = positionOf(flow);
  if (!root || position < 0) return;
  const first = position - before;
  if (first > 0) dispatch({ ...StackActions.pop(root.routes.length - first), target: root.key });
  // opened by a link, with nothing beneath
  else if (root.routeNames[0]) navigateAndReset(root.routeNames[0]);
}
