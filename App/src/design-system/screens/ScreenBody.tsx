import { type ComponentType, createElement, Fragment, type ReactElement, type ReactNode } from 'react';
import {
  Platform,
  type RefreshControlProps,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useFieldInView } from '@/core/platform/keyboard';
import { own } from '@/core/records';
import { useRoom } from '@/design-system/frame/useRoom';
import { widget } from '@/design-system/frame/widget';
import { paddings, space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, PaddingKey, ScreenColour, ShimmerType } from '@/design-system/theme/vocabulary';
import { Skeleton } from './Skeleton';
import { ScrolledContext } from './scrolled';

export interface ScreenBodyProps {
  /** How many of the first children stay above what scrolls. Empty ones count, so that the others keep their place. */
  stickyHeaderIndex?: number;
  /** How many of the last children stay below. */
  stickyFooterIndex?: number;
  color?: ScreenColour;
  topPadding?: PaddingKey;
  bottomPadding?: PaddingKey;
  horizontalPadding?: PaddingKey;
  isCenter?: boolean;
  horizontal?: boolean;
  height?: number;
  showsVerticalScrollIndicator?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** Scrolls in place of the usual view. A page follows by it how far it is scrolled. */
  scroller?: ComponentType<ScrollViewProps>;
  stickyFooterBackground?: CardColour;
  horizontalFooterPadding?: PaddingKey;
  /** With one of these given, the other is 0 unless it is given too. */
  footerChildrenPaddingTop?: PaddingKey;
  footerChildrenPaddingBottom?: PaddingKey;
  footerTestId?: string;
  /** Hides the footer. */
  isShimmer?: boolean;
  removeHeaderGradient?: boolean;
  /** Its lower edge stays above the keyboard. On Android it always does. */
  isKeyboardAware?: boolean;
  /** What it has beyond 50, the height of a status bar, stays free between that edge and the keyboard. */
  keyboardVerticalOffset?: number;
  /** The screen that is drawn in outline while loading. */
  shimmerType?: ShimmerType;
  shimmerStoped?: boolean;
}

const STATUS_BAR = 50;

const padding = (key?: PaddingKey) => own(paddings.card, key) ?? 0;
const useBackground = (color: ScreenColour = 'black01') => own(useTheme().screen, color);

const isEmpty = (child: ReactNode): boolean => (Array.isArray(child) ? child.every(isEmpty) : !child);

/** The children of one part of the screen, as if they had been written there one by one. */
const together = (children: ReactNode[]) =>
  children.every(isEmpty)
    ? null
    : createElement(Fragment, undefined, ...children.map((child) => child || null));

const Outline = ({ color, shimmerType, shimmerStoped }: ScreenBodyProps) => (
  <View aria-busy style={[styles.fill, styles.clipped, { backgroundColor: useBackground(color) }]}>
    <Skeleton type={shimmerType} isStill={shimmerStoped} />
  </View>
);

/** The body of a screen: it scrolls between a header and a footer that stay. */
export const ScreenBody = widget<ScreenBodyProps>(
  'View',
  {
    skeleton: Outline,
  },
  ({ children, stickyHeaderIndex = 0, stickyFooterIndex = 0, scroller: Scroller = ScrollView, ...props }) => {
    const { card, theme } = useTheme();
    const backgroundColor = useBackground(props.color);
    const room = useRoom();
    const fieldInView = useFieldInView();
    const list = Array.isArray(children) ? children : [children];
    const end = Math.max(stickyHeaderIndex, list.length - stickyFooterIndex);
    const header = together(list.slice(0, stickyHeaderIndex));
    const footer = props.isShimmer ? null : together(list.slice(end));

    const gap = Math.max(0, (props.keyboardVerticalOffset ?? STATUS_BAR) - STATUS_BAR);
    // an Android app that draws behind the system's bars is as high with the keyboard as without
    const isAware = props.isKeyboardAware || Platform.OS === 'android';
    const covered = isAware && room.covered ? room.covered + gap : 0;

    const { footerChildrenPaddingTop: above, footerChildrenPaddingBottom: below } = props;
    const footerPadding = above || below ? [padding(above), padding(below)] : [space(4), space(4)];
    return (
      <View {...room.measured} style={[styles.fill, { paddingBottom: covered }]}>
        {header && <View style={!props.removeHeaderGradient && shadows[theme]}>{header}</View>}
        <Scroller
          {...fieldInView}
          testID={props.testId}
          horizontal={props.horizontal}
          showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
          showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator}
          refreshControl={props.refreshControl}
          keyboardShouldPersistTaps="handled"
          style={props.height ? { flexGrow: 0, height: props.height } : undefined}
          contentContainerStyle={[
            {
              flexGrow: 1,
              backgroundColor,
              paddingTop: padding(props.topPadding),
              paddingBottom: padding(props.bottomPadding),
              paddingHorizontal: padding(props.horizontalPadding),
            },
            props.isCenter && styles.centre,
          ]}
        >
          <ScrolledContext value={!props.horizontal}>
            {together(list.slice(stickyHeaderIndex, end))}
          </ScrolledContext>
        </Scroller>
        {footer && (
          <View
            testID={props.footerTestId}
            style={{
              backgroundColor: own(card, props.stickyFooterBackground ?? 'black01'),
              paddingHorizontal: padding(props.horizontalFooterPadding ?? 'sm'),
              paddingTop: footerPadding[0],
              paddingBottom: footerPadding[1],
            }}
          >
            {footer}
          </View>
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  clipped: { overflow: 'hidden' },
  centre: { flexDirection: 'column', justifyContent: 'center', alignItems: 'center' },
});

const shadow = (shadowColor: string, shadowOpacity: number): ViewStyle | false =>
  Platform.OS === 'ios' && {
    shadowColor,
    shadowOpacity,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 5,
    zIndex: 1,
  };
const shadows = { dark: shadow('#000', 1), light: shadow('#0000006f', 0.3) };
