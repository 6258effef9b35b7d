import { fragment } from '@/core/layout';
import { ProfileAnalysisPieChartItem } from './ProfileAnalysisPieChartItem';

export const charts = fragment({
  components: {
    profileAnalysisPieChartItem: () => ProfileAnalysisPieChartItem,
  },
});
