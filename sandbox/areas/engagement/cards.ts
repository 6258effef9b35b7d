import type { Area } from '../../server/area';

export const cards: Area = {};
