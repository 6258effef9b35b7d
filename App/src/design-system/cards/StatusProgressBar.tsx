import { Box } from '@/design-system/basics/Box';
import { ProgressBar, type ProgressBarProps } from '@/design-system/basics/ProgressBar';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { margins } from '@/design-system/theme/spacing';
import type { MarginKey, PaddingKey } from '@/design-system/theme/vocabulary';

export interface StatusProgressBarProps
  extends Pick<ProgressBarProps, 'duration' | 'height' | 'backgroundColor'> {
  label: string;
  value: string;
  /** In percent. */
  progressValue: number;
  progressColor?: ProgressBarProps['color'];
  spacingBetween?: MarginKey;
  px?: PaddingKey;
  py?: PaddingKey;
}

/** A share of a whole, as a figure and as a bar. */
export const StatusProgressBar = widget<StatusProgressBarProps>(
  'StatusProgressBar',
  {
    required: ['label', 'value', 'progressValue'],
    fetched: { label: 'text', value: 'text', progressValue: 'number' },
  },
  ({ label, value, progressValue, progressColor, spacingBetween = '3b', px, py, ...bar }) => (
    <Box px={px} py={py} style={{ gap: margins[spacingBetween] }}>
      <Box flexDirection="row" alignItems="center" style={{ gap: 12 }}>
        <Box flex={1}>
          <Text variant="label1" numberOfLines={1}>
            {label}
          </Text>
        </Box>
        <Text variant="label1">{value}</Text>
      </Box>
      <ProgressBar
        progressPercentage={progressValue}
        color={progressColor}
        backgroundColor={bar.backgroundColor}
        height={bar.height}
        duration={bar.duration}
        accessibilityLabel={label}
      />
    </Box>
  ),
);
