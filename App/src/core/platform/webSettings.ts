import type { WebViewProps } from 'react-native-webview';

/**
 * What others may choose of the phone's web view, and hear of it; a browser has its own. Neither scripts nor passwords,
 * and no access to files or to the camera.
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
