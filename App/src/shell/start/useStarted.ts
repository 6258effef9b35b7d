import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { sleep } from '@/core/async';
import { calculatedENV } from '@/core/config/settings';
import { insist } from '@/core/react/poll';
import { attempt } from '@/core/telemetry/attempt';
import { onSession } from '@/data/session/events';
import { getAuth } from '@/data/session/session';
import { fonts } from '@/design-system/theme/fonts';
import { loadAnalyticsKeys } from './analyticsKeys';

/** A build that can be pointed at several backends shows no screen before this time, in milliseconds. */
const COMBINED_BUILD_WAIT = 2000;

async function restore() {
  const wait = calculatedENV('BUILDCOMBINED') === 'ENABLED' ? COMBINED_BUILD_WAIT : 0;
  await Promise.all([getAuth(), sleep(wait)]);
  insist(loadAnalyticsKeys);
  // signing out empties the store, the keys included
  onSession('ended', () => void insist(loadAnalyticsKeys));
}

/** Whether the first screen may be drawn: its fonts are there, and the session of the last launch is back. */
export function useStarted(): boolean {
  const [hasFonts, fontError] = useFonts(fonts);
  const [isRestored, setRestored] = useState(false);
  useEffect(() => {
    void attempt(restore).then(() => setRestored(true));
  }, []);
  return isRestored && (hasFonts || fontError !== null);
}
