import { useState } from 'react';
import { type DataHook, withAttributes } from '@/core/layout';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

/** The row that explains the figure above it. */
const MEANING = 'assetTableRowDefinition_mutual_funds_main';

/** The figures of a fund. Opened, the card also tells what they mean. */
export const useFiguresCard: DataHook = (node) => {
  const [isOpened, setOpened] = useState(false);
  const isHeldOpen = useStore((_, entry) => !!entry('mfAssetStatsCard'));
  const [wasHeldOpen, remember] = useState(isHeldOpen);
  if (wasHeldOpen !== isHeldOpen) {
    remember(isHeldOpen);
    if (!isHeldOpen) setOpened(false);
  }
  const toggle = () => {
    setOpened(!isOpened);
    setEntries({ mfAssetStatsCard: true });
  };
  const { actions } = node.attributes ?? {};
  const [table = {}, ...others] = node.subComponents ?? [];
  const rows = table.subComponents ?? [];
  const shown = isOpened ? rows : rows.filter(({ componentIdentifier }) => componentIdentifier !== MEANING);
  return {
    itemData: {
      ...withAttributes(node, { isOpened, actions: { ...actions, onIconClick: { name: toggle } } }),
      subComponents: [{ ...table, subComponents: shown }, ...others],
    },
  };
};
