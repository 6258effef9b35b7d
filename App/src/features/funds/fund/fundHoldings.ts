import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';

interface Share {
  name?: string;
  /** The amount that the fund has invested there, as a text to show. */
  value?: string;
  /** The share of the fund that this amount is, as a text to show. */
  percentage?: string;
  progressValue?: number;
}

/** What a fund has invested in, by sector and by company. */
export interface HoldingData {
  sectors?: readonly Share[];
  companies?: readonly Share[];
  /** The largest number of bars to show. */
  maxLimit?: number;
}

declare module '@/core/layout' {
  interface LayoutNode {
    holdingData?: HoldingData;
  }
  interface HookAttributes {
    /** What a pill chooses: "SECTORS", or with any other value the companies. */
    keyValue?: string;
    /** The node that draws each bar. */
    subComponentData?: LayoutNode;
  }
}

const useType = () => useStore(({ assets }) => assets.assetHoldingsTypeData);
const chosen = ({ sectors, companies }: HoldingData, type: string) =>
  type === 'SECTORS' ? sectors : companies;

/** Lets the user choose between sectors and companies. */
export const useHoldingPills: DataHook = (node) => {
  const type = useType();
  const subComponents = node.subComponents?.map((pill) =>
    withAttributes(pill, { isActive: pill.attributes?.keyValue === type }),
  );
  return { itemData: { ...node, subComponents } };
};

/** Tells whether amounts or shares are shown. */
export const useHoldingValueSwitch: DataHook = (node) => {
  const text = useStore(({ assets }) => assets.assetHoldingsValueType.data.label);
  const subComponents = node.subComponents?.slice(0, 1).map((label) => withAttributes(label, { text }));
  return { itemData: { ...node, subComponents } };
};

/** A bar for each sector or company. */
export const useHoldingBars: DataHook = (node) => {
  const type = useType();
  const isShare = useStore(({ assets }) => assets.assetHoldingsValueType.data.key === 'asset');
  const { holdingData = {}, attributes } = node;
  const { sectors, companies, maxLimit } = holdingData;
  // some funds only list companies
  const list = (type === 'SECTORS' && !sectors?.length && companies) || chosen(holdingData, type) || [];
  const bar: LayoutNode = attributes?.subComponentData ?? {};
  const subComponents = list
    .slice(0, parseAmount(maxLimit))
    .map(({ name, value, percentage, progressValue }) =>
      withAttributes(bar, { label: name, value: isShare ? percentage : value, progressValue }),
    );
  return { itemData: { ...node, subComponents } };
};

/** The button to the page with all sectors or companies. It says how many there are. */
export const useAllHoldingsButton: DataHook = (node) => {
  const type = useType();
  const { holdingData, attributes } = node;
  const count = chosen(holdingData ?? {}, type)?.length;
  const subComponents = node.subComponents?.slice(0, 1).map((button) => {
    const { text = '', actions } = button.attributes ?? {};
    const params = { ...attributes?.actions?.onClick?.params, holdingsData: holdingData ?? [] };
    return withAttributes(button, {
      text: count && text ? `${text}(${count})` : text,
      actions: { ...actions, onClick: { ...actions?.onClick, params } },
    });
  });
  return { itemData: { ...node, subComponents } };
};
