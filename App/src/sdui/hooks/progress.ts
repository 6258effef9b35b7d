import { useEffect } from 'react';
import { type DataHook, withAttributes } from '@/core/layout';
import { useTracked } from '@/core/react/tracked';
import { setLoadingProgress } from '@/data/store/localState';
import { store } from '@/data/store/store';

/** Feeds the progress bar in a node with how far the work of the screen is. */
export const useLoadingProgressBar: DataHook = (node) => {
  const progressPercentage = useTracked((get) => get('localState.loadingProgress'));
  useEffect(() => () => void store.dispatch(setLoadingProgress(0)), []);
  const bar = node.subComponents?.[0];
  const duration = progressPercentage === 100 ? 300 : 2000;
  const subComponents = bar && [withAttributes(bar, { progressPercentage, duration })];
  return { itemData: { ...node, subComponents } };
};
