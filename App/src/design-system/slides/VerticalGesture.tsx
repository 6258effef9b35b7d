import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { watchNear } from '@/core/platform/nearScreen';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { Pager, type PagerHandle } from './Pager';
import { ReelHeader, type ReelHeaderProps } from './ReelHeader';
import { type ReelPage, ReelPageContext } from './reelPage';
import { useShared } from './useShared';

export interface VerticalGestureProps extends ReelHeaderProps {
  onIndexChanged?: (index: number) => unknown;
  hasHeader?: boolean;
  /** Hides the header on the page `lastIndex`, where more pages are still loading. */
  shouldHideHeader?: boolean;
  lastIndex?: number;
  /** Opacity of a placeholder that covers the pages while they load. */
  isLoadingRef?: SharedValue<number>;
  /** Called once with a handle to the pager. */
  gestureRef?: (handle: { goFirst: () => void }) => unknown;
}

/** Whether the header can be seen while the user is at a page. */
export function isHeaderShown(page: number, lastIndex: number | undefined, mayHide: boolean): boolean {
  'worklet';
  return !mayHide || (lastIndex !== 0 && page !== lastIndex);
}

interface PlaceProps extends Pick<ReelPage, 'index' | 'current' | 'isMuted'> {
  children: ReactNode;
}

/** The place of a page. It is empty while it is far from the screen. */
function Place({ index, current, isMuted, children }: PlaceProps) {
  const ref = useRef<View>(null);
  const [isNear, setNear] = useState(index === 0);
  useEffect(() => watchNear(ref.current!, setNear), []);
  const isPaused = useDerivedValue(() => current.get() !== index);
  return (
    <View ref={ref} style={styles.fill}>
      <ReelPageContext value={{ index, current, isPaused, isMuted }}>{isNear && children}</ReelPageContext>
    </View>
  );
}

/** Pages as high as the screen, one below another: one swipe, one page. */
export const VerticalGesture = widget<VerticalGestureProps>(
  'VerticalGesture',
  { required: ['children'] },
  ({ children, hasHeader = true, shouldHideHeader = true, lastIndex, isLoadingRef, ...props }) => {
    const pager = useRef<PagerHandle>(null);
    const current = useSharedValue(0);
    const isMuted = useSharedValue(true);
    const handOut = useEffectEvent(() => {
      props.gestureRef?.({ goFirst: () => pager.current?.show(0) });
    });
    useEffect(() => handOut(), []);

    const shown = useDerivedValue(() => isHeaderShown(current.get(), lastIndex, shouldHideHeader));
    const header = useAnimatedStyle(() => ({
      opacity: shown.get() ? 1 : 0,
      zIndex: shown.get() ? 98 : -1,
    }));
    const isAway = !useShared(shown, true);
    const cover = useDerivedValue(() => isLoadingRef?.get() ?? 0);
    const isCovered = useShared(
      useDerivedValue(() => cover.get() !== 0),
      false,
    );
    const covering = useAnimatedStyle(() => ({ opacity: cover.get() }));
    return (
      <View style={styles.fill}>
        {/* drawn first, although it lies on top: otherwise keyboard users would have to pass all pages */}
        {hasHeader && (
          <Animated.View aria-hidden={isAway} {...{ inert: isAway }} style={[styles.header, header]}>
            <ReelHeader {...props} />
          </Animated.View>
        )}
        <ScrolledContext value={false}>
          <Pager
            ref={pager}
            isVertical
            onIndex={(index) => {
              props.onIndexChanged?.(index);
              current.set(index);
            }}
            style={styles.fill}
          >
            {childList(children).map((page, index) => (
              <Place key={page.key} index={index} current={current} isMuted={isMuted}>
                {page}
              </Place>
            ))}
          </Pager>
        </ScrolledContext>
        {isCovered && (
          <Animated.View style={[styles.cover, covering]}>
            <ScreenBody isLoading shimmerType="learn" shimmerStoped />
          </Animated.View>
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  cover: { ...StyleSheet.absoluteFill, zIndex: 99 },
});
