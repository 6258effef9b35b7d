import type { Area } from '../../server/area';

export const usOrders: Area = {};
