export interface ProfileAnalysisPieChartItemProps {
  label: string;
  value: number;
}

/** One slice. It draws nothing: the chart around it reads its properties. */
export const ProfileAnalysisPieChartItem = (_: ProfileAnalysisPieChartItemProps) => null;
