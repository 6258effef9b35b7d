import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type DataHook, type EventDetails, withAttributes } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { logEvent } from '@/core/telemetry/log';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

const TICKED = 'useMFTradeRiskCheckBox';
/** The kind of order that the form shows. */
export const ORDER_TYPE = 'defaultMFOrderType';

declare module '@/core/layout' {
  interface HookAttributes {
    eventDetails?: EventDetails;
    /** What events say of a box that is ticked, and of one that is not. */
    selected?: string;
    unSelected?: string;
  }
}

export const useIsAware = () => useStore((_, entry) => entry(TICKED) === true);

/** The box by which a buyer says that they know the risk. It is empty at each visit. */
export const useRiskBox: DataHook = (node) => {
  const isSelected = useIsAware();
  const isFocused = useFocused();
  /** What the user has said of this fund. They may have ticked the box of another one, whose form lay above. */
  const isOurs = useRef(false);
  useLayoutEffect(() => {
    if (isFocused) setEntries({ [TICKED]: isOurs.current });
  }, [isFocused]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: actions of the page may tick it, too
  useEffect(() => {
    if (isFocused) isOurs.current = entries()[TICKED] === true;
  }, [isFocused, isSelected]);

  const log = useEffectEvent(() => {
    const { selected, unSelected, ...others } = node.attributes ?? {};
    const details = (others.eventDetails ?? node.eventDetails) as EventDetails | undefined;
    if (!details) return;
    const box = details.event_properties?.check_box;
    logEvent({
      ...details,
      event_properties: {
        ...details.event_properties,
        check_box: { ...box, value: (isSelected ? selected : unSelected) as string },
        trade_type: { ...box, value: String(entries()[ORDER_TYPE] ?? '') },
      },
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is an event
  useEffect(() => log(), [isSelected]);

  const tick = () => setEntries({ [TICKED]: !isSelected });
  return { itemData: withAttributes(node, { isSelected, onClick: tick }) };
};
