import type { TextInput } from 'react-native';

/**
 * Called with a field whose text has just been changed by the user, and may be changed again by the app. A phone then
 * keeps the caret as far from the end as it was.
 */
export function keepCaret(_field: TextInput | null): void {}
