import { AppState } from 'react-native';
import { currentRoute, navigationRef, rootState } from '@/core/navigation/navigation';
import { type CallbackRequest, handleCallBack } from './callBack';
import { comingFrom, origin } from './origin';
import { findAction } from './registries';
import { outlasts } from './runAction';

interface State {
  routes: readonly { key?: string; state?: State }[];
}
const holds = (state: State | undefined, key: string | undefined): boolean =>
  !!state?.routes.some((route) => route.key === key || holds(route.state, key));

const frontKey = () => currentRoute()?.key;

export interface ThisScreen {
  key: string | undefined;
  /** False for what the page does by itself. */
  isAskedFor: boolean;
  isInFront(): boolean;
  /** Also true while another screen covers it. */
  isOpen(): boolean;
  /**
   * Runs the action that an answer asks for. When the user has left this screen, it only runs if it finishes the work
   * or tells of it. Answers whether it runs.
   */
  callBack(next: CallbackRequest, value?: unknown): boolean;
}

/** Waits for the given time, but ends at once when the user leaves the screen or the app. */
export const pauseOn = (screen: ThisScreen, ms: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stopFollowing();
      appState.remove();
      resolve();
    };
    const timer = setTimeout(end, ms);
    const appState = AppState.addEventListener('change', end);
    const stopFollowing = navigationRef.addListener('state', () => {
      if (!screen.isInFront()) end();
    });
  });

/**
 * The screen that the user sees now. An action takes it before it waits for an answer, and opens another page only if
 * the user is still there.
 */
export function thisScreen(): ThisScreen {
  const { unseen, isByPage, beginning } = origin();
  if (unseen) return unseen;
  let key = frontKey();
  const screen: ThisScreen = {
    key,
    isAskedFor: !isByPage,
    isInFront: () => frontKey() === key,
    isOpen: () => screen.isInFront() || holds(rootState(), key),
    callBack({ action, params }, value) {
      const isInFront = screen.isInFront();
      const isOpen = screen.isOpen();
      const next = { action, params: isOpen ? params : { ...params, stateUpdates: undefined } };
      const from = { isByPage, beginning, unseen: isInFront ? undefined : screen };
      comingFrom(from, () => handleCallBack(next, value));
      // the action may have opened another page: then that one counts as this screen
      if (isInFront) key = frontKey();
      return !!findAction(action) && (isInFront || outlasts(action, params, isOpen));
    },
  };
  return screen;
}
