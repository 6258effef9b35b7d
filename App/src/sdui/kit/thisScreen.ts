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
   * Does what an answer asks for. When the user does not see this screen any more, that is only what tells of the
   * outcome or goes on with the work. Answers whether the action runs.
   */
  callBack(next: CallbackRequest, value?: unknown): boolean;
}

/** Ends after the time, or as soon as the user turns to another screen or away from the app. */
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

/** For actions that have to wait: the screen that the user sees now, from which alone they may lead on later. */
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
      // the answer itself may have led on
      if (isInFront) key = frontKey();
      return !!findAction(action) && (isInFront || outlasts(action, params, isOpen));
    },
  };
  return screen;
}
