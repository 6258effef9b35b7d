import { type DataHook, type EventDetails, type LayoutNode, withAttributes } from '@/core/layout';
import type { useAnswer } from '@/core/react/useAnswer';
import { type AnyRecord, recordsIn } from '@/core/records';
import { tryAgain } from '@/sdui/kit/tryAgain';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The template for the cards of the list. */
    cardTemplate?: LayoutNode;
  }
}

/** Makes the card of one asset from the template, with its attributes and its action. */
export function cardOf(
  template: LayoutNode,
  symbol: string,
  shown: AnyRecord,
  tell: (event?: EventDetails) => EventDetails,
): LayoutNode {
  const { actions, ...look } = template.attributes ?? {};
  const onClick = actions?.onClick;
  const params = { ...onClick?.params, symbol, eventDetails: tell(onClick?.params?.eventDetails) };
  const item = {
    attributes: { ...look, ...shown, actions: { ...actions, onClick: { ...onClick, params } } },
  };
  return { ...template, attributes: { item }, uid: symbol };
}

const OUTLINES = 4;

/** Fills a list with a card for each asset in an answer. Without assets, the layout's own content is shown. */
export function cardList(
  node: LayoutNode,
  { value, isCurrent, hasFailed, retry }: ReturnType<typeof useAnswer<unknown>>,
  draw: (template: LayoutNode, asset: AnyRecord, index: number, count: number) => LayoutNode,
): ReturnType<DataHook> {
  const template = node.attributes?.cardTemplate as LayoutNode | undefined;
  if (!template) return undefined;
  if (!isCurrent) {
    if (hasFailed) return { itemData: { ...node, subComponents: [tryAgain(retry)] } };
    const outline = withAttributes(template, { isLoading: true, item: {} });
    return { itemData: { ...node, subComponents: Array(OUTLINES).fill(outline) }, loading: true };
  }
  const assets = recordsIn(value);
  if (!assets.length) return { itemData: node };
  return {
    itemData: { ...node, subComponents: assets.map((asset, i) => draw(template, asset, i, assets.length)) },
  };
}
