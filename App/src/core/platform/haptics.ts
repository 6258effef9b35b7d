import * as Haptics from 'expo-haptics';
import { own } from '@/core/records';

const patterns = {
  soft: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Soft),
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};
export type Haptic = keyof typeof patterns;

/** Does nothing on a device without haptics, and never fails. */
export function hapticFeedback(type: Haptic): void {
  own(patterns, type)?.().catch(() => {});
}
