import type { Area } from '../../server/area';
import { identity } from './identity';
import { payment } from './payment';
import { told } from './told';

export const outsideServices: readonly Area[] = [identity, payment, told];
