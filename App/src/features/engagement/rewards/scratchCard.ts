import { type AnyRecord, isRecord } from '@/core/records';
import { put } from '@/data/store/put';
import { rewards } from '@/data/store/rewards';
import { store } from '@/data/store/store';

/** A card as the page expects it. What is neither text nor number counts as missing. */
const cardIn = (sent: unknown) => {
  const known = Object.entries(isRecord(sent) ? sent : {}).filter(([, value]) =>
    ['string', 'number'].includes(typeof value),
  );
  const texts = Object.fromEntries(known.map(([name, value]) => [name, String(value)]));
  return { ...rewards.additionalData, ...texts };
};

/** Opens a scratch card, or closes the open one. */
export function turnScratchCard({ additionalData }: AnyRecord) {
  const { isModalVisible } = store.getState().rewards;
  put('rewards', { additionalData: cardIn(additionalData), isModalVisible: !isModalVisible });
}
