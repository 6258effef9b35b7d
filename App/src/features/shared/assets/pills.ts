import { useEffect, useEffectEvent } from 'react';
import { type DataHook, type EventDetails, type LayoutNode, withAttributes } from '@/core/layout';
import { type AnyRecord, isRecord, isSame, readPath } from '@/core/records';
import { mergeField } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';

/** A category of assets as its pill in the layout describes it. */
export interface Pill extends AnyRecord {
  id?: string;
  label?: string;
  eventDetails?: EventDetails;
}

declare module '@/core/layout' {
  interface HookAttributes {
    /** With the type "pills", the node is a row of pills to choose from. */
    subComponentDetails?: { type?: string };
    /** The pill that is chosen at first. */
    defaultItem?: Pill;
    /** "explore_button" is the button that opens the next page with the chosen pill. */
    component?: string;
    /** The pill that is chosen when the page opens. */
    currentPill?: Pill;
    /** The id of a pill. It may have further fields, which are passed to the next page. */
    id?: string;
    category?: string;
  }
}

/**
 * The user's record in the store that keeps the chosen pill. The pills, the title, the assets and the button for the
 * next page read it.
 */
type Keeper = 'mfHome' | 'portfolioAnalysis';

export const useChosenPill = (keeper: Keeper) =>
  useStore(({ user }) => user[keeper]?.currentPill as Pill | undefined);

export const choosePill = (keeper: Keeper, { eventDetails: _, ...currentPill }: Pill) =>
  mergeField('user', keeper, { currentPill });

interface Pills {
  keeper: Keeper;
  /** Id of the pill that is highlighted. */
  chosenId?: string;
  /** Called with the pill that the layout selects at first. */
  begin: (pill: Pill) => void;
  press: (pill: LayoutNode, reported?: unknown) => unknown;
}

/** Fills the row of pills, or the button that opens the next page with the chosen one. */
export function usePills(node: LayoutNode, { keeper, chosenId, ...pills }: Pills): ReturnType<DataHook> {
  const { attributes = {}, subComponents = [] } = node;
  const isRow = readPath(attributes, 'subComponentDetails.type') === 'pills';
  const chosen = useChosenPill(keeper);

  const begin = useEffectEvent(() => {
    if (isRow && isRecord(attributes.defaultItem)) pills.begin(attributes.defaultItem);
  });
  useEffect(() => begin(), []);

  if (isRow) {
    const row = subComponents.map((pill) =>
      withAttributes(pill, {
        variant: isSame(pill.attributes?.id, chosenId) ? 'primary' : 'secondary',
        actions: {
          ...pill.attributes?.actions,
          onClick: { name: (reported?: unknown) => pills.press(pill, reported) },
        },
      }),
    );
    return { itemData: { ...node, subComponents: row } };
  }
  if (attributes.component !== 'explore_button') return undefined;
  if (!chosen) {
    const style = { height: 46, width: '100%', borderRadius: 8 };
    return { itemData: { type: 'shimmer', attributes: { style } } };
  }
  const onClick = attributes.actions?.onClick;
  const params = {
    ...onClick?.params,
    ...chosen,
    categoryKey: chosen.categoryKey ?? chosen.category_key,
    subCategory: chosen.sub_category,
  };
  return {
    itemData: withAttributes(node, {
      actions: { ...attributes.actions, onClick: { ...onClick, params } },
    }),
  };
}

/** The title above the assets, which names the chosen category. */
export function usePillTitle(node: LayoutNode, keeper: Keeper): ReturnType<DataHook> {
  const given = node.attributes?.currentPill;
  const take = useEffectEvent(() => {
    if (isRecord(given)) choosePill(keeper, given);
  });
  const name = JSON.stringify(given);
  useEffect(() => {
    if (name) take();
  }, [name]);

  const label = useChosenPill(keeper)?.label;
  const [first, second] = node.subComponents ?? [];
  if (!label || !first || !second) return { itemData: null };
  const [title = {}, other = {}] = second.subComponents ?? [];
  const named = withAttributes(title, { text: undefined, children: label });
  return { itemData: { ...node, subComponents: [first, { ...second, subComponents: [named, other] }] } };
}
