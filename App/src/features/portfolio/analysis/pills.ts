import { useEffect, useEffectEvent } from 'react';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { isRecord, readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { runAction } from '@/sdui/kit/runAction';
import { choosePill, type Pill, useChosenPill, usualPill } from './chosenPill';

declare module '@/core/layout' {
  interface HookAttributes {
    /** "pills" makes a row to choose from. */
    subComponentDetails?: { type?: string };
    /** The pill that is chosen at first. */
    defaultItem?: Pill;
    /** "explore_button" leads on with the chosen pill. */
    component?: string;
    /** The one that a page begins with. */
    currentPill?: Pill;
    /** Of a pill, beside whatever else its page is to know of it. */
    id?: string;
    category?: string;
  }
}

/** The row chooses; then each pill does what its layout says. */
function choosable(pill: LayoutNode, chosen: string | undefined): LayoutNode {
  const { actions, variant, ...record } = pill.attributes ?? {};
  const own = actions?.onClick;
  const choose = (reported?: unknown) => {
    choosePill(record as Pill);
    return typeof own?.name === 'function' ? own.name(reported) : runAction(own?.name, own, reported);
  };
  return withAttributes(pill, {
    variant: record.id === chosen ? 'primary' : variant,
    actions: { ...actions, onClick: { name: choose } },
  });
}

/** The pills for large, middle and small coins, or the button that leads on with the chosen one. */
export const usePortfolioExploreCards: DataHook = (node) => {
  const { attributes = {}, subComponents = [] } = node;
  const isRow = readPath(attributes, 'subComponentDetails.type') === 'pills';
  const chosen = useChosenPill();

  const begin = useEffectEvent(() => {
    if (!isRow || !isRecord(attributes.defaultItem)) return;
    const pill: Pill = attributes.defaultItem;
    choosePill(pill);
    logEvent(pill.eventDetails);
  });
  useEffect(() => begin(), []);

  if (isRow) {
    const id = chosen?.id ?? usualPill.id;
    return { itemData: { ...node, subComponents: subComponents.map((pill) => choosable(pill, id)) } };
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
};

/** The title above the coins, which names the chosen category. */
export const usePortfolioAssetCardListFilter: DataHook = (node) => {
  const given = node.attributes?.currentPill;
  const take = useEffectEvent(() => {
    if (isRecord(given)) choosePill(given);
  });
  const name = JSON.stringify(given);
  useEffect(() => {
    if (name) take();
  }, [name]);

  const label = useChosenPill()?.label;
  const [first, second] = node.subComponents ?? [];
  if (!label || !first || !second) return { itemData: null };
  const [title = {}, other = {}] = second.subComponents ?? [];
  const named = withAttributes(title, { text: undefined, children: label });
  return { itemData: { ...node, subComponents: [first, { ...second, subComponents: [named, other] }] } };
};
