import { fragment } from '@/core/layout';
import { cancelSip } from './cancelSip';
import { useComplaintsSheet, useComplaintsTimer } from './complaints';
import { routes } from './routes';
import { useSipFacts, useSipPicture, useSipSheet } from './sheet';

export const sips = fragment({
  routes,
  actions: { cancelSip },
  hooks: {
    mfComplaintsBottomSheet: useComplaintsSheet,
    mfComplaintsBottomSheetCloseTimer: useComplaintsTimer,
    mfManageSipBottomSheet: useSipSheet,
    mfManageSipBottomSheetFundData: useSipFacts,
    mfManageSipBottomSheetFundImage: useSipPicture,
  },
});
