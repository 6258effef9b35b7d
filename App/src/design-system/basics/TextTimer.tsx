import type { SharedValue } from 'react-native-reanimated';
import { widget } from '@/design-system/frame/widget';
import { SharedText } from './SharedText';
import { Text, type TextProps } from './Text';

export interface TextTimerProps extends TextProps {
  isTimerComplete?: boolean;
  /** The remaining time as a text. The owner counts the time and sets this value. */
  progressText: SharedValue<string>;
  /** Shown until `progressText` first changes. */
  value?: string;
}

/** Shows the remaining time, and its children when the time is up. */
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
