import { DefaultTheme, type DocumentTitleOptions, NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { APP_NAME } from '@/core/config/appName';
import { currentRoute, navigationRef } from '@/core/navigation/navigation';
import { FailedPageContext } from '@/core/platform/failedPage';
import { hide as hideStartPicture } from '@/core/platform/startPicture';
import { monitoringAgent } from '@/core/platform/vendors/monitoringAgent';
import { readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { resetGlobalScreenTime } from '@/core/telemetry/log';
import { Toast } from '@/design-system/sheets/Toast';
import type { Theme } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { Links } from './links/Links';
import { webAddress } from './links/webAddress';
import { LiveData } from './live/LiveData';
import { Pushes } from './notifications/Pushes';
import { MainStack } from './routes/MainStack';
import { BottomSheetProvider } from './sheets/BottomSheetProvider';
import { useStarted } from './start/useStarted';
import { PageCookies } from './webpage/PageCookies';

function noteScreen() {
  resetGlobalScreenTime();
  void attempt(() => monitoringAgent.screen(currentRoute()?.name ?? ''));
}

function navigationTheme({ screen, theme }: Theme) {
  const colour = screen.black01;
  return {
    ...DefaultTheme,
    dark: theme === 'dark',
    colors: {
      primary: colour,
      background: colour,
      card: colour,
      border: colour,
      notification: colour,
      text: theme === 'dark' ? '#ffffff' : '#3ada22',
    },
  };
}

/** The title of the browser tab. */
const documentTitle: DocumentTitleOptions = {
  formatter: (options, route) => {
    const symbol = readPath(route, 'params.symbol');
    const title = options?.title ?? APP_NAME;
    return typeof symbol === 'string' ? `${symbol.toUpperCase()} – ${title}` : title;
  },
};

const watchRoute = (changed: () => void) => navigationRef.addListener('state', changed);

const failedPage = (retry: () => void) => <LoadFailed onRetry={retry} />;

/** Keeps the screens out of the system's bars, which are transparent. */
function Frame({ children }: { children: ReactNode }) {
  const { screen, theme } = useTheme();
  const isHome = useSyncExternalStore(watchRoute, () => currentRoute()?.name === 'HOME');
  const { top } = useSafeAreaInsets();
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={{ flex: 1, backgroundColor: screen.black01 }}>
      <StatusBar style={theme === 'dark' ? 'light' : 'dark'} />
      <View style={{ height: top, backgroundColor: isHome ? screen.black : screen.black01 }} />
      {children}
    </SafeAreaView>
  );
}

/** The navigation, and what lives beside the screens for as long as the app runs. */
export function RootContainer() {
  const theme = useTheme();
  const isStarted = useStarted();
  if (!isStarted) return null;
  return (
    <>
      <Frame>
        <NavigationContainer
          ref={navigationRef}
          linking={webAddress}
          theme={navigationTheme(theme)}
          documentTitle={documentTitle}
          onReady={hideStartPicture}
          onStateChange={noteScreen}
        >
          <FailedPageContext value={failedPage}>
            <MainStack />
          </FailedPageContext>
          <Links />
        </NavigationContainer>
      </Frame>
      <LiveData />
      <PageCookies />
      <Pushes />
      <BottomSheetProvider />
      <Toast />
    </>
  );
}
