import type { Area } from '../../server/area';

export const account: Area = {};
