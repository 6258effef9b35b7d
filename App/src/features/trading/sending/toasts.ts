/*
 * Shows short positive toasts, which vanish after 2000 milliseconds, such as the one for a saved
 * address.
 */
import { showToast } from '@/design-system/sheets/toasts';

export const showGreenToast = (title: string) =>
  showToast({
    type: 'positive',
    topOffset: 100,
    visibilityTime: 2000,
    props: { title, iconName: 'circled_info_white' },
  });

export const tellAdded = () => showGreenToast('Address Added Succesfully');
