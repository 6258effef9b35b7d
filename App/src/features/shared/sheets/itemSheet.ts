import { textOf } from '@/core/expressions/values';
import type { AnyRecord } from '@/core/records';
import { put } from '@/data/store/put';

/** Opens the sheet of an item on the page that shows it. */
export const openItemSheet = ({ name, id }: AnyRecord) =>
  put('bottomSheet', {
    showBottomSheet: true,
    name: textOf(name ?? ''),
    id: id as string | number | undefined,
  });
