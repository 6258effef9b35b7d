import { textOf } from '@/core/expressions/values';
import type { AnyRecord } from '@/core/records';
import { put } from '@/data/store/put';

/** Opens a sheet of the current page by its name and the id of an item. */
export const openItemSheet = ({ name, id }: AnyRecord) =>
  put('bottomSheet', {
    showBottomSheet: true,
    name: textOf(name ?? ''),
    id: id as string | number | undefined,
  });
