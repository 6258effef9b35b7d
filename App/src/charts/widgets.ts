export { BarChart as barChart } from './BarChart';
export { AssetGraph as assetGraph } from './graphs/AssetGraph';
export { StockGraph as assetIEGraph } from './graphs/StockGraph';
export { ProfileAnalysisPieChart as profileAnalysisPieChart } from './ProfileAnalysisPieChart';
export { ProfileAnalysisPieChartItem as profileAnalysisPieChartItem } from './ProfileAnalysisPieChartItem';
