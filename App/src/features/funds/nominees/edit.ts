import type { Action } from '@/core/layout';
import { readPath } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { flawOf, type Nominee, nominees, type ShareWords, withEqualShares } from './nominees';

/** Nobody is to be removed, and no sheet asks about that. */
export const NOBODY = { id: null, showBottomSheet: false };

/** Those who were removed since the user has begun to change the list. */
const removed = () => (entries().nomineeListDelete ?? []) as readonly Nominee[];

/** Whether everything is shared out. Otherwise the user is told. */
export function areSharesFine(words?: ShareWords): boolean {
  const flaw = flawOf(
    nominees().map(({ percentage }) => Number(percentage)),
    words,
  );
  if (flaw !== undefined) showNotificationToast('error', flaw);
  return flaw === undefined;
}

const keepChanges = () => setEntries({ nomineeListEdit: false, nomineeListDelete: [] });

/** Begins to change the list, or ends that if everything is shared out. */
export const editNomineeDetails: Action<{ errorMessage?: ShareWords }> = ({ params }) => {
  if (!entries().nomineeListEdit) setEntries({ nomineeListEdit: true });
  else if (areSharesFine(params.errorMessage)) keepChanges();
};

/** Takes back whatever was removed since then. */
export function undoChanges() {
  if (removed().length) setEntries({ nomineeList: withEqualShares([...nominees(), ...removed()]) });
  keepChanges();
}

/** Removes the nominee about whom the sheet has asked, if the user has said yes. */
export function answerRemoval(isWanted: boolean) {
  const id = readPath(entries().deleteNominee, 'id');
  const gone = nominees().find((nominee) => nominee.id === id);
  setEntries({ deleteNominee: NOBODY });
  if (!isWanted || !gone) return;
  setEntries({
    nomineeList: withEqualShares(nominees().filter((nominee) => nominee !== gone)),
    nomineeListDelete: [...removed(), gone],
  });
}
