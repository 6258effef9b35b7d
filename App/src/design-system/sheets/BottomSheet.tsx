import { useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { CoverContext, useFocused } from '@/core/react/focus';
import { widget } from '@/design-system/frame/widget';
import { Sheet, type SheetProps } from './Sheet';

export interface BottomSheetProps extends Omit<SheetProps, 'isOpen'> {
  isVisible?: boolean;
  /** It waits `delayTimeout` milliseconds after it was mounted. */
  isDelayed?: boolean;
  delayTimeout?: number;
}

/** A phone gives the next sheet, and the next screen's keyboard, no room before this one is gone: there it just goes. */
const LEAVING = Platform.OS === 'web' ? 250 : 0;

/**
 * A panel that rises over the page as far as its content needs. Who shows it also hides it: `onClose` only tells
 * that the user wants that. A hidden sheet costs nothing, and one whose screen is covered is hidden.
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
    const isOpen = useFocused() && !isCovered && isVisible && isReady;
    // on its way out it shows what it showed last: its owner may have dropped the content already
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
