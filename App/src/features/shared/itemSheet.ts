import type { AnyRecord } from '@/core/records';
import { toggleBottomSheet } from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';

/** Opens the sheet of an item on the page that shows it. */
export const openItemSheet = ({ name, id }: AnyRecord) =>
  void store.dispatch(
    toggleBottomSheet({
      showBottomSheet: true,
      name: name as string | undefined,
      id: id as string | number | undefined,
    }),
  );
