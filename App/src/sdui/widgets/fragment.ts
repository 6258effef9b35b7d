import { ActivityIndicator, ScrollView, View } from 'react-native';
import { GestureHandlerRootView, ScrollView as GestureScrollView } from 'react-native-gesture-handler';
import { fragment } from '@/core/layout';
import { Animation } from '@/core/platform/Animation';
import { Dynamic } from '@/sdui/page/Dynamic';
import { AppRedirectionCard } from './AppRedirectionCard';
import { AssetCardLiteWrapper } from './AssetCardLiteWrapper';
import { BottomSheetCarousel } from './BottomSheetCarousel';
import { DynamicNestedTabBody } from './DynamicNestedTabBody';
import { HRWithText, TextDivider } from './dividers';
import { FlatListComponentWrapper } from './FlatListComponentWrapper';
import { Footer } from './Footer';
import { Group, Nothing } from './Group';
import { AppendStateToRedux, LoadPageEvent, SetReduxComponentState } from './StateWidgets';
import { TabComponent } from './TabComponent';
import { TabViewHeaderCustomStyled } from './TabViewHeaderCustomStyled';
import { TabViewBody } from './tabBodies';
import { WebViewComponent } from './WebViewComponent';

export const engineWidgets = fragment({
  components: {
    activityIndicator: () => ActivityIndicator,
    appRedirectionCard: () => AppRedirectionCard,
    appendStateToRedux: () => AppendStateToRedux,
    assetCardLite: () => AssetCardLiteWrapper,
    bottomSheetCarousel: () => BottomSheetCarousel,
    dynamicComponent: () => Dynamic,
    dynamicNestedTabBody: () => DynamicNestedTabBody,
    flatListComponentWrapper: () => FlatListComponentWrapper,
    footerComponent: () => Footer,
    fragment: () => Group,
    gestureHandlerRootView: () => GestureHandlerRootView,
    hrWithText: () => HRWithText,
    loadPageEvent: () => LoadPageEvent,
    nativeScrollView: () => ScrollView,
    reduxInitialState: () => Nothing,
    scrollView: () => GestureScrollView,
    setReduxComponentState: () => SetReduxComponentState,
    tabComponent: () => TabComponent,
    tabViewBody: () => TabViewBody,
    tabViewHeaderCustomStyled: () => TabViewHeaderCustomStyled,
    textDivider: () => TextDivider,
    vanillaLottie: () => Animation,
    view: () => View,
    webViewComponent: () => WebViewComponent,
  },
});
