import { type ComponentType, Fragment } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { GestureHandlerRootView, ScrollView as GestureScrollView } from 'react-native-gesture-handler';
import { Animation } from '@/core/platform/Animation';
import { widget } from '@/design-system/frame/widget';
import type { PageState } from '@/sdui/page/pageState';

/** A component of the platform, which takes a node's properties as they come. The frame keeps its failures inside. */
const primitive = <P extends object>(name: string, Component: ComponentType<P>) =>
  widget<P>(name, {}, ({ fail, ...props }) => <Component {...(props as unknown as P)} />);

export const PlainView = primitive('View', View);
export const PlainScrollView = primitive('ScrollView', ScrollView);
/** Works together with the gestures of what it holds. */
export const PlainGestureScrollView = primitive('GestureScrollView', GestureScrollView);
export const PlainGestureRoot = primitive('GestureHandlerRootView', GestureHandlerRootView);
export const PlainSpinner = primitive('ActivityIndicator', ActivityIndicator);
export const PlainAnimation = primitive('Animation', Animation);

/** Groups nodes without drawing anything itself. */
export const Group = widget('Fragment', {}, ({ children }) => <Fragment>{children}</Fragment>);

/** The page itself reads this node: it tells which component state belongs to it. */
export const Nothing = (_: Partial<PageState>) => null;
