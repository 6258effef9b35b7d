import { useEffect } from 'react';
import { type DataHook, withAttributes } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { attempt } from '@/core/telemetry/attempt';
import { useStore } from '@/data/store/useStore';
import { useTheme } from '@/design-system/theme/useTheme';
import { readInbox } from './inbox';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The picture while there is a message that the user has not read. */
    iconWithDot?: string;
    /** The picture in the light theme. */
    srcLight?: string;
  }
}

/** Whether there is a message that the user has not read. Asks whenever they come to the screen. */
function useUnread(): boolean {
  const isFocused = useFocused();
  useEffect(() => {
    if (isFocused) void attempt(readInbox);
  }, [isFocused]);
  return useStore((_, entry) => entry('isNewNotification') === true);
}

export const useNotificationIcon: DataHook = (node) => {
  const { src, iconWithDot = src } = node.attributes ?? {};
  return { itemData: withAttributes(node, { src: useUnread() ? iconWithDot : src }) };
};

export const useNotificationDot: DataHook = (node) => ({
  itemData: useUnread() ? withAttributes(node, { isVisible: true }) : null,
});

export const usePictureOfTheme: DataHook = (node) => {
  const { theme } = useTheme();
  const { src, srcLight = src } = node.attributes ?? {};
  return { itemData: withAttributes(node, { src: theme === 'light' ? srcLight : src }) };
};
