import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useState,
} from 'react';
import {
  type RefreshControlProps,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { own } from '@/core/records';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Gradient } from '@/design-system/basics/Gradient';
import { Foot } from '@/design-system/frame/Foot';
import { widget } from '@/design-system/frame/widget';
import { paddings } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, PaddingKey } from '@/design-system/theme/vocabulary';
import { InvertedRadius } from './InvertedRadius';
import { ScrolledContext } from './scrolled';

export interface CustomDynamicViewProps {
  /** How many of the first children stay above the body. Empty ones count, so that the others keep their place. */
  stickyHeaderIndex?: number;
  /** How many of the last children stay below it. */
  stickyFooterIndex?: number;
  /** Shows the footer at once, instead of a second later. */
  isFooterFirst?: boolean;
  /** The body begins at the top, behind the header. */
  isAbsoluteHeader?: boolean;
  isScrollView?: boolean;
  /** The body holds gestures of its own, and does not scroll. */
  isGestureHandlerView?: boolean;
  refreshControl?: ReactElement<RefreshControlProps>;
  customScrollViewProps?: ScrollViewProps;
  horizontalPadding?: PaddingKey;
  color?: CardColour;
  /** Behind header, body and footer. */
  backgroundFillColor?: CardColour;
  footerStickyBackgroundColor?: CardColour;
  footerProps?: CardProps;
  /** A shade where the body meets the footer. */
  addBottomGradient?: boolean;
  /** The body ends in round corners. */
  isRadiusInverted?: boolean;
  invertedRadiusColor?: CardColour;
}

/**
 * Milliseconds before the footer appears. By then the page has settled, so the footer moves nothing that the user is
 * about to press.
 */
const FOOTER_DELAY = 1000;

/** Height of a header that lies over the body, in pixels. */
const HEADER = 68;

const elements = (children: readonly ReactNode[]) => Children.toArray(children).filter(isValidElement);

/** A page whose header can float over the content, and whose footer appears a moment later. */
export const CustomDynamicView = widget<CustomDynamicViewProps>(
  'CustomDynamicView',
  {},
  ({ children, stickyHeaderIndex = 0, stickyFooterIndex = 0, ...props }) => {
    const { addBottomGradient = true, isScrollView = true, isRadiusInverted } = props;
    const [isSettled, setSettled] = useState(props.isFooterFirst === true);
    useEffect(() => {
      const timer = setTimeout(setSettled, FOOTER_DELAY, true);
      return () => clearTimeout(timer);
    }, []);

    const list = Array.isArray(children) ? children : [children];
    const end = Math.max(stickyHeaderIndex, list.length - stickyFooterIndex);
    const header = elements(list.slice(0, stickyHeaderIndex));
    const body = elements(list.slice(stickyHeaderIndex, end));
    const footer = elements(list.slice(end));

    const { card, theme } = useTheme();
    const colour = own(card, props.color) ?? card.black1;
    const fill = own(card, props.backgroundFillColor ?? 'black1') ?? colour;
    const footerColour = own(card, props.footerStickyBackgroundColor) ?? card.black01;
    const content: ViewStyle = {
      flexGrow: 1,
      paddingHorizontal: own(paddings.card, props.horizontalPadding) ?? 0,
    };
    return (
      <View style={{ flex: 1, backgroundColor: fill }}>
        <View style={[styles.header, props.isAbsoluteHeader && styles.floating]}>{header}</View>
        <View
          style={[
            { flex: 1, backgroundColor: colour },
            isRadiusInverted && !addBottomGradient && styles.rounded,
          ]}
        >
          {isScrollView && !props.isGestureHandlerView ? (
            <ScrollView
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              refreshControl={
                props.refreshControl &&
                (props.isAbsoluteHeader
                  ? cloneElement(props.refreshControl, { progressViewOffset: HEADER })
                  : props.refreshControl)
              }
              contentContainerStyle={content}
              {...props.customScrollViewProps}
            >
              <ScrolledContext value>{body}</ScrolledContext>
            </ScrollView>
          ) : (
            <View style={content} {...props.customScrollViewProps}>
              {body}
            </View>
          )}
        </View>
        <Foot>
          {addBottomGradient && (
            <View style={styles.shade}>
              <Gradient colours={theme === 'light' ? shade(card.black03, '33') : shade(footerColour, '99')} />
            </View>
          )}
          {addBottomGradient && isRadiusInverted && (
            <InvertedRadius myStyle={styles.above} barColor={own(card, props.invertedRadiusColor)} />
          )}
          {isSettled && footer.length > 0 && (
            <Card
              radius="zero"
              color={props.footerStickyBackgroundColor ?? 'black01'}
              p="sm"
              {...props.footerProps}
            >
              {footer}
            </Card>
          )}
        </Foot>
      </View>
    );
  },
);

const shade = (colour: string, alpha: string) => [fade(colour, '00'), fade(colour, alpha)];

const above = { position: 'absolute', bottom: '100%', left: 0, right: 0, zIndex: 1 } as const;
const styles = StyleSheet.create({
  header: { zIndex: 99 },
  floating: { position: 'absolute', top: 0, width: '100%' },
  rounded: { borderBottomLeftRadius: 32, borderBottomRightRadius: 32, overflow: 'hidden' },
  above,
  shade: { ...above, height: 16, pointerEvents: 'none' },
});
