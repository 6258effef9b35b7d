/*
 * Shows a web page inside an app page, in a box 600 pixels high unless `wrapper.style` says
 * otherwise. Settings given by the caller are passed on to `WebPage`, along with a script to run
 * in the page. News comes back on two paths: navigation states go through `follow`, and the load
 * event goes through `end`.
 */
import { useRef } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { type PageHandle, type PageState, WebPage, type WebPageProps } from '@/core/platform/WebPage';
import { type WebSettings, webSettings } from '@/core/platform/webSettings';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';

export interface WebViewComponentProps extends WebSettings, Pick<WebPageProps, 'onLoad' | 'onMessage'> {
  webURL: string;
  onLoadStart?: (state: PageState) => void;
  onLoadEnd?: (state: PageState) => void;
  handleStateChange?: (state: PageState, page: PageHandle | null) => void;
  wrapper?: { style?: StyleProp<ViewStyle> };
}

/** Hides the header of the web page, because the app already has one. */
const HIDE_HEADER = `setTimeout(() => {
  const header = document.querySelector('.header');
  if (header) header.style.display = 'none';
}, 1000)`;

/** A web page as a part of a page. */
export const WebViewComponent = widget<WebViewComponentProps>(
  'WebViewComponent',
  { required: ['webURL'] },
  ({ webURL, handleStateChange, wrapper, onLoadStart, onLoad, onLoadEnd, ...props }) => {
    const { screen, text } = useTheme();
    const page = useRef<PageHandle>(null);
    // A setting that is null or undefined is left out, so that spreading the rest below cannot
    // replace an earlier prop with nothing.
    const sent = webSettings.filter((name) => props[name] != null);
    const settings: WebSettings = Object.fromEntries(sent.map((name) => [name, props[name]]));
    // A state with `loading` set reaches `onLoadStart` first and then `handleStateChange`; other
    // states reach only the latter. The handle is null while no page is mounted.
    const follow = (state: PageState) => {
      if (state.loading) onLoadStart?.(state);
      handleStateChange?.(state, page.current);
    };
    // One load event serves both callbacks, `onLoad` before `onLoadEnd`.
    const end = (state: PageState) => {
      onLoad?.(state);
      onLoadEnd?.(state);
    };
    return (
      <View style={[{ height: 600, backgroundColor: screen.black01 }, wrapper?.style]}>
        <WebPage
          nestedScrollEnabled
          {...settings}
          ref={page}
          address={webURL}
          script={HIDE_HEADER}
          onNavigate={follow}
          onLoad={end}
          onMessage={props.onMessage}
          placeholder={<ActivityIndicator size="small" color={text.white} style={{ padding: 16 }} />}
        />
      </View>
    );
  },
);
