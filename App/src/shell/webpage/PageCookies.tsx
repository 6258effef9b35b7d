import { useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { type PageHandle, WebPage } from '@/core/platform/WebPage';
import { useSignInState } from '@/data/session/signInState';
import { signOutScript } from './pageScript';

const RETRY = 10_000;

/**
 * Removes the cookies of the members' site. Only a page of that site can do so, so its shortest one is opened out of
 * sight.
 */
function Remover() {
  const page = useRef<PageHandle>(null);
  const [isDone, setDone] = useState(false);
  if (isDone) return null;
  return (
    <View aria-hidden style={{ height: 0 }}>
      <WebPage
        ref={page}
        address={`${calculatedENV('VANTOR_WEB_ORIGIN')}/robots.txt`}
        script={signOutScript()}
        // an Android phone has one store for all pages, and such a page empties it: also of what banks have left there
        incognito={Platform.OS === 'android'}
        onLoad={() => setDone(true)}
        onFail={() => setTimeout(() => page.current?.reload(), RETRY)}
      />
    </View>
  );
}

/** Takes the tokens away from web pages once the user has signed out. */
export function PageCookies() {
  const isSignedOut = useSignInState() === 'signedOut';
  return isSignedOut && Platform.OS !== 'web' ? <Remover /> : null;
}
