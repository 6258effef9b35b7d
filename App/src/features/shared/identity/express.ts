import { readPath } from '@/core/records';
import { entries } from '@/data/store/entries';
import { type RootState, store } from '@/data/store/store';
import type { ReadEntry } from '@/data/store/useStore';

// Components hand these to `useStore`; elsewhere they are called without arguments.

/** Whether the user proves their identity by the Aadhaar, and not by pictures of documents. */
export const isExpress = ({ user }: RootState = store.getState()) =>
  user.userInfo.additional_data?.activeKycFlow === 'Express';

const entryNow: ReadEntry = (path = '') => readPath(entries(), path);

/** Whether such a user also takes part in the experiment that saves their bank account without a further check. */
export const isExpressFirst = (state?: RootState, entry = entryNow) =>
  entry('xpData.kycDigioFirst.exptag') === 'kycDigioFirst' && isExpress(state);
