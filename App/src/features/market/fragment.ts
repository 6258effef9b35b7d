import { fragment } from '@/core/layout';
import { useHighLowStatistics } from './highLow';

export const market = fragment({
  hooks: {
    todayHighStat: useHighLowStatistics,
    todayLowStat: useHighLowStatistics,
  },
});
