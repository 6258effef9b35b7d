import type { View } from 'react-native';

/** A finger on the view scrolls nothing while `isHeld` says so. A phone sees to that by itself. */
export const holdPage = (_view: View, _isHeld: () => boolean) => () => {};
