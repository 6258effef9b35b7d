import type { Area } from '../../server/area';

export const inbox: Area = {};
