import type { WebViewProps } from 'react-native-webview';

/**
 * The properties of the phone's web view that layouts and pages may set. None of them puts scripts or passwords into a
 * web page, or opens files or the camera to it. A browser ignores them.
 */
export const webSettings = [
  'allowsBackForwardNavigationGestures',
  'allowsFullscreenVideo',
  'allowsInlineMediaPlayback',
  'automaticallyAdjustContentInsets',
  'bounces',
  'cacheEnabled',
  'cacheMode',
  'contentInset',
  'decelerationRate',
  'domStorageEnabled',
  'geolocationEnabled',
  'hideKeyboardAccessoryView',
  'incognito',
  'javaScriptCanOpenWindowsAutomatically',
  'javaScriptEnabled',
  'keyboardDisplayRequiresUserAction',
  'mediaPlaybackRequiresUserAction',
  'minimumFontSize',
  'nestedScrollEnabled',
  'onHttpError',
  'onLoadProgress',
  'onScroll',
  'overScrollMode',
  'pagingEnabled',
  'pullToRefreshEnabled',
  'scalesPageToFit',
  'scrollEnabled',
  'setBuiltInZoomControls',
  'setDisplayZoomControls',
  'setSupportMultipleWindows',
  'sharedCookiesEnabled',
  'showsHorizontalScrollIndicator',
  'showsVerticalScrollIndicator',
  'textZoom',
  'thirdPartyCookiesEnabled',
  'userAgent',
] as const satisfies (keyof WebViewProps)[];

export type WebSettings = Pick<WebViewProps, (typeof webSettings)[number]>;
