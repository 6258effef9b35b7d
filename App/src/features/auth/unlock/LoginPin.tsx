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
  // before typing the PIN, the user has accepted the offer to unlock by finger or face
  if (tempBioFlag && authState().access_token) await enrol(pin);
}

/**
 * The page where a signed-in user unlocks the app: after a start, and when the backend no longer accepts the access
 * token.
 */
export function LoginPin() {
  const isFocused = useFocused();
  useEffect(() => {
    // a failure needs no handling: this only saves time later, and the client reports it
    if (isFocused) warmUp().catch(() => {});
  }, [isFocused]);
  const isForeground = useForeground();
  useEffect(() => {
    // a message about a wrong PIN is out of date when the user returns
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
