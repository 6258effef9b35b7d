import { put } from '@/data/store/put';
import { store } from '@/data/store/store';

export const updateExitLoadBottomSheet = () =>
  put('assets', { exitLoadBottomSheet: !store.getState().assets.exitLoadBottomSheet });
