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

function Result({ request }: { request: PageRequest }) {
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

/** The user has done all that an account for mutual funds asks for. From here on they may invest, if it is open. */
export function AccountOpened() {
  const investor = useAnswer('investor', findOut);
  useEffect(() => log('Account Created Successfully'), []);
  const params = useStore(({ user }, entry) => ({
    mf_workflow_status: user.MFKYCData.mf_workflow_status,
    version: entry('disableMFRiskProfile') ? 'v2' : 'v1',
  }));
  const skip = !investor.isCurrent && !investor.hasFailed;
  return <Result request={{ document: MF_SUCCESS_LAYOUT, variables: { params }, skip }} />;
}

const failure = { document: MF_ERROR_LAYOUT, variables: {} };

/** A step has failed outside of the app, or nobody could say which one comes next. */
export const AccountNotOpened = () => <Result request={failure} />;
