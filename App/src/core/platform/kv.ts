import { createMMKV } from 'react-native-mmkv';

interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): unknown;
  clearAll(): void;
}

/** Texts kept on the device, read and written at once. */
export const kv: KeyValueStore = createMMKV();
