import { Dimensions, Platform } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { calculatedENV, selectEnvironment } from '@/core/config/settings';
import { endTickets } from '@/core/navigation/ticket';
import { device } from '@/core/platform/device';
import { forgetDownloads } from '@/core/platform/download';
import { askForNotifications } from '@/core/platform/notifications';
import { keep as keepStartPicture } from '@/core/platform/startPicture';
import { setRootColour } from '@/core/platform/systemColours';
import { chat } from '@/core/platform/vendors/chat';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { monitoringAgent } from '@/core/platform/vendors/monitoringAgent';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { surveys } from '@/core/platform/vendors/surveys';
import { Storage } from '@/core/storage/storage';
import { startAnalytics } from '@/core/telemetry/analytics';
import { attempt } from '@/core/telemetry/attempt';
import { logEvent, logService } from '@/core/telemetry/log';
import { connectTelemetry } from '@/core/telemetry/source';
import { onSession } from '@/data/session/events';
import { store } from '@/data/store/store';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { scale } from '@/design-system/theme/spacing';
import { receivePush, tapPush } from '@/shell/notifications/pushMessages';
import { installRegistries } from '@/shell/registries';
import { noteRestart } from './restart';

/** What telemetry may know of the store. */
function read() {
  const { user, localState } = store.getState();
  return {
    componentState: localState.componentState,
    userId: user.userId,
    email: user.userInfo.email,
    analyticsKeys: user.analyticsKeyData,
  };
}

/** Reports short screens, on which spacings and texts are smaller. */
function tellOfShortScreen() {
  if (scale === 1) return;
  const { width, height } = Dimensions.get('window');
  logEvent({
    event_name: 'getScale',
    event_properties: { event: { type: 'amplitude', value: 'all' } },
    user_properties: { width: { value: width }, height: { value: height } },
  });
}

const steps: (() => unknown)[] = [
  // stays until the first page can be seen
  keepStartPicture,
  // first: every later step may ask for a setting
  () => selectEnvironment(Storage.getItem('currentSelectedENV')),
  noteRestart,
  () =>
    crashReporter.start({
      apiKey: calculatedENV(Platform.OS === 'android' ? 'BUGSNAG_API_KEY_ANDROID' : 'BUGSNAG_API_KEY_IOS'),
      appVersion: device.appVersion,
      releaseStage: calculatedENV('APP_BUILD_IN_MODE'),
    }),
  () =>
    monitoringAgent.start(calculatedENV('NEW_RELIC_APP_TOKEN'), {
      analyticsEventEnabled: true,
      crashReportingEnabled: true,
      interactionTracingEnabled: true,
      networkRequestEnabled: true,
      networkErrorRequestEnabled: true,
      httpRequestBodyCaptureEnabled: false,
      loggingEnabled: true,
      webViewInstrumentation: false,
      nativeCrashReportingEnabled: false,
    }),
  installRegistries,
  // a screen that another one covers does not draw until it is seen again
  () => enableFreeze(true),
  () => connectTelemetry({ read }),
  // a browser's page takes the background colour of the device's theme
  () => Platform.OS !== 'web' && setRootColour('#121319'),
  startAnalytics,
  () => logService({ name: 'App Opened' }),
  tellOfShortScreen,
  () => Platform.OS === 'android' && setTimeout(askForNotifications, 4000),
  () => onSession('ended', endTickets),
  () => onSession('ended', forgetDownloads),
  () => onSession('ended', productAnalytics.forget),
  () => onSession('ended', surveys.forget),
  () => onSession('ended', chat.forget),
  () =>
    onSession('refused', () =>
      showNotificationToast('action', 'Your session has expired, please login again', true),
    ),
  // none reaches a browser: there, push messages come from the developer's console
  () => __DEV__ && Object.assign(globalThis, { receivePush, tapPush }),
];

/** Everything that must stand before the first screen. A step that fails is reported, and stops no other. */
export function startUp() {
  for (const step of steps) void attempt(step);
}
