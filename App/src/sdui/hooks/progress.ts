import { useEffect } from 'react';
import { type DataHook, withAttributes } from '@/core/layout';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';

/** Feeds the progress bar in a node with how far the work of the screen is. */
export const useLoadingProgressBar: DataHook = (node) => {
  const progressPercentage = useStore(({ localState }) => localState.loadingProgress);
  useEffect(() => () => put('localState', { loadingProgress: 0 }), []);
  const bar = node.subComponents?.[0];
  const duration = progressPercentage === 100 ? 300 : 2000;
  const subComponents = bar && [withAttributes(bar, { progressPercentage, duration })];
  return { itemData: { ...node, subComponents } };
};
