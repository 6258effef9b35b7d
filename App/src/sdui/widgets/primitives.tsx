import { type ComponentType, Fragment } from 'react';
import { ActivityIndicator, ScrollView, type ScrollViewProps, View } from 'react-native';
import { GestureHandlerRootView, ScrollView as GestureScrollView } from 'react-native-gesture-handler';
import { Animation, type AnimationProps } from '@/core/platform/Animation';
import { type WholeFrame, widget } from '@/design-system/frame/widget';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import type { PageState } from '@/sdui/page/pageState';

/** A component of the platform, which takes a node's properties as they come. The frame keeps its failures inside. */
const primitive = <P extends object>(name: string, Component: ComponentType<P>) =>
  widget<P>(name, {} as WholeFrame<P>, ({ fail, ...props }) => <Component {...(props as unknown as P)} />);

/** A scroll view of the platform. Widgets inside of it can find out that they are scrolled. */
const scrolling = (name: string, Component: ComponentType<ScrollViewProps>) =>
  primitive<ScrollViewProps>(name, ({ children, ...props }) => (
    <Component {...props}>
      <ScrolledContext value={!props.horizontal}>{children}</ScrolledContext>
    </Component>
  ));

export const PlainView = primitive('View', View);
export const PlainScrollView = scrolling('ScrollView', ScrollView);
/** A scroll view that works together with the gestures of its content. */
export const PlainGestureScrollView = scrolling('GestureScrollView', GestureScrollView);
export const PlainGestureRoot = primitive('GestureHandlerRootView', GestureHandlerRootView);
export const PlainSpinner = primitive('ActivityIndicator', ActivityIndicator);
export const PlainAnimation = primitive(
  'Animation',
  ({ onAnimationFinish, ...props }: AnimationProps & { onAnimationFinish?: () => void }) => (
    <Animation onEnd={onAnimationFinish} {...props} />
  ),
);

/** Groups nodes without drawing anything itself. */
export const Group = widget('Fragment', {}, ({ children }) => <Fragment>{children}</Fragment>);

/** The page itself reads this node: it tells which component state belongs to it. */
export const Nothing = (_: Partial<PageState>) => null;
