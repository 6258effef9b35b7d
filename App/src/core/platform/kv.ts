import { createMMKV } from 'react-native-mmkv';

/** Texts kept on the device, read and written at once. In a browser they lie in its local storage. */
export const kv = createMMKV();
