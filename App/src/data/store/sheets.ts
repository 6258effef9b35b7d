import type { AnyRecord } from '@/core/records';
import { bottomSheet } from './bottomSheet';
import { put } from './put';

/** Shows a sheet above every page, or on the page that sees its name. */
export const openBottomSheet = (currentBottomSheet: string) => put('bottomSheet', { currentBottomSheet });

/** Opens a sheet above every page, with data for its content. An open sheet of an item closes. */
export const openBottomSheetWith = (
  currentBottomSheet: string,
  data: { payloadData?: AnyRecord; queryParams?: AnyRecord },
) => put('bottomSheet', { ...bottomSheet, ...data, currentBottomSheet });

/** What the sheet was about stays: the user still sees it for a moment. */
export const closeBottomSheet = () => put('bottomSheet', { currentBottomSheet: '', showBottomSheet: false });
