import { useEffect } from 'react';
import { useFlow } from '@/core/navigation/flow';
import { useAnswer } from '@/core/react/useAnswer';
import { attempt } from '@/core/telemetry/attempt';
import { MF_ERROR_LAYOUT, MF_SUCCESS_LAYOUT } from '@/data/catalogue/funds';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { loadMandates } from '@/features/funds/mandates/mandates';
import { ServerPage } from '@/sdui/page/ServerPage';
import type { PageRequest } from '@/sdui/page/useServerPage';
import { FLOW, leaveAccountOpening } from './flow';
import { loadInvestor } from './investor';
import { log } from './log';

function Result<V extends object>({ request }: { request: PageRequest<V> }) {
  useFlow(FLOW);
  return (
    <>
      <BackGuard onBackHandler={leaveAccountOpening} isForPage />
      <ServerPage request={request} />
    </>
  );
}

async function findOut() {
  await loadInvestor();
  void attempt(loadMandates);
}

/**
 * The page after the last step to an account for mutual funds. It loads the user's state again, because they may now be
 * able to invest.
 */
export function AccountOpened() {
  const investor = useAnswer('investor', findOut, { repeats: true });
  useEffect(() => log('Account Created Successfully'), []);
  const params = useStore(({ user }, entry) => ({
    mf_workflow_status: user.MFKYCData.mf_workflow_status,
    version: entry('disableMFRiskProfile') ? 'v2' : 'v1',
  }));
  const skip = !investor.isCurrent && !investor.hasFailed;
  return <Result request={{ document: MF_SUCCESS_LAYOUT, variables: { params }, skip }} />;
}

const failure = { document: MF_ERROR_LAYOUT, variables: {} };

/** The page for a step that has failed outside the app, or when the next step could not be loaded. */
export const AccountNotOpened = () => <Result request={failure} />;
