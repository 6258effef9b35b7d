import {
  type NavigationAction,
  NavigationContext,
  NavigationRouteContext,
  usePreventRemove,
} from '@react-navigation/native';
import { useContext, useRef } from 'react';
import { Platform } from 'react-native';
import { goBack } from '@/core/navigation/navigation';
import { useFocused, useHardwareBack } from '@/core/react/focus';
import { attempt } from '@/core/telemetry/attempt';

export interface BackGuardProps {
  /** What going back does on this screen. Without it, the user gets to the screen before. */
  onBackHandler?: () => unknown;
  /** Going back does nothing. */
  disabled?: boolean;
  /** Also applies when the page itself goes back, for example by an arrow in its layout. */
  isForPage?: boolean;
}

const isWeb = Platform.OS === 'web';

/**
 * Whether the user went back, by the browser's button or a swipe from the edge. Steps that the app itself makes do not
 * count.
 */
const isUsersBack = (action: NavigationAction, screen: string) =>
  isWeb ? globalThis.event?.type === 'popstate' : action.type === 'POP' && action.source === screen;

const isPagesBack = ({ type }: NavigationAction) => type === 'GO_BACK' || type === 'POP';

interface KeptProps extends Pick<BackGuardProps, 'isForPage'> {
  onBack: () => unknown;
  screen: string;
}

function Kept({ onBack, screen, isForPage }: KeptProps) {
  const navigation = useContext(NavigationContext);
  const isRunning = useRef(false);
  const run = () =>
    attempt(async () => {
      isRunning.current = true;
      try {
        await onBack();
      } finally {
        isRunning.current = false;
      }
    });
  usePreventRemove(true, ({ data: { action } }) => {
    const isBack = isUsersBack(action, screen) || (isForPage && isPagesBack(action));
    if (!isRunning.current && isBack) void run();
    else navigation?.dispatch(action);
  });
  return null;
}

/** Draws nothing. While the user sees its screen, every way back (key, swipe, browser) does what is set here. */
export function BackGuard({ onBackHandler, disabled = false, isForPage }: BackGuardProps) {
  const screen = useContext(NavigationRouteContext)?.key;
  const isFocused = useFocused();
  const back = () => (disabled ? undefined : (onBackHandler ?? goBack)());
  useHardwareBack(() => {
    // in a browser, the back key is the escape key, which belongs to sheets and menus
    if (isWeb) return false;
    void attempt(back);
    return true;
  });
  const isOwn = disabled || onBackHandler !== undefined;
  return isOwn && isFocused && screen ? <Kept onBack={back} screen={screen} isForPage={isForPage} /> : null;
}
