import { useEffect } from 'react';
import { Platform } from 'react-native';
import { askForNotifications, notificationsAllowed } from '@/core/platform/notifications';
import { onMessage, onNewToken, onTap, token } from '@/core/platform/push';
import { engagement } from '@/core/platform/vendors/engagement';
import { useForeground } from '@/core/react/focus';
import { attempt } from '@/core/telemetry/attempt';
import { updateFcmToken } from '@/data/rest/requests';
import { authState } from '@/data/session/session';
import { useSignInState } from '@/data/session/signInState';
import { storeNotifications } from '@/data/store/mirrored';
import { mergeField } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { receivePush, tapPush } from './pushMessages';

function keepToken(fcmToken: string) {
  if (!fcmToken || fcmToken === authState().fcmToken) return;
  mergeField('authReducer', 'authState', { fcmToken });
  // before the unlock there is no need: the unlock itself registers the token
  if (authState().access_token) void updateFcmToken();
}

/** Lets push messages reach this device, and opens what a tapped one leads to. */
export function Pushes() {
  useEffect(() => {
    const ends = [onTap(tapPush), onMessage(receivePush), onNewToken(keepToken)];
    return () => {
      for (const end of ends) end();
    };
  }, []);

  const state = useSignInState();
  const fcmToken = useStore(({ authReducer }) => authReducer.authState.fcmToken);
  // signing out forgets the token. Without a connection there may be none yet: the next unlock asks again
  // biome-ignore lint/correctness/useExhaustiveDependencies: each state is another try
  useEffect(() => {
    if (!fcmToken) void attempt(async () => keepToken(await token()));
  }, [fcmToken, state]);
  useEffect(() => {
    if (!fcmToken) return;
    for (const account of engagement.accounts())
      void attempt(() => engagement.receivePushes(account, fcmToken));
  }, [fcmToken]);

  // the user may have changed this in the system's settings
  const isSeen = useForeground() && state === 'signedIn';
  useEffect(() => {
    if (!isSeen) return;
    // an iPhone has to be asked here, and asks the user only once; Android is asked soon after the start
    const isAllowed = Platform.OS === 'ios' ? askForNotifications : notificationsAllowed;
    void attempt(async () => storeNotifications(await isAllowed()));
  }, [isSeen]);
  return null;
}
