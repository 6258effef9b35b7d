import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { useFocused, useHardwareBack } from '@/core/react/focus';
import { widget } from '@/design-system/frame/widget';
import { hideToast, showToast, type ToastOptions } from '@/design-system/sheets/toasts';
import { renderNode } from '@/sdui/core/renderNode';

export interface AppRedirectionCardProps
  extends Pick<ToastOptions, 'type' | 'position' | 'autoHide' | 'visibilityTime' | 'topOffset'> {
  customComponents?: readonly LayoutNode[];
}

/** Draws nothing in its place: its nodes lie over the lower end of the screen for as long as the user is there. */
export const AppRedirectionCard = widget<AppRedirectionCardProps>(
  'AppRedirectionCard',
  { kinds: { visibilityTime: 'number', topOffset: 'number' } },
  (props) => {
    const { type = 'custom', position = 'bottom', autoHide = false, visibilityTime, topOffset } = props;
    const isFocused = useFocused();
    const show = useEffectEvent(() => {
      const nodes = props.customComponents?.map((node, i) =>
        renderNode(node, node.uid ?? i, undefined, 'page'),
      );
      const customChildren = <View style={{ flex: 1 }}>{nodes}</View>;
      showToast({ type, position, autoHide, visibilityTime, topOffset, props: { customChildren } });
    });
    useEffect(() => {
      if (!isFocused) return undefined;
      show();
      return hideToast;
    }, [isFocused]);
    useHardwareBack(() => {
      hideToast();
      return false;
    });
    return null;
  },
);
