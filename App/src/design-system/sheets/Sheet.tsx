import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useFieldInView } from '@/core/platform/keyboard';
import { Overlay } from '@/core/platform/Overlay';
import { useRoom } from '@/core/platform/useRoom';
import { useForeground } from '@/core/react/focus';
import { own } from '@/core/records';
import { useInsets } from '@/design-system/frame/useInsets';
import { isSecondTap } from '@/design-system/frame/usePress';
import { widget } from '@/design-system/frame/widget';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { paddings, space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, PaddingKey } from '@/design-system/theme/vocabulary';
import { Toast } from './Toast';

export interface SheetProps {
  isOpen: boolean;
  onClose?: () => void;
  onShow?: () => void;
  /** Padding at the left and the right. */
  padding?: PaddingKey;
  removePadding?: boolean;
  backgroundColor?: CardColour;
  /** The least height. 60 of these pixels lie below the edge of the screen. */
  minHeight?: number;
  /** Only the back key closes it. */
  keepOpenOnOverlayClick?: boolean;
  /** It also stays when the app goes to the background. */
  keepOpenOnAppStateChange?: boolean;
}

const SPRING = { mass: 1, stiffness: 200, damping: 28 };
const CORNER = space(8);

/** The panel of a sheet. It is measured below the edge of the screen, and then raised by its height. */
export const Sheet = widget<SheetProps>(
  'BottomSheet',
  { required: ['children'] },
  ({ isOpen, onClose, keepOpenOnOverlayClick = false, ...props }) => {
    const insets = useInsets();
    const room = useRoom();
    const fieldInView = useFieldInView();
    const [height, setHeight] = useState(0);
    const limit = room.height - room.covered - insets.top - space(10);
    const raised = isOpen && height ? height + room.covered : 0;
    // phones round heights to pixels
    const isFull = height > limit - 1;

    const y = useSharedValue(0);
    useEffect(() => {
      y.set(isOpen ? withSpring(-raised, SPRING) : withTiming(0, { duration: 200 }));
    }, [isOpen, raised, y]);
    const panelStyle = useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] }));
    const veilStyle = useAnimatedStyle(() => ({ opacity: height ? Math.min(1, -y.get() / height) : 0 }));

    const isLoose = onClose !== undefined && !keepOpenOnOverlayClick;
    const close = () => onClose?.();

    const isForeground = useForeground();
    const leave = useEffectEvent(() => {
      Keyboard.dismiss();
      if (isLoose && !props.keepOpenOnAppStateChange) close();
    });
    useEffect(() => {
      if (isOpen && !isForeground) leave();
    }, [isOpen, isForeground]);

    const { card } = useTheme();
    const backgroundColor = own(card, props.backgroundColor) ?? card.black1;
    const inner = props.removePadding ? 0 : CORNER;
    return (
      <Overlay
        isOpen={isOpen}
        onShow={props.onShow}
        onBack={close}
        accessibilityLabel={props.accessibilityLabel}
      >
        <View {...room.measured} style={styles.fill}>
          <Animated.View
            onAccessibilityEscape={close}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            style={[
              styles.panel,
              {
                backgroundColor,
                maxHeight: limit,
                minHeight: Math.min(limit, (props.minHeight ?? 200) - 60),
              },
              { paddingTop: inner },
              panelStyle,
            ]}
          >
            <View style={[styles.below, { height: room.height, backgroundColor }]} />
            <ScrollView
              {...fieldInView}
              style={styles.content}
              scrollEnabled={isFull}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={{
                paddingBottom: inner + insets.bottom,
                paddingHorizontal: props.removePadding ? 0 : own(paddings.card, props.padding ?? 'lg'),
              }}
            >
              <ScrolledContext value>
                <View testID={props.testId}>{props.children}</View>
              </ScrolledContext>
            </ScrollView>
          </Animated.View>
          <Animated.View style={[styles.veil, veilStyle]}>
            <Pressable
              tabIndex={-1}
              role={isLoose ? 'button' : undefined}
              accessibilityLabel={isLoose ? 'Close' : undefined}
              style={styles.fill}
              // ignores the second half of a double tap, because the first half may have opened the sheet
              onPress={isLoose ? (event) => isSecondTap(event) || close() : undefined}
            />
          </Animated.View>
        </View>
        {/* a phone draws the page's own toasts behind the sheet */}
        {isOpen && <Toast />}
      </Overlay>
    );
  },
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#000000CC' },
  panel: {
    position: 'absolute',
    top: '100%',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 640,
    zIndex: 1,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
  },
  content: {
    flexGrow: 0,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
  },
  // overlaps the panel by one pixel, because a thin gap could be visible between the two
  below: { position: 'absolute', top: '100%', left: 0, right: 0, marginTop: -1 },
});
