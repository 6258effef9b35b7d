import { withoutNull } from '@/core/withoutNull';
import { Storage } from './storage';

/** Keeps data of the backend on the device. JSON would leave out empty fields, which may empty others: null stands for them. */
export const keepData = (key: string, data: unknown) =>
  Storage.writeJson(key, data, (_, value) => (value === undefined ? null : value));

export const keptData = <T>(key: string): T | undefined => withoutNull(Storage.readJson<T>(key));
