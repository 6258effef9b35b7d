export { PagedNodes as paginationListContainer } from './indian/PagedNodes';
export { ShareOrderCard as ieOrderCard } from './indian/ShareOrderCard';
export { ShareOrders as ieOrderHistory } from './indian/ShareOrders';
export {
  ClosedOrder as closedOrder,
  OpenOrder as openOrder,
  OrdersTab as orders,
  UsStockClosedOrder as usStockClosedOrder,
  UsStockOpenOrder as usStockOpenOrder,
} from './OrdersTab';
