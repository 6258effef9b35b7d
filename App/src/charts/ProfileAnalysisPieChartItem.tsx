import { widget } from '@/design-system/frame/widget';

export interface ProfileAnalysisPieChartItemProps {
  label: string;
  value: number;
}

/** One slice. It draws nothing: the chart around it reads its properties. */
export const ProfileAnalysisPieChartItem = widget<ProfileAnalysisPieChartItemProps>(
  'ProfileAnalysisPieChartItem',
  { fetched: { label: 'text', value: 'number' } },
  () => null,
);
