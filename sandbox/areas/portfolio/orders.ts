import { node } from '@/core/nodes';
import type { Area } from '../../server/area';
import { boostedOrders } from './boostedOrders';
import { coinOrders } from './coinOrders';
import { otherOrders } from './otherOrders';
import { shareOrders } from './shareOrders';

/** The app fills the two tabs by itself. */
const frame: Area = { pages: { getOrderAndHistoryLayout: [node('tabContainer')] } };

export const orders: readonly Area[] = [frame, boostedOrders, coinOrders, otherOrders, shareOrders];
