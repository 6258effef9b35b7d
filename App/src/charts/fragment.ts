import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';

export const charts = fragment({
  components: later(
    () => import('./widgets'),
    ['assetGraph', 'assetIEGraph', 'barChart', 'profileAnalysisPieChart', 'profileAnalysisPieChartItem'],
  ),
});
