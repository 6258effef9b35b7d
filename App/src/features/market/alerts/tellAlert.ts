import { showToast } from '@/design-system/sheets/toasts';

export const tellAlert = (done: 'created' | 'deleted') =>
  showToast({
    type: 'action',
    topOffset: 70,
    visibilityTime: 2000,
    props: { title: `Price alert successfully ${done}`, iconName: 'circled_info_white' },
  });
