import type { View } from 'react-native';

/** Keeps the page still under a finger on the view while `isHeld` returns true. On a phone there is nothing to do. */
export const holdPage = (_view: View, _isHeld: () => boolean) => () => {};
