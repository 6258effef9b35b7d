import { useEffect, useEffectEvent, useState } from 'react';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { navigate, rootState } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { type AnyRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { GET_MANDATE_LAYOUT, UPDATE_MANDATE_CALLBACK } from '@/data/catalogue/funds';
import { send } from '@/data/graphql/send';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { holdingsHaveChanged, holdingsWillChange } from '@/features/shared/balances/holdings';
import { fundOrder, openPlace } from '@/features/shared/outcome/placesToLook';
import { ServerPage } from '@/sdui/page/ServerPage';
import { loadMandates } from './mandates';
import { FLOW } from './useVisit';

interface ResultParams extends AnyRecord {
  /** How the bank's page has ended. */
  status?: string;
  /** The mandate that the user was asked to authorise there. */
  mandate_id?: number;
  /** The id of the order for the first instalment. */
  order?: string | number;
  autoPayParams?: { paymentFlow?: boolean };
}

declare module '@/core/navigation/routes' {
  interface Routes {
    MUTUAL_FUNDS_AUTOPAY_FEEDBACK_SCREEN: ResultParams;
  }
}

async function report({ mandate_id, status = 'Unknown' }: ResultParams) {
  const id = mandate_id ?? (await loadMandates())[0]?.mandate_id;
  if (!id) return;
  const told = { mandate_id: id, callback_status: status, failure_reason: '' };
  await attempt(() => send(UPDATE_MANDATE_CALLBACK, told, { mayBeEmpty: true }));
  await loadMandates();
}

function isAfterConfirmation(key: string) {
  const routes = rootState()?.routes ?? [];
  const below = routes[routes.findIndex((route) => route.key === key) - 1];
  return below?.name === 'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN';
}

const body = { stickyFooterIndex: 2 };

/** The result of setting up a mandate, or of starting a plan that is paid by one. */
export function AutopayResult({
  route: { key, params = {} },
}: ScreenProps<'MUTUAL_FUNDS_AUTOPAY_FEEDBACK_SCREEN'> & { route: { key: string } }) {
  useFlow(FLOW);
  const [isForPlan] = useState(() => isAfterConfirmation(key));
  const tell = useEffectEvent(() => void attempt(() => report(params)));
  useEffect(() => tell(), []);
  useEffect(() => {
    if (!isForPlan) return;
    holdingsHaveChanged('MUTUAL_FUNDS');
    holdingsWillChange('MUTUAL_FUNDS');
  }, [isForPlan]);

  const leave = () => {
    leaveFlow(FLOW);
    if (!isForPlan) return undefined;
    return readPath(params, 'autoPayParams.paymentFlow')
      ? openPlace(fundOrder(params.order))
      : navigate('MF_MANAGE_SIP');
  };
  const pageName = isForPlan ? 'MFConfirmAutopayFeedbackScreen' : 'MFAutopayFeedbackScreen';
  return (
    <>
      <BackGuard onBackHandler={leave} isForPage />
      <ServerPage request={{ document: GET_MANDATE_LAYOUT, variables: { pageName, params } }} body={body} />
    </>
  );
}
