import { withoutNull } from '@/core/withoutNull';
import { Storage } from './storage';

/** An answer of the backend that the device keeps. Older versions of the app have kept theirs with null. */
export const keptAnswer = <T = unknown>(key: string): T | undefined => withoutNull(Storage.readJson<T>(key));
