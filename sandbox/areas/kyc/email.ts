import type { Area } from '../../server/area';

export const email: Area = {};
