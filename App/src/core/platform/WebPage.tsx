import { applicationId } from 'expo-application';
import { type ReactElement, type Ref, useContext, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { isOwnPage, ownSites } from '@/core/config/sites';
import { isWebAddress } from './addresses';
import { openOutside } from './browser';
import { FailedPageContext } from './failedPage';
import { type PageEnds, usePageLife } from './usePageLife';
import { useRoom } from './useRoom';
import type { WebSettings } from './webSettings';

export interface PageState {
  url: string;
  title: string;
  canGoBack: boolean;
  /** The page is still loading: `title` may be that of the page before. */
  loading?: boolean;
}

export interface PageHandle {
  goBack: () => void;
  reload: () => void;
  /** Runs a script of the app in the page that is shown. A script with a secret must check `location.origin` first. */
  run: (script: string) => void;
  clearCache: () => void;
}

export interface WebPageProps extends WebSettings, PageEnds {
  /** A web address. For any other the page stays empty: ask `isWebAddress` first to tell the user. */
  address?: string;
  /** The address is the player of the public video site: it may start by itself and fill the screen. */
  isFilm?: boolean;
  /**
   * An identity check, whose pages belong to other companies. They may use the camera, the microphone and the place of
   * the user, as the company's own pages may. No other page can.
   */
  isCheck?: boolean;
  /** The text of a document, shown instead of an address. */
  html?: string;
  /** Runs in every page before its content. Scripts come from the app and its backend, never from a link. */
  earlyScript?: string;
  /** Runs in every page after it has loaded. */
  script?: string;
  /** Called for each address that the page goes to, at the start and at the end of its loading. */
  onNavigate?: (state: PageState) => void;
  onLoad?: (state: PageState) => void;
  /** Gets what the page posts, and the address of the sender. Any page can post, and any frame in it: check both. */
  onMessage?: (text: string, from: string) => void;
  /** Web addresses that open outside the app. Addresses of other apps always do. */
  leaves?: (address: string) => boolean;
  /** Covers the view until its first page has loaded. */
  placeholder?: ReactElement;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PageHandle>;
}

const loadsInside = /^(https?|about|data|blob):/i;
// the web view wants a value at the end
const ended = (script: string | undefined) => script && `${script}\n;true;`;

/** The video site's player refuses requests that do not say which app shows the video. */
const named = () => ({ Referer: `https://${applicationId}` });

/** Shows a web page or a document inside the app. */
export function WebPage({
  address,
  isFilm = false,
  isCheck = false,
  html,
  earlyScript,
  script,
  onNavigate,
  onLoad,
  onMessage,
  onFail,
  onEnded,
  leaves,
  placeholder,
  style,
  ref,
  ...settings
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const life = usePageLife({ goBack: () => view.current?.goBack(), onFail, onEnded });
  const drawFailed = useContext(FailedPageContext);
  const room = useRoom();
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    run: (text) => view.current?.injectJavaScript(`${text}\n;true;`),
    clearCache: () => view.current?.clearCache?.(true),
  }));
  if (html === undefined && !isWebAddress(address)) return null;
  const mayWatch = isCheck || (html === undefined && isOwnPage(address as string));
  const page = (
    <WebView
      sharedCookiesEnabled={!settings.incognito}
      geolocationEnabled
      allowsInlineMediaPlayback
      allowsFullscreenVideo={isFilm}
      // the picture of the camera is a film to the web view
      mediaPlaybackRequiresUserAction={!isFilm && !isCheck}
      javaScriptCanOpenWindowsAutomatically
      // a new window opens in this view: on Android it would open in another app, where a posted form shows nothing
      setSupportMultipleWindows={false}
      {...settings}
      ref={view}
      style={style}
      source={
        html === undefined ? { uri: address as string, headers: isFilm ? named() : undefined } : { html }
      }
      // an iPhone also asks the user, and names the site; Android's view asks nobody: see plugins/guardWebPages.js
      mediaCapturePermissionGrantType={mayWatch ? 'prompt' : 'deny'}
      nativeID={isCheck ? '*' : ownSites().join(' ')}
      allowFileAccess={false}
      allowFileAccessFromFileURLs={false}
      allowUniversalAccessFromFileURLs={false}
      // all addresses pass, so that the rule below decides: an address that this list lacks would open outside the app
      // without it
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (loadsInside.test(url) && !leaves?.(url)) return true;
        void openOutside(url);
        return false;
      }}
      injectedJavaScriptBeforeContentLoaded={ended(earlyScript)}
      injectedJavaScript={ended(script)}
      onNavigationStateChange={onNavigate}
      onLoad={({ nativeEvent }) => {
        life.load();
        onLoad?.(nativeEvent);
      }}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onError={(event) => {
        // otherwise the web view shows a text for developers
        event.preventDefault();
        life.fail();
      }}
      onRenderProcessGone={life.end}
      onContentProcessDidTerminate={life.end}
      startInLoadingState={placeholder !== undefined}
      renderLoading={() => <View style={StyleSheet.absoluteFill}>{placeholder}</View>}
    />
  );
  // a page that scrolls around the view makes room for the keyboard, and so does an iPhone
  const isCovered = Platform.OS === 'android' && !settings.nestedScrollEnabled;
  return (
    <View {...room.measured} style={{ flex: 1, paddingBottom: isCovered ? room.covered : 0 }}>
      {life.state === 'shown' ? page : life.state === 'failed' ? drawFailed(life.start) : placeholder}
    </View>
  );
}
