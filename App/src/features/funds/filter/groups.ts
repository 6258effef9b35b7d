import { useEffect, useEffectEvent, useMemo } from 'react';
import { type DataHook, type EventDetails, type LayoutNode, withAttributes } from '@/core/layout';
import { isRecord, readPath } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { logEvent } from '@/core/telemetry/log';
import { FETCH_MUTUAL_FUND_MARKET_SUB_CATEGORY } from '@/data/catalogue/funds';
import { useAsk } from '@/data/graphql/useAsk';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { nodesIn } from '@/features/shared/assets/useRows';
import { outlines } from './outlines';
import { selected, useTicked } from './selection';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The backend's name for the list of options of this group. */
    subCategoryLayout?: string;
    /** Whether the options of this group are shown at first. */
    isInitialSelected?: boolean;
  }
}

/** The group whose options are shown. */
const ACTIVE = 'mfFilterActiveCategory';

interface Group {
  key?: string;
  subCategoryLayout?: string;
  isInitialSelected?: boolean;
  eventDetails?: EventDetails;
}

/** The card of a group of options. It tells whether any of them is ticked. */
export const useFilterGroup: DataHook = (node) => {
  const { key, subCategoryLayout, isInitialSelected, eventDetails } = (node.attributes ?? {}) as Group;
  const isActive = useStore((_, entry) => entry(`${ACTIVE}.key`) === key);
  const isUsed = useTicked(key);
  const open = () => setEntries({ [ACTIVE]: { key, subCategoryLayout } });
  const begin = useEffectEvent(() => {
    if (isInitialSelected && !entries()[ACTIVE]) open();
  });
  useEffect(() => begin(), []);

  const press = () => {
    logEvent(eventDetails);
    open();
  };
  const parts = node.subComponents?.flatMap((part) => {
    if (part.componentIdentifier === 'cardContainerMFCategorySelected_main') return isUsed ? [part] : [];
    if (part.componentIdentifier !== 'mfFilterCategoryText') return [part];
    const { color, activeColor } = part.attributes ?? {};
    return [withAttributes(part, { color: isActive || isUsed ? activeColor : color })];
  });
  const card = withAttributes(node, {
    color: isActive ? 'black13' : 'black16',
    actions: { ...node.attributes?.actions, onClick: { name: press } },
  });
  return { itemData: { ...card, subComponents: parts } };
};

/**
 * The part of the list that holds an option of "category". Such an option is the JSON text of an array: this part, then
 * the option's name.
 */
function partOf(option: string): unknown {
  try {
    return readPath(JSON.parse(option), '0');
  } catch (error) {
    handleError(error);
    return undefined;
  }
}

/** Opens the parts of the list in which something is ticked. */
function withOpenParts(nodes: readonly LayoutNode[], ticked: readonly string[]) {
  const open = new Set(ticked.map((option) => `collapsibleContainer${partOf(option)}`));
  const list = nodes.find(({ type }) => type === 'listContainer');
  const subComponents = list?.subComponents?.map((part) =>
    open.has(String(part.componentIdentifier)) ? withAttributes(part, { isOpened: true }) : part,
  );
  return nodes.map((node) => (node === list ? { ...node, subComponents } : node));
}

/** The options of the group that is open. */
export const useFilterOptions: DataHook = (node) => {
  const active = useStore((_, entry) => entry(ACTIVE));
  const { key, subCategoryLayout } = (isRecord(active) ? active : {}) as Group;
  const { value, isCurrent, hasFailed, retry } = useAsk(
    FETCH_MUTUAL_FUND_MARKET_SUB_CATEGORY,
    { params: { subCategoryLayout, version: 'v2', item: node } },
    { isCached: true, skip: !subCategoryLayout },
  );
  // only when the options arrive: after that the user decides which parts are open
  const options = useMemo(() => {
    const nodes = nodesIn(readPath(value, 'pageLayout')) as readonly LayoutNode[];
    return key === 'category' ? withOpenParts(nodes, selected().category ?? []) : nodes;
  }, [value, key]);
  return { itemData: { ...node, subComponents: isCurrent ? options : outlines('86%', hasFailed && retry) } };
};
