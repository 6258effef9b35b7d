import { fragment } from '@/core/layout';
import { ifRead } from '@/design-system/frame/usePress';
import { cancelSip } from './cancelSip';
import { useComplaintsSheet, useComplaintsTimer } from './complaints';
import { routes } from './routes';
import { useSipFacts, useSipPicture, useSipSheet } from './sheet';

export const sips = fragment({
  routes,
  actions: { cancelSip: ifRead(cancelSip) },
  hooks: {
    mfComplaintsBottomSheet: useComplaintsSheet,
    mfComplaintsBottomSheetCloseTimer: useComplaintsTimer,
    mfManageSipBottomSheet: useSipSheet,
    mfManageSipBottomSheetFundData: useSipFacts,
    mfManageSipBottomSheetFundImage: useSipPicture,
  },
});
