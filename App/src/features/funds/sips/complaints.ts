import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { type DataHook, withAttributes } from '@/core/layout';
import { goBack } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { useCountdown } from '@/core/react/useCountdown';
import { isSame } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The day of the month on which the sheet opens by itself, such as "5". */
    mfComplaintsDate?: string | number;
    /** Whether the countdown closes the sheet around it, and not the page. */
    isOpenInBottomSheet?: boolean;
  }
}

const useIsOpen = () => useStore((_, entry) => entry('mfComplaintsBottomSheet') === true);
const close = () => setEntries({ mfComplaintsBottomSheet: false });

/**
 * The sheet that says where to complain about a fund. It opens by itself once on its day of the month, and whenever the
 * user asks for it.
 */
export const useComplaintsSheet: DataHook = (node) => {
  const isVisible = useIsOpen();
  const begin = useEffectEvent(() => {
    const isItsDay = isSame(node.attributes?.mfComplaintsDate, dayjs().date());
    if (isItsDay && store.getState().settings.mfComplaintsBottomSheet)
      setEntries({ mfComplaintsBottomSheet: true });
    put('settings', { mfComplaintsBottomSheet: !isItsDay });
  });
  useEffect(() => begin(), []);
  return { itemData: withAttributes(node, { isVisible, onClose: close }) };
};

/** Milliseconds from 10 to 1, when the sheet or the page closes by itself. */
const TIME = 9000;

/** Counts down from 10, and at 1 closes the sheet or leaves the page. */
export const useComplaintsTimer: DataHook = (node) => {
  const isInSheet = node.attributes?.isOpenInBottomSheet === true;
  const isSheetOpen = useIsOpen();
  const isPageSeen = useFocused();
  const isOn = isInSheet ? isSheetOpen : isPageSeen;
  const [end, setEnd] = useState(() => Date.now() + TIME);
  useEffect(() => {
    if (isOn) setEnd(Date.now() + TIME);
  }, [isOn]);
  const left = useCountdown(end, () => {
    if (isOn) (isInSheet ? close : goBack)();
  });
  return { itemData: withAttributes(node, { text: undefined, children: String(left + 1) }) };
};
