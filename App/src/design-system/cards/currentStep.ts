import { Platform } from 'react-native';

/** Tells a screen reader which of several steps the user has reached. Phones know no current step, but a selected one. */
export const asStep = (isCurrent: boolean) =>
  Platform.OS === 'web'
    ? { 'aria-current': isCurrent ? 'step' : undefined }
    : { accessible: true, 'aria-selected': isCurrent };
