import { useEffect, useRef } from 'react';
import { Linking } from 'react-native';
import { attempt } from '@/core/telemetry/attempt';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { openLaunchLink, returnTo } from './launch';
import { follow, openLink } from './openLink';
import type { Target } from './target';
import { waitOf } from './waitOf';

/** Takes the links that the system hands to the app, and opens the waiting one as soon as the user may see its page. */
export function Links() {
  const launchAddress = useRef<string>(undefined);
  useEffect(() => {
    void attempt(async () => {
      launchAddress.current = await openLaunchLink();
    });
    const later = Linking.addEventListener('url', ({ url }) => openLink(url));
    return () => later.remove();
  }, []);

  const link = useStore(({ user }) => user.deepLink);
  const wait = useStore(({ authReducer }) => waitOf(link, authReducer.authState));
  useEffect(() => {
    if (wait === undefined) return undefined;
    // at least a moment, so that going back in a browser leads to the screen beneath
    const soon = setTimeout(() => {
      put('user', { deepLink: {} });
      returnTo(launchAddress.current, () => follow(link as Target));
      launchAddress.current = undefined;
    }, wait);
    return () => clearTimeout(soon);
  }, [link, wait]);
  return null;
}
