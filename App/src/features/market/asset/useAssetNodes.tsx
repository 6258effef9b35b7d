import { type ComponentProps, isValidElement, useMemo } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { closeBottomSheet } from '@/data/store/sheets';
import { useStore } from '@/data/store/useStore';
import { BottomSheet, type BottomSheetProps } from '@/design-system/sheets/BottomSheet';
import { useLayoutNodes } from '@/sdui/page/LayoutNodes';
import { AssetHeader } from './AssetHeader';
import { PageGrid } from './PageGrid';
import { LAST_PRICE_SHEET, PriceHeader } from './PriceHeader';

/** The sheet that explains the last traded price. */
function LastPriceSheet(given: BottomSheetProps) {
  const isVisible = useStore(
    ({ bottomSheet }) => bottomSheet.showBottomSheet && bottomSheet.name === LAST_PRICE_SHEET,
  );
  return <BottomSheet onClose={closeBottomSheet} {...given} isVisible={isVisible} />;
}

/** The page draws these itself, so those of the layout are hidden. */
const OWN = ['infoBox', 'loadPageEvent'];

function prepared(node: LayoutNode, symbol: string): LayoutNode {
  const { type = '', dataFetchDetails: details } = node;
  if (OWN.includes(type)) return withAttributes(node, { isHide: true });
  if (node.componentIdentifier === 'gridContainerAssetBuySell_main') {
    const named = (button: LayoutNode) => {
      const { mode } = button.attributes ?? {};
      return mode ? withAttributes(button, { accessibilityLabel: `${mode} Button` }) : button;
    };
    return { ...node, subComponents: node.subComponents?.map(named) };
  }
  // the layout need not say that the app fills this card
  if (node.componentIdentifier === 'portfolioInfoCard_main') return { ...node, hookType: 'DYNAMIC' };
  if (details?.query !== 'getAssetCryptoBytes') return node;
  return { ...node, dataFetchDetails: { ...details, params: { ...details.params, symbol } } };
}

const STEPS = { size: 8, wait: 200 };

/**
 * What the backend sends for the page of an asset. Its last node is the footer, which is returned once all nodes are
 * drawn.
 */
export function useAssetNodes(nodes: readonly LayoutNode[], asset: ComponentProps<typeof AssetHeader>) {
  const { symbol, name } = asset;
  const own = useMemo(() => nodes.map((node) => prepared(node, symbol)), [nodes, symbol]);
  const elements = useLayoutNodes(own, { steps: STEPS }).map((element, i) => {
    const { type, attributes } = own[i] ?? {};
    const { key, props: given } = isValidElement<object>(element) ? element : { key: type, props: {} };
    if (type === 'backgroundGrid') return <PageGrid key={key} />;
    if (type === 'header') return <AssetHeader key={key} {...asset} />;
    if (type === 'assetGraphHeader')
      return <PriceHeader key={key} symbol={symbol} name={name} given={given} />;
    if (type === 'bottomSheet' && attributes?.name === LAST_PRICE_SHEET)
      return <LastPriceSheet key={key} {...given} />;
    return element;
  });
  return {
    body: elements.slice(0, -1),
    footer: nodes.length > 0 && elements.length === nodes.length ? elements.at(-1) : undefined,
  };
}
