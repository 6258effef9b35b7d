import { useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { CoverContext, useFocused } from '@/core/react/focus';
import { widget } from '@/design-system/frame/widget';
import { Sheet, type SheetProps } from './Sheet';
import { useWithoutKeyboard } from './useWithoutKeyboard';

export interface BottomSheetProps extends Omit<SheetProps, 'isOpen'> {
  isVisible?: boolean;
  /** Opens the sheet `delayTimeout` milliseconds after it was mounted. */
  isDelayed?: boolean;
  delayTimeout?: number;
}

/**
 * Milliseconds for the sheet to slide out. On a phone it goes at once: neither the next sheet nor the keyboard of the
 * next screen can appear before that.
 */
const LEAVING = Platform.OS === 'web' ? 250 : 0;

/**
 * A panel that rises over the page, as high as its content. Its owner shows and hides it: `onClose` only tells that the
 * user wants to close it. The keyboard closes before the sheet opens. A hidden sheet costs nothing, and a sheet on a
 * covered screen is hidden.
 */
export const BottomSheet = widget<BottomSheetProps>(
  'BottomSheet',
  { fetched: { children: 'object', isVisible: 'boolean', onClose: 'function' } },
  (props) => {
    const { isVisible = false, isDelayed = false, delayTimeout = 100 } = props;
    const [isReady, setReady] = useState(!isDelayed);
    useEffect(() => {
      if (isReady) return undefined;
      const timer = setTimeout(setReady, delayTimeout, true);
      return () => clearTimeout(timer);
    }, [isReady, delayTimeout]);

    const isCovered = useContext(CoverContext);
    const isOpen = useWithoutKeyboard(useFocused() && !isCovered && isVisible && isReady);
    // while it closes, the sheet keeps its last content, which the owner may already have removed
    const [shown, setShown] = useState<BottomSheetProps>();
    if (isOpen && shown !== props) setShown(props);
    useEffect(() => {
      if (isOpen) return undefined;
      const timer = setTimeout(setShown, LEAVING, undefined);
      return () => clearTimeout(timer);
    }, [isOpen]);

    return shown && <Sheet {...shown} isOpen={isOpen} />;
  },
);
