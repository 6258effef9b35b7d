import { useRef } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { type PageHandle, type PageState, WebPage, type WebPageProps } from '@/core/platform/WebPage';
import { widget } from '@/design-system/frame/widget';
import { themes } from '@/design-system/theme/theme';

export interface WebViewComponentProps
  extends Pick<
    WebPageProps,
    'bounces' | 'cacheEnabled' | 'incognito' | 'mediaPlaybackRequiresUserAction' | 'onLoad' | 'onMessage'
  > {
  webURL: string;
  handleStateChange?: (state: PageState, page: PageHandle | null) => void;
  wrapper?: { style?: StyleProp<ViewStyle> };
}

/** The app around the page has a header of its own. */
const HIDE_HEADER = `setTimeout(() => {
  const header = document.querySelector('.header');
  if (header) header.style.display = 'none';
}, 1000)`;

/** A web page as a part of a page. */
export const WebViewComponent = widget<WebViewComponentProps>(
  'WebViewComponent',
  { required: ['webURL'] },
  ({ webURL, handleStateChange, wrapper, theme, ...props }) => {
    const page = useRef<PageHandle>(null);
    return (
      <View style={[{ height: 600, backgroundColor: themes[theme].screen.black01 }, wrapper?.style]}>
        <WebPage
          ref={page}
          address={webURL}
          script={HIDE_HEADER}
          onNavigate={(state) => handleStateChange?.(state, page.current)}
          onLoad={props.onLoad}
          onMessage={props.onMessage}
          bounces={props.bounces ?? true}
          cacheEnabled={props.cacheEnabled}
          incognito={props.incognito}
          mediaPlaybackRequiresUserAction={props.mediaPlaybackRequiresUserAction}
          nestedScrollEnabled
          placeholder={
            <ActivityIndicator size="small" color={themes[theme].text.white} style={{ padding: 16 }} />
          }
        />
      </View>
    );
  },
);
