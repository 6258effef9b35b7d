import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { isHelpCentre, isMemberPage, isOn, isOwnPage, isVantor } from '@/core/config/sites';
import { goBack, navigate } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useTicket } from '@/core/navigation/ticket';
import { isWebAddress } from '@/core/platform/addresses';
import { openOutside } from '@/core/platform/browser';
import { type PageHandle, type PageState, WebPage } from '@/core/platform/WebPage';
import { useFocused, useHardwareBack } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import { useSignInState } from '@/data/session/signInState';
import { openBottomSheet } from '@/data/store/sheets';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { useTheme } from '@/design-system/theme/useTheme';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { PageTransition } from './PageTransition';
import { onPage, pageScript } from './pageScript';

/** A parameter that is true or false. In a link it is a text. */
type Flag = boolean | 'true' | 'false';
const isSet = (flag: Flag | undefined) => String(flag) === 'true';

export interface WebPageParams {
  webURL: string;
  /** Wins over every other title. */
  articleTitle?: string;
  /** As a link writes it, with "+" for a blank. */
  title?: string;
  /** Runs in each page that has loaded, before all else that the app does to it. Only layouts can set it, no link. */
  injectedJavaScript?: string;
  /** Unless this is false, the page can only be read. */
  disablePointerEvents?: Flag;
  /** Neither header nor back button. */
  noHeader?: Flag;
  /** A header even where the page has one of its own. */
  isHeader?: Flag;
  /** An identity check: there is no way back within it. No link can set this. */
  isIDFy?: Flag;
  /** A form of the help centre: once it is sent, the user reads so on the screen beneath. */
  isSupportTicket?: Flag;
  /** Leaving brings back the declaration for US stocks. */
  oneClickKyc?: Flag;
}
declare module '@/core/navigation/routes' {
  interface Routes {
    ARTICLE_WEBVIEW: WebPageParams;
    GENERIC_WEBVIEW: WebPageParams;
  }
}
declare module '@/core/navigation/ticket' {
  interface Tickets {
    /** Called with every address that the page goes to. */
    webPage: { onNavigate: (state: PageState) => void };
  }
}

const short = (title: string) => (title.length > 35 ? `${title.slice(0, 35)}...` : title) || 'Article';

/** Whether this is the address to which the form leads once it is sent. */
const isSentTicket = (address: string) =>
  isOn(address, 'HELP_CENTRE_ORIGIN') &&
  address.includes('return_to') &&
  !address.includes('issupportticket');

