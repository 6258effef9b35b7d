import { fragment } from '@/core/layout';
import { BottomSheet } from './BottomSheet';
import { CountdownTimerText } from './CountdownTimer';
import { Lottie } from './Lottie';
import { ScreenBody } from './ScreenBody';
import { Stack } from './Stack';
import { Toast } from './Toast';

export const containers = fragment({
  components: {
    bottomSheet: () => BottomSheet,
    countdownTimerText: () => CountdownTimerText,
    listContainer: () => Stack,
    lottie: () => Lottie,
    rnListContainer: () => Stack,
    rnViewHOC: () => ScreenBody,
    stackContainer: () => Stack,
    toast: () => Toast,
    viewHOC: () => ScreenBody,
  },
});
