/*
 * Shows the outcome of a deposit payment: a sign picked by `orderStatus`, with the server's
 * feedback page inside the result screen. Two requests run independently: one about the payment's
 * status, whose answer is not used here, and one for the layout. Closing the page ends the flow
 * and opens the deposits.
 */
import { useEffect } from 'react';
import { trades } from '@/content/animations/trades';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import type { ScreenProps } from '@/core/navigation/routes';
import { useFocused } from '@/core/react/focus';
import { useFirstPlay } from '@/core/react/useFirstPlay';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { GET_FD_FEEDBACK_LAYOUT, GET_FD_PAYMENT_STATUS } from '@/data/catalogue/fixedDeposits';
import { ask } from '@/data/graphql/ask';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { ResultScreen } from '@/features/shared/orders/ResultScreen';
import { openPlace, placesToLook } from '@/features/shared/outcome/placesToLook';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

interface ResultParams extends AnyRecord {
  orderId?: number | string;
  orderStatus?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    FD_FEEDBACK: ResultParams;
  }
}

const FLOW = 'trade';

function leave() {
  leaveFlow(FLOW);
  return openPlace(placesToLook.deposits);
}

/** Tells how the payment for a deposit has ended. */
export function ResultPage({ route: { params = {} } }: ScreenProps<'FD_FEEDBACK'>) {
  useFlow(FLOW);
  // A missing or non-numeric id becomes NaN, which is falsy, so the status request is skipped.
  const orderId = Number(params.orderId);
  // this request makes the backend check how the payment has ended
  useEffect(() => {
    if (orderId) void attempt(() => ask(GET_FD_PAYMENT_STATUS, { orderId }));
  }, [orderId]);
  const page = useServerPage({ document: GET_FD_FEEDBACK_LAYOUT, variables: { params } });

  const isFocused = useFocused();
  // The returned cleanup runs when the page loses focus or unmounts, so the holdings are reported
  // as changed on the way out, not on arrival.
  useEffect(() => (isFocused ? () => holdingsHaveChanged('FIXED_DEPOSIT') : undefined), [isFocused]);

  const play = useFirstPlay();
  return (
    <ResultScreen
      sign={trades[params.orderStatus === 'FAILED' ? 'failure' : 'success']}
      play={play}
      onClose={leave}
      nodes={page.layout?.nodes}
    >
      <PageView page={page} isPart />
    </ResultScreen>
  );
}
