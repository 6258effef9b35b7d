import { fragment } from '@/core/layout';
import { BottomSheet } from './BottomSheet';
import { Toast } from './Toast';

export const sheets = fragment({
  components: {
    bottomSheet: () => BottomSheet,
    toast: () => Toast,
  },
});
