import { useEffect, useEffectEvent } from 'react';
import { getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { navigate } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useTicket } from '@/core/navigation/ticket';
import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { OutcomePage } from '@/features/shared/outcome/OutcomePage';
import type { Withdrawal } from '@/features/shared/outcome/withdrawByPage';
import { ServerPage } from '@/sdui/page/ServerPage';

interface ResultParams extends AnyRecord {
  asset?: string;
  assetClass?: string;
  amount?: string | number;
  depositAmount?: string | number;
  /** Such as "deposit". */
  flowType?: string;
  /** How many screens going back closes, this one included. */
  screenPopCount?: number | string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    SUCCESS: ResultParams;
  }
}

function useLogged({ asset, assetClass, amount, depositAmount = '', flowType = '' }: ResultParams) {
  const log = useEffectEvent(() =>
    logService({
      name: 'Deposit success screen shown',
      tenant: getAssetClassEventLogTenant(asset ?? assetClass),
      allProperties: {
        amount: amount ?? String(depositAmount),
        assetClass: asset ?? assetClass,
        page: flowType,
      },
    }),
  );
  useEffect(() => log(), []);
}

function Withdrawn({ asset, params, flow, about, page }: Withdrawal) {
  useFlow(flow);
  useLogged({ ...params, asset, flowType: 'withdraw' });
  return (
    <>
      <BackGuard onBackHandler={about.leave} isForPage />
      <OutcomePage page={page} about={about} waiting="Withdrawing your money" />
    </>
  );
}

const FLOW = 'result';
const body = { stickyFooterIndex: 1 };

function Result(params: ResultParams) {
  const { asset, amount = '', flowType = '', screenPopCount } = params;
  useFlow(FLOW);
  useLogged(params);
  const beneath = Math.max(0, Number(screenPopCount ?? 0) - 1) || 0;
  return (
    <>
      <BackGuard onBackHandler={() => leaveFlow(FLOW, beneath)} isForPage />
      <ServerPage
        request={{
          document: GET_LAYOUT,
          variables: { pageName: 'success', params: { ...params, amount, flowType } },
          tenant: asset === 'MUTUAL_FUNDS' ? asset : 'CRYPTO',
        }}
        body={body}
      />
    </>
  );
}

/** Leads home when a link or a reload opens the page of a withdrawal: that must not withdraw money. */
function Nothing() {
  useEffect(() => navigate('HOME'), []);
  return null;
}

/** Shows how a payment or a withdrawal has ended. */
export function ResultPage({ route: { params = {} } }: ScreenProps<'SUCCESS'>) {
  const withdrawal = useTicket('withdrawal');
  if (withdrawal) return <Withdrawn {...withdrawal} />;
  return /withdraw/i.test(String(params.flowType)) ? <Nothing /> : <Result {...params} />;
}
