import type { Area } from '../../server/area';

export const orders: Area = {};
