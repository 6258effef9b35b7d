import { fragment } from '@/core/layout';
import { Dynamic } from '@/sdui/page/Dynamic';
import { AppRedirectionCard } from './AppRedirectionCard';
import { AssetCardLiteWrapper } from './AssetCardLiteWrapper';
import { BottomSheetCarousel } from './BottomSheetCarousel';
import { DynamicNestedTabBody } from './DynamicNestedTabBody';
import { HRWithText, TextDivider } from './dividers';
import { FlatListComponentWrapper } from './FlatListComponentWrapper';
import { Footer } from './Footer';
import {
  Group,
  Nothing,
  PlainAnimation,
  PlainGestureRoot,
  PlainGestureScrollView,
  PlainScrollView,
  PlainSpinner,
  PlainView,
} from './primitives';
import { AppendStateToRedux, LoadPageEvent, SetReduxComponentState } from './StateWidgets';
import { TabComponent } from './TabComponent';
import { TabViewHeaderCustomStyled } from './TabViewHeaderCustomStyled';
import { TabViewBody } from './tabBodies';
import { WebViewComponent } from './WebViewComponent';

export const engineWidgets = fragment({
  components: {
    activityIndicator: () => PlainSpinner,
    appRedirectionCard: () => AppRedirectionCard,
    appendStateToRedux: () => AppendStateToRedux,
    assetCardLite: () => AssetCardLiteWrapper,
    bottomSheetCarousel: () => BottomSheetCarousel,
    dynamicComponent: () => Dynamic,
    dynamicNestedTabBody: () => DynamicNestedTabBody,
    flatListComponentWrapper: () => FlatListComponentWrapper,
    footerComponent: () => Footer,
    fragment: () => Group,
    gestureHandlerRootView: () => PlainGestureRoot,
    hrWithText: () => HRWithText,
    loadPageEvent: () => LoadPageEvent,
    nativeScrollView: () => PlainScrollView,
    reduxInitialState: () => Nothing,
    scrollView: () => PlainGestureScrollView,
    setReduxComponentState: () => SetReduxComponentState,
    tabComponent: () => TabComponent,
    tabViewBody: () => TabViewBody,
    tabViewHeaderCustomStyled: () => TabViewHeaderCustomStyled,
    textDivider: () => TextDivider,
    vanillaLottie: () => PlainAnimation,
    view: () => PlainView,
    webViewComponent: () => WebViewComponent,
  },
});
