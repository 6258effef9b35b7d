import { useEffect } from 'react';
import { notificationsAllowed } from '@/core/platform/notifications';
import { onMessage, onNewToken, onTap, token } from '@/core/platform/push';
import { engagement } from '@/core/platform/vendors/engagement';
import { useForeground } from '@/core/react/focus';
import { attempt } from '@/core/telemetry/attempt';
import { commonlog } from '@/core/telemetry/log';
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

/** Phones without a connection or Google's services have no token, nor has a build without the file of Firebase. */
const noteFailure = (error: unknown) => commonlog('Push Token Failed', { error: String(error) });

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
    if (!fcmToken) void attempt(() => token().then(keepToken, noteFailure));
  }, [fcmToken, state]);
  useEffect(() => {
    if (!fcmToken) return;
    for (const account of engagement.accounts())
      void attempt(() => engagement.receivePushes(account, fcmToken));
  }, [fcmToken]);

  // the user may have changed this in the system's settings
  const isSeen = useForeground() && state === 'signedIn';
  useEffect(() => {
    if (isSeen) void attempt(async () => storeNotifications(await notificationsAllowed()));
  }, [isSeen]);
  return null;
}
