import type { Action } from '@/core/layout';
import { isSame, readPath } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { flawOf, type Nominee, nominees, type ShareWords, withEqualShares } from './nominees';

/** The state of the sheet that asks before a nominee is removed, while it is closed. */
export const NOBODY = { id: null, showBottomSheet: false };

/** The nominees who were removed since the user began to edit the list. */
const removed = () => (entries().nomineeListDelete ?? []) as readonly Nominee[];

/** Whether the shares are right: one for each nominee, and 100% in total. Otherwise the user is told what is wrong. */
export function areSharesFine(words?: ShareWords): boolean {
  const flaw = flawOf(
    // a nominee without a share has none
    nominees().map(({ percentage }) => Number(percentage) || 0),
    words,
  );
  if (flaw !== undefined) showNotificationToast('error', flaw);
  return flaw === undefined;
}

const keepChanges = () => setEntries({ nomineeListEdit: false, nomineeListDelete: [] });

/** Starts editing the list, or ends it if the shares are right. */
export const editNomineeDetails: Action<{ errorMessage?: ShareWords }> = ({ params }) => {
  if (!entries().nomineeListEdit) setEntries({ nomineeListEdit: true });
  else if (areSharesFine(params.errorMessage)) keepChanges();
};

/** Ends editing, and restores the nominees who were removed meanwhile. */
export function undoChanges() {
  if (removed().length) setEntries({ nomineeList: withEqualShares([...nominees(), ...removed()]) });
  keepChanges();
}

/** Removes the nominee about whom the sheet has asked, if the user has said yes. */
export function answerRemoval(isWanted: boolean) {
  const id = readPath(entries().deleteNominee, 'id');
  const gone = nominees().find((nominee) => isSame(nominee.id, id));
  setEntries({ deleteNominee: NOBODY });
  if (!isWanted || !gone) return;
  setEntries({
    nomineeList: withEqualShares(nominees().filter((nominee) => nominee !== gone)),
    nomineeListDelete: [...removed(), gone],
  });
}
