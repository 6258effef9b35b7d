import type { Area } from '../../server/area';

export const mandates: Area = {};
