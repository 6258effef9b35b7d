export { BarChart as barChart } from './BarChart';
export { ProfileAnalysisPieChart as profileAnalysisPieChart } from './ProfileAnalysisPieChart';
export { ProfileAnalysisPieChartItem as profileAnalysisPieChartItem } from './ProfileAnalysisPieChartItem';
