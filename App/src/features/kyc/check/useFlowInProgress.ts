import { useEffect, useEffectEvent, useState } from 'react';
import { calculatedENV } from '@/core/config/settings';
import { useFocused } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { useLatest } from '@/core/react/useLatest';
import { isRecord, readPath } from '@/core/records';
import { GET_ASSET_SPECIFIC_LM_USER_DETAILS } from '@/data/catalogue/kyc';
import { remoteParameter } from '@/data/cloud/remoteParameters';
import { ask } from '@/data/graphql/ask';
import { useStore } from '@/data/store/useStore';
import { flowInProgress } from './inProgress';

/** The check that the user has begun, as the backend knows it. The backend is asked each time they come to the page. */
export function useFlowInProgress() {
  const [basicStatus, setBasicStatus] = useState('');
  const load = useLatest(
    () => ask(GET_ASSET_SPECIFIC_LM_USER_DETAILS),
    (answer) => setBasicStatus(String(readPath(answer, 'data.lm_basic_kyc_status') ?? '')),
    { repeats: true },
  );
  const start = useEffectEvent(() => void load());
  const isFocused = useFocused();
  useEffect(() => {
    if (isFocused) start();
  }, [isFocused]);
  return useStore(({ user }, entry) => {
    const { pan_kyc_status: panStatus, additional_data, is_rekyc_enabled } = user.userInfo;
    // the result of an older check does not mean that the next one has begun
    if (is_rekyc_enabled) return undefined;
    const flows = [additional_data?.activeKycFlow, entry('currentActiveKycFlow')];
    return flowInProgress({ basicStatus, panStatus, flows });
  });
}

/** What the backend may say about the check by Aadhaar. */
interface ExpressTexts {
  /** One line each, in place of the description. */
  expressConfig?: readonly string[];
  digioDesc?: string;
  /** Names the event of the button. */
  digioCTA?: string;
}

async function readTexts(): Promise<ExpressTexts> {
  const texts: unknown = JSON.parse((await remoteParameter(calculatedENV('DIGIO_CONFIG'))) || '{}');
  return isRecord(texts) ? texts : {};
}

export const useExpressTexts = (): ExpressTexts =>
  useAnswer('texts', readTexts, { repeats: true }).value ?? {};
