import { button, note } from '@/core/nodes';
import { line, outcome, page, section, tile } from '../../parts';
import { type Answer, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { buyFund, fundNamed, fundOrdersOf } from '../../world/fundOrders';
import { isInForce, mandatesOf } from '../../world/mandates';
import { rupees } from '../../world/market';
import { carryOut } from '../../world/payments';
import { asking, bankName, ended, RESULT, small } from './mandateParts';

interface Plan {
  /** The fund's symbol. */
  scheme?: string;
  amount?: number;
  /** Day of the month. */
  installment_day?: number;
  paymentFlow?: boolean;
}

/** A new SIP is paid by the mandate that the user has already. */
export function confirm({ params = {} }: { params?: { routeParams?: Plan } }, caller: Caller): PageAnswer {
  const { scheme, amount = 0, installment_day: day, paymentFlow } = params.routeParams ?? {};
  return asking(
    'Confirm your SIP',
    'confirmAutopayBottomsheet_main',
    {
      entry: 'confirmAutopayBottomSheet',
      title: 'Leave without the SIP?',
      words: 'Nothing is ordered yet.',
      stay: 'Stay',
    },
    section(
      fundNamed(scheme).name,
      tile(
        line('Each month', rupees(amount, 0)),
        ...(day ? [line('Day', String(day))] : []),
        line('From', bankName(signedIn(caller))),
      ),
      note('Your bank pays for it by the auto-pay that you have.'),
    ),
    button(`Start with ${rupees(amount, 0)}`, {
      name: 'callAPI',
      params: {
        queries: [
          {
            name: 'payByMandate',
            type: 'mutation',
            variables: { scheme, amount, installment_day: day, paymentFlow },
          },
        ],
      },
    }),
  );
}

/** Begins a plan with its first instalment, which the bank pays at once. */
export const payByMandate: Answer = ({ params = {} }: { params?: Plan }, caller) => {
  const account = signedIn(caller);
  const { scheme: symbol = '', amount = 0, installment_day: day, paymentFlow } = params;
  if (!mandatesOf(account).some(isInForce)) throw new Refusal(400, 'Please set up auto-pay first');
  const { order, payment } = buyFund(account, { symbol, amount, way: 'BANK', isFromPlan: true, day });
  carryOut(payment);
  const shown = { order: order.id, autoPayParams: { paymentFlow } };
  return { callback: { functionName: 'goToPage', callbackParams: { page: RESULT, params: shown } } };
};

export function started({ params = {} }: { params?: { order?: string } }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const order = fundOrdersOf(account).find(({ id }) => id === params.order);
  const orders = small('You find it among your orders.');
  if (!order) return ended(page('Your SIP', section('Nothing to see here')), orders);
  const figures = tile(
    line('Fund', fundNamed(order.symbol).name),
    line('Each month', rupees(order.amount, 0)),
    line('From', bankName(account)),
  );
  if (order.state === 'DONE')
    return ended(
      page('Your SIP', outcome('Your SIP has begun'), figures),
      small('Your bank pays the next ones by itself.'),
    );
  const title = order.state === 'FAILED' ? 'Your bank has not paid' : 'Your bank is at it';
  return ended(page('Your SIP', section(title, figures)), orders);
}