/** A page that draws a document names it behind the question mark, and is none itself. */
const isDocument = (address: string) => /^[^?#]*\.(pdf|docx)/.test(address);

function leave({ oneClickKyc }: WebPageParams) {
  if (isSet(oneClickKyc)) openBottomSheet('oneClickKyc');
  goBack();
}

/** Opens a document in the browser, and leads back to where the user was. */
function DocumentOutside(params: WebPageParams) {
  const open = useEffectEvent(async () => {
    if (!(await openOutside(params.webURL)))
      showNotificationToast('error', 'No app on this phone can show the document', true);
    leave(params);
  });
  useEffect(() => void open(), []);
  return null;
}

/** Shows a web page inside the app. Another address starts from scratch, without a title and without trust. */
export function GenericWebView({
  route: { params = {} },
}: ScreenProps<'ARTICLE_WEBVIEW' | 'GENERIC_WEBVIEW'>) {
  const { webURL = '' } = params;
  // Android's web view would stay white
  const Shown = isDocument(webURL) && Platform.OS === 'android' ? DocumentOutside : Page;
  return <Shown key={webURL} {...params} webURL={webURL} />;
}

function Page(params: WebPageParams) {
  const { webURL, articleTitle, title } = params;
  const watcher = useTicket('webPage');
  const { screen } = useTheme();
  const isLocked = useSignInState() === 'locked';

  const page = useRef<PageHandle>(null);
  const canGoBack = useRef(false);
  /** The help centre has shown a form. Without one, an address that looks like a sent ticket does not count. */
  const hasForm = useRef(false);
  const [pageTitle, setPageTitle] = useState('');
  const [hasLoaded, setLoaded] = useState(false);

  // a foreign page must have a header and its own title: otherwise it could pass for a part of the app
  const [hasLeft, setLeft] = useState(false);
  const isSignedIn = isMemberPage(webURL) && !isSet(params.isHeader) && !hasLeft;
  const isBare = isSet(params.noHeader) && isOwnPage(webURL) && !hasLeft;
  const givenTitle = hasLeft ? undefined : articleTitle || title?.replaceAll('+', ' ');
  const hasHeader = !isBare && !isSignedIn;
  // a tab stays open when the user leaves it: if its page has not loaded, the next visit tries again
  const isFocused = useFocused();
  const isTried = isFocused || hasLoaded || hasHeader;

  function back() {
    if (canGoBack.current && !isSet(params.isIDFy)) page.current?.goBack();
    else leave(params);
  }
  useHardwareBack(() => {
    back();
    return true;
  });

  function follow(state: PageState) {
    const { url } = state;
    canGoBack.current = state.canGoBack;
    setLeft(isOwnPage(webURL) && !isOwnPage(url));
    if (state.loading) setPageTitle('');
    watcher?.onNavigate(state);
    if (isSet(params.isSupportTicket) && hasForm.current && isSentTicket(url)) {
      hasForm.current = false;
      goBack();
      // on a locked phone `tellEnd` would wait for the PIN, which this user may have forgotten
      (isLocked ? showNotificationToast : tellEnd)('positive', 'Ticket has been submitted successfully.');
    }
  }

  function fit(state: PageState) {
    hasForm.current = isHelpCentre(state.url) && !isSentTicket(state.url);
    setLoaded(true);
    setPageTitle(short(state.title));
    if (isDocument(webURL)) return;
    if (params.injectedJavaScript) page.current?.run(onPage(state.url, params.injectedJavaScript));
    const takesTouches = !isSet(params.disablePointerEvents ?? true);
    page.current?.run(pageScript(state.url, { takesTouches, isSignedIn }));
  }

  function hear(text: string, from: string) {
    let message: unknown;
    try {
      message = JSON.parse(text);
    } catch {
      return;
    }
    if (!isRecord(message) || !message.action) return;
    if (message.action === 'CLOSE') back();
    if (typeof message.screen === 'string' && isOwnPage(from))
      navigate(message.screen === 'REFERRAL' ? 'REWARDS' : message.screen);
  }

  return (
    <View style={[styles.screen, { backgroundColor: screen.black01 }]}>
      {hasHeader && <PageHeader title={givenTitle || pageTitle} onBack={back} />}
      {isWebAddress(webURL) ? (
        isTried && (
          <WebPage
            ref={page}
            address={webURL}
            earlyScript="window.isNativeApp = true"
            // without this, the cookies of the last unlock would sign in anybody who holds the locked phone
            incognito={isLocked}
            isCheck={isSet(params.isIDFy)}
            onNavigate={follow}
            onLoad={fit}
            onMessage={hear}
            onFail={isSet(params.isIDFy) ? () => leave(params) : undefined}
            placeholder={
              isVantor(webURL) ? (
                <PageTransition />
              ) : (
                <View style={[styles.loading, { backgroundColor: screen.black01 }]}>
                  <ActivityIndicator />
                </View>
              )
            }
          />
        )
      ) : (
        <Text color="grey01_black04" textAlign="center" m="lg">
          This page cannot be shown.
        </Text>
      )}
      {/* a page with its own back button has none before it has loaded */}
      {!hasHeader && !(hasLoaded && isBare) && (
        <View style={[styles.floating, { backgroundColor: screen.black01 }]}>
          <Icon name="left_arrow_white" isPadding accessibilityLabel="Back" onClick={back} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  floating: { position: 'absolute', top: 8, left: 8, zIndex: 10, padding: 8, borderRadius: 20 },
  loading: { flex: 1, padding: 16 },
});
