import { currentRoute, rootState } from '@/core/navigation/navigation';
import { type CallbackRequest, handleCallBack } from './componentState';

interface State {
  routes: readonly { key?: string; state?: State }[];
}
const holds = (state: State | undefined, key: string | undefined): boolean =>
  !!state?.routes.some((route) => route.key === key || holds(route.state, key));

const frontKey = () => currentRoute()?.key;

/** For actions that have to wait: the screen that the user sees now, on which alone they may act later. */
export function thisScreen() {
  let key = frontKey();
  const isInFront = () => frontKey() === key;
  return {
    key,
    isInFront,
    /** Does what an answer asks for. A screen that lies under another one only gets its state updates. */
    callBack({ action, params }: CallbackRequest, value?: unknown) {
      if (isInFront()) {
        void handleCallBack({ action, params }, value);
        // the answer itself may have led on
        key = frontKey();
      } else if (holds(rootState(), key)) void handleCallBack({ params });
    },
  };
}
export type ThisScreen = ReturnType<typeof thisScreen>;
