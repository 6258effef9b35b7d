import type { AnyRecord } from '@/core/records';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';

/** Shows a reward that waits to be scratched free, or puts it away. */
export function turnScratchCard({ additionalData }: AnyRecord) {
  put('rewards', { additionalData: additionalData as never });
  put('rewards', { isModalVisible: !store.getState().rewards.isModalVisible });
}
