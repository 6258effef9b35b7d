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
  /** What back does on this screen. Without it, it leads to the one before. */
  onBackHandler?: () => unknown;
  /** Back does nothing. */
  disabled?: boolean;
  /** Also holds where the page itself goes back, as the arrow that a layout brings. */
  isForPage?: boolean;
}

const isWeb = Platform.OS === 'web';

/** The browser's button, or a swipe from the edge. Whatever the app itself does about the screen is none. */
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

/** Draws nothing. While its screen is the one that the user sees, every way back does what is said here. */
export function BackGuard({ onBackHandler, disabled = false, isForPage }: BackGuardProps) {
  const screen = useContext(NavigationRouteContext)?.key;
  const isFocused = useFocused();
  const back = () => (disabled ? undefined : (onBackHandler ?? goBack)());
  useHardwareBack(() => {
    // there the escape key belongs to sheets and menus
    if (isWeb) return false;
    void attempt(back);
    return true;
  });
  const isOwn = disabled || onBackHandler !== undefined;
  return isOwn && isFocused && screen ? <Kept onBack={back} screen={screen} isForPage={isForPage} /> : null;
}
