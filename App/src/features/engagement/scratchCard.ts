import type { AnyRecord } from '@/core/records';
import { setModalVisible, setRewardsData } from '@/data/store/rewards';
import { store } from '@/data/store/store';

/** Shows a reward that waits to be scratched free, or puts it away. */
export function turnScratchCard({ additionalData }: AnyRecord) {
  store.dispatch(setRewardsData(additionalData as never));
  store.dispatch(setModalVisible(!store.getState().rewards.isModalVisible));
}
