import { useEffect } from 'react';
import { dashboardConfig } from '@/content/layouts/bottomTabs';
import type { EventDetails } from '@/core/layout';
import { useFocused, useForeground } from '@/core/react/focus';
import { logEvent } from '@/core/telemetry/log';
import { authState } from '@/data/session/session';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { hideToast } from '@/design-system/sheets/toasts';
import { PinPage } from '@/features/shared/stepUp/PinPage';
import { BioMetricPermissionView } from './BioMetricPermissionView';
import { enrol } from './biometrics';
import { unlockWith } from './unlockWith';
import { useBiometric } from './useBiometric';
import { warmUp } from './warmUp';

const pressed = (component_name: string, buttonText?: string): EventDetails => ({
  component_name,
  event_name: 'Clicked',
  event_properties: {
    page: { type: 'all', value: 'PIN Screen' },
    ...(buttonText && { buttonText: { type: 'all', value: buttonText } }),
  },
});

const logStatus = () =>
  logEvent({
    component_name: 'Login Pin Status',
    event_name: 'Shown',
    event_properties: { animation: { type: 'all', value: 'clear' } },
  });

async function enter(pin: string) {
  const { tempBioFlag } = authState();
  await unlockWith('pin', pin);
  // the user has asked for that before the first PIN
  if (tempBioFlag && authState().access_token) await enrol(pin);
}

/** Lets a signed-in user back into the app: after a start, and when the access token is no longer taken. */
export function LoginPin() {
  const isFocused = useFocused();
  useEffect(() => {
    // it only saves time later: the client reports what fails
    if (isFocused) warmUp().catch(() => {});
  }, [isFocused]);
  const isForeground = useForeground();
  useEffect(() => {
    // what was said of a wrong PIN is old news when the user returns
    if (!isForeground) hideToast();
  }, [isForeground]);
  useEffect(() => {
    put('dashboard', { dashboardConfig: dashboardConfig() });
    logStatus();
    return logStatus;
  }, []);

  useBiometric();
  const isAsked = useStore(
    ({ authReducer: { authState } }) => authState.isBioFlagEnabled === null && !authState.tempBioFlag,
  );
  const pinPage = (
    <PinPage
      heading="Enter Your PIN"
      text="Access your account with your 4-digit PIN"
      opened={{ event_name: 'Opened', screen_name: 'PIN Screen' }}
      help={pressed('Help Button')}
      forgot={pressed('Forgot Pin Button', 'Forgot PIN?')}
      onPin={enter}
    />
  );
  return isAsked ? <BioMetricPermissionView pinPage={pinPage} /> : pinPage;
}
