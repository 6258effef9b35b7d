import { fragment } from '@/core/layout';
import { openItemSheet } from '@/features/shared/itemSheet';
import { useHighLowStatistics } from './highLow';

export const market = fragment({
  hooks: {
    todayHighStat: useHighLowStatistics,
    todayLowStat: useHighLowStatistics,
  },
  changes: {
    deletePriceAlert: ({ symbol, id }) => openItemSheet({ name: symbol, id }),
    ltpInfoBottomSheet: openItemSheet,
  },
});
