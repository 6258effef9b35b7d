import { useEffect } from 'react';
import { replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOnReturn } from '@/core/react/focus';
import type { AnyRecord } from '@/core/records';
import { isOperationName, layoutOperation, layoutResultQuery } from '@/data/catalogue/layoutOperation';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { leaveStaking, useStakingFlow } from './flow';

interface StepParams {
  symbol?: string;
  /** Another coin has been chosen on a later page. */
  symbolUpdated?: boolean;
  /** The query that answers with the page. */
  queryDetails?: { name?: string; params?: AnyRecord };
}

declare module '@/core/navigation/routes' {
  interface Routes {
    STAKING_TRADE_FORM: StepParams;
    STAKING_PREVIEW: StepParams;
    STAKING_SUCCESS: StepParams;
  }
}

type StepProps = ScreenProps<'STAKING_TRADE_FORM' | 'STAKING_PREVIEW' | 'STAKING_SUCCESS'>;

/** A step of a stake, for which the step before it names the query. */
function useStep(
  { params: { symbol, queryDetails = {} } = {} }: StepProps['route'],
  pageQuery = (queryName: string) => layoutOperation('query', queryName),
) {
  useStakingFlow();
  const { name, params } = queryDetails;
  const isNamed = isOperationName(name);
  useEffect(() => {
    if (!isNamed) replace('STAKING_HOME');
  }, [isNamed]);
  return useServerPage({
    document: pageQuery(isNamed ? name : 'getNothing'),
    variables: { params: { symbol, ...params } },
    skip: !isNamed,
  });
}

export function StakingTradeForm({ route }: StepProps) {
  const page = useStep(route);
  useOnReturn(() => route.params?.symbolUpdated && page.refresh('changed'));
  return <PageView page={page} />;
}

export function StakingPreview({ route }: StepProps) {
  const page = useStep(route);
  useOnReturn(() => page.refresh('changed'));
  return <PageView page={page} />;
}

/** The result of a stake. Back skips the form, because the stake is confirmed. */
export function StakingSuccess({ route }: StepProps) {
  const page = useStep(route, layoutResultQuery);
  useEffect(() => holdingsHaveChanged('CRYPTO'), []);
  const { layout } = page;
  return (
    <>
      <BackGuard disabled={!!layout} onBackHandler={leaveStaking} />
      <PageView page={page} header={!layout && <PageHeader onBack={leaveStaking} />} isPart />
    </>
  );
}
