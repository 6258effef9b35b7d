import { type DataHook, withAttributes } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { entries, mergeEntry } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { patchNodes } from '@/sdui/page/patchNodes';

export const SHEET = 'openManageSipBottomSheet';

/** The plan that the user has chosen from the list. */
interface ChosenSip extends AnyRecord {
  /** Whether the sheet about it is open. */
  value?: boolean;
  orderId?: string;
  isin?: string;
  icon?: string;
  coinName?: string;
  /** When it is paid. */
  time?: string;
  /** Set after an attempt to cancel the plan: the list may be out of date, and loads again. */
  cancel?: boolean;
}

const read = (entry: unknown): ChosenSip => (isRecord(entry) ? entry : {});
export const chosenSip = () => read(entries()[SHEET]);
export const useChosenSip = () => read(useStore((_, entry) => entry(SHEET)));

const close = () => mergeEntry(SHEET, { value: false, cancel: false });

export const useSipSheet: DataHook = (node) => ({
  itemData: withAttributes(node, { isVisible: useChosenSip().value === true, onClose: close }),
});

export const useSipPicture: DataHook = (node) => ({
  itemData: withAttributes(node, { src: useChosenSip().icon }),
});

export const useSipFacts: DataHook = (node) => {
  const { coinName, time } = useChosenSip();
  const subComponents = patchNodes(node.subComponents ?? [], {
    mfManageSipBottomSheetFundName: (name) => withAttributes(name, { text: coinName }),
    mfManageSipBottomSheetFundDate: (date) => withAttributes(date, { text: time }),
  });
  return { itemData: { ...node, subComponents } };
};
