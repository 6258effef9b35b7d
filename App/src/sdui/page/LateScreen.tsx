import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { LateFile } from '@/core/lateFile';
import { goBack, navigationRef } from '@/core/navigation/navigation';
import { type AwaitedProps, lateComponent } from '@/core/react/later';
import { useTheme } from '@/design-system/theme/useTheme';
import { useKeptKeys } from './keptKeys';
import { LoadFailed } from './LoadFailed';

/** Milliseconds before a spinner appears: a screen that comes sooner needs none. */
const UNNOTICED = 300;

/** Shown in place of a screen while its code is loading. */
function Awaited({ hasFailed, retry }: AwaitedProps) {
  const { screen, text } = useTheme();
  useKeptKeys();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), UNNOTICED);
    return () => clearTimeout(timer);
  }, []);
  if (hasFailed) {
    // also from a tab, which may hide the others
    const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
    return <LoadFailed onRetry={retry} onBack={canGoBack ? () => goBack() : undefined} />;
  }
  return (
    <View aria-busy style={{ flex: 1, justifyContent: 'center', backgroundColor: screen.black01 }}>
      {isLong && <ActivityIndicator size="large" color={text.white} />}
    </View>
  );
}

/** The screens of a late file, by the names under which it exports them. */
export function screensOf<M extends object>(load: () => Promise<M>) {
  const file = new LateFile(load);
  const screen = <N extends keyof M & string>(name: N): (() => M[N]) =>
    lateComponent(file, name, Awaited) as () => never;
  return Object.assign(screen, { file });
}
