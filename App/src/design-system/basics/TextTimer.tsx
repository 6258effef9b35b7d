import type { SharedValue } from 'react-native-reanimated';
import { widget } from '@/design-system/frame/widget';
import { SharedText } from './SharedText';
import { Text, type TextProps } from './Text';

export interface TextTimerProps extends TextProps {
  isTimerComplete?: boolean;
  /** What is left, in words. Whoever keeps the time writes it. */
  progressText: SharedValue<string>;
  /** Shown until the first word of that. */
  value?: string;
}

/** The time that is left; after the end its children. */
export const TextTimer = widget<TextTimerProps>(
  'TextTimer',
  {},
  ({ isTimerComplete, progressText, value, children, ...look }) =>
    isTimerComplete ? (
      <Text {...look}>{children}</Text>
    ) : (
      <SharedText {...look} sharedValue={progressText} value={value} />
    ),
);
