import { BackHandler } from 'react-native';

/** Calls `pressed` for Android's back key, the newest watcher first, until one answers true. */
export function watchBackKey(pressed: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', pressed);
  return () => subscription.remove();
}
