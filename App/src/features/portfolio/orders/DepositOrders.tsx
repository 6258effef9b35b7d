/*
 * Lists the user's fixed deposit orders, five to a page. The paging hook gets a load function that
 * turns a position into one page and the position of the next, and OrderRows draws the result and
 * asks for more.
 */
import { readPath } from '@/core/records';
import { GET_FD_ORDERS } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { useStore } from '@/data/store/useStore';
import { FDInvestmentCard, type FDInvestmentCardProps } from '@/features/portfolio/holdings/FDInvestmentCard';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { noClosedOrders, noOpenOrders } from './noOrders';
import { listIn } from './numberedPages';
import { OrderRows } from './OrderRows';
import { usePagedOrders } from './usePagedOrders';

type DepositOrder = FDInvestmentCardProps['orderData'] & { id?: string };

const PAGE = 5;
/**
 * Orders without an id are told apart by their whole content, so two of them with equal fields
 * share a key.
 */
const idOf = (order: DepositOrder) => order.id ?? JSON.stringify(order);

interface DepositOrdersProps {
  view: 'OPEN' | 'HISTORY';
}

/** The user's open or finished orders for fixed deposits. */
export function DepositOrders({ view }: DepositOrdersProps) {
  useFreshHoldings('FIXED_DEPOSIT');
  const list = usePagedOrders({
    question: view,
    dependsOn: useStore(({ user }) => user.fixedDepositPortfolioData),
    idOf,
    load: async (signal, from: number | undefined) => {
      const params = { view, pageNo: from ?? 1, pageSize: PAGE };
      const answer = await ask(GET_FD_ORDERS, { params }, { signal });
      const orders = listIn<DepositOrder>(readPath(answer, 'data.orders'));
      const next = Number(readPath(answer, 'data.next_page_number'));
      // Paging ends after a short page, or when the next number does not move forward. Five orders
      // on page 1 with next 2 lead to page 2; four orders, or a number that parses to NaN, end the
      // list.
      return { orders, next: orders.length < PAGE || !(next > params.pageNo) ? undefined : next };
    },
  });
  return (
    <OrderRows
      list={list}
      idOf={idOf}
      height={180}
      nothing={view === 'OPEN' ? noOpenOrders : noClosedOrders}
      draw={(orderData) => <FDInvestmentCard orderData={orderData} page="Orders & History" />}
    />
  );
}
