import { useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { type PageHandle, WebPage } from '@/core/platform/WebPage';
import { useSignInState } from '@/data/session/signInState';
import { signOutScript } from './pageScript';

const RETRY = 10_000;

/** Only a page of their own site can remove cookies: this opens its shortest one, out of sight. */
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
        onLoad={() => setDone(true)}
        onFail={() => setTimeout(() => page.current?.reload(), RETRY)}
      />
    </View>
  );
}

/** While nobody is signed in, no web page keeps the tokens that it was given. */
export function PageCookies() {
  const isSignedOut = useSignInState() === 'signedOut';
  return isSignedOut && Platform.OS !== 'web' ? <Remover /> : null;
}
