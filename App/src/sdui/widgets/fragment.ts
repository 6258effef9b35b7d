import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { AppRedirectionCard } from './AppRedirectionCard';
import { DynamicNestedTabBody } from './DynamicNestedTabBody';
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
import { ResolveStateExpressions } from './ResolveStateExpressions';
import { SpacingContainer } from './SpacingContainer';
import { AppendStateToRedux, LoadPageEvent, SetReduxComponentState } from './StateWidgets';
import { TabComponent } from './TabComponent';
import { TabViewBody } from './tabBodies';

export const widgets = fragment({
  components: {
    activityIndicator: () => PlainSpinner,
    appRedirectionCard: () => AppRedirectionCard,
    appendStateToRedux: () => AppendStateToRedux,
    dynamicNestedTabBody: () => DynamicNestedTabBody,
    flatListComponentWrapper: () => FlatListComponentWrapper,
    footerComponent: () => Footer,
    fragment: () => Group,
    gestureHandlerRootView: () => PlainGestureRoot,
    loadPageEvent: () => LoadPageEvent,
    nativeScrollView: () => PlainScrollView,
    reduxInitialState: () => Nothing,
    resolveStateExpressions: () => ResolveStateExpressions,
    scrollView: () => PlainGestureScrollView,
    setReduxComponentState: () => SetReduxComponentState,
    spacingView: () => SpacingContainer,
    tabComponent: () => TabComponent,
    tabViewBody: () => TabViewBody,
    vanillaLottie: () => PlainAnimation,
    view: () => PlainView,
    ...later(() => import('./lists'), ['flatlistContainer']),
    ...later(
      () => import('./widgets'),
      [
        'dynamicTabBody',
        'dynamicTabHeader',
        'tabDynamicComponent',
        'tabViewHeader',
        'customDateTimePicker',
        'dynamicBankHandler',
        'inputBoxWithControls',
        'searchNavigationHeader',
        'toggleIcon',
      ],
    ),
  },
});
