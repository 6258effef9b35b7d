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
import { useRoom } from '@/core/platform/useRoom';
import { own } from '@/core/records';
import { Foot } from '@/design-system/frame/Foot';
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
  /** The scroll view to use in place of the usual one, for pages that follow how far they are scrolled. */
  scroller?: ComponentType<ScrollViewProps>;
  stickyFooterBackground?: CardColour;
  horizontalFooterPadding?: PaddingKey;
  /** If only one of these two is given, the other one is 0. */
  footerChildrenPaddingTop?: PaddingKey;
  footerChildrenPaddingBottom?: PaddingKey;
  footerTestId?: string;
  /** Hides the footer. */
  isShimmer?: boolean;
  removeHeaderGradient?: boolean;
  /** Keeps the lower edge above the keyboard. On Android this always applies. */
  isKeyboardAware?: boolean;
  /** Pixels to leave free between the lower edge and the keyboard, plus 50 for the status bar. */
  keyboardVerticalOffset?: number;
  /** The screen that is drawn in outline while loading. */
  shimmerType?: ShimmerType;
  shimmerStoped?: boolean;
}

const STATUS_BAR = 50;

const padding = (key?: PaddingKey) => own(paddings.card, key) ?? 0;
const useBackground = (color: ScreenColour = 'black01') => own(useTheme().screen, color);

const isEmpty = (child: ReactNode): boolean => (Array.isArray(child) ? child.every(isEmpty) : !child);

/** The children of one part of the screen as a group, or null if all of them are empty. */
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
    // an Android app that draws behind the system bars does not get smaller when the keyboard opens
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
          <Foot
            testID={props.footerTestId}
            style={{
              backgroundColor: own(card, props.stickyFooterBackground ?? 'black01'),
              paddingHorizontal: padding(props.horizontalFooterPadding ?? 'sm'),
              paddingTop: footerPadding[0],
              paddingBottom: footerPadding[1],
            }}
          >
            {footer}
          </Foot>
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
