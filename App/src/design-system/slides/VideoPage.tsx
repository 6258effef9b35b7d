/*
 * Shows a film with a title band and a sound switch that covers the whole page. The shared values
 * `isPaused` and `isMuted` come from the caller; they choose between still picture and player, and
 * together with the local `isHeld` they steer the player through `switches`. A tap writes back to
 * `isMuted`, so it reaches each page that was given the same value.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  css,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Gradient } from '@/design-system/basics/Gradient';
import { Icon, iconSize } from '@/design-system/basics/Icon';
import { Picture } from '@/design-system/basics/Picture';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import type { ReelPage } from './reelPage';
import { useShared } from './useShared';
import { VideoPlayer } from './VideoPlayer';

interface VideoPageProps extends Pick<ReelPage, 'isPaused' | 'isMuted'> {
  url: string;
  title?: string;
  /** Address of the picture that is shown while the user is at another page. */
  thumbnail?: string;
}

/** A film, which plays only while the user is at its page. A tap switches the sound, a long press holds it. */
export function VideoPage({ url, title, thumbnail, isPaused, isMuted }: VideoPageProps) {
  const isAway = useShared(isPaused, true);
  // Stays true after the first visit, so the title does not turn back into placeholder lines when
  // the user leaves.
  const [wasSeen, setSeen] = useState(false);
  // Setting state while drawing makes React draw again at once, before children are shown. The
  // check of `wasSeen` keeps this from repeating without end.
  if (!isAway && !wasSeen) setSeen(true);
  const isSilent = useShared(isMuted, true);
  // Serves as the key of the sound symbol: each tap mounts a new one, which restarts its
  // animation. At 0 no symbol is drawn.
  const [taps, setTaps] = useState(0);

  // A shared value, so holding and letting go need not draw the page again.
  const isHeld = useSharedValue(false);
  const switches = useDerivedValue(() => ({
    paused: isPaused.get() || isHeld.get(),
    muted: isMuted.get(),
  }));
  // The title fades out while the film is held, and back in afterwards.
  const band = useAnimatedStyle(() => ({ opacity: withTiming(isHeld.get() ? 0 : 1, { duration: 300 }) }));
  return (
    <View style={styles.fill}>
      {isAway ? (
        <Picture
          addresses={thumbnail ? [thumbnail] : []}
          label={title}
          resizeMode="cover"
          style={styles.all}
        />
      ) : (
        <VideoPlayer url={url} thumbnail={thumbnail} animatedProps={switches} flex={1} />
      )}
      <Pressable
        role="switch"
        aria-checked={!isSilent}
        accessibilityLabel="Sound"
        delayLongPress={300}
        onPress={() => {
          // A press that became a long one does not end in `onPress`, so holding the film leaves
          // the sound as it was.
          isMuted.set(!isSilent);
          setTaps(taps + 1);
        }}
        onLongPress={() => isHeld.set(true)}
        onPressOut={() => isHeld.set(false)}
        style={styles.all}
      />
      {taps > 0 && (
        <Animated.View key={taps} style={[styles.sound, flash]}>
          <Icon name={isSilent ? 'mute_white' : 'unmute_white'} size="xl" sameForLight />
        </Animated.View>
      )}
      {!!title && (
        <Animated.View style={[styles.band, band]}>
          <Gradient colours={['transparent', '#00000073', '#0000008f']} locations={[0, 0.15, 0.3]} />
          {wasSeen ? (
            <Text theme="dark" variant="value4" weight={800} numberOfLines={3}>
              {title}
            </Text>
          ) : (
            <>
              <Shimmer style={[styles.line, { width: '60%' }]} />
              <Shimmer style={[styles.line, { width: '40%' }]} />
            </>
          )}
        </Animated.View>
      )}
    </View>
  );
}

/**
 * Diameter of the round sound symbol. Half of it serves as negative margin, which centres the
 * symbol on the 50% point.
 */
const side = iconSize('xl') + space(6);
/**
 * Of the 1200 ms, the symbol takes 204 to appear and reaches full size at 300, then fades.
 * `forwards` keeps it invisible at the end, as it stays mounted until the next tap.
 */
const flash = {
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ scale: 0.5 }] },
    '17%': { opacity: 1, transform: [{ scale: 0.85 }] },
    '25%': { opacity: 0.9, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 1 }] },
  }),
  animationDuration: 1200,
  animationFillMode: 'forwards',
} as const;

/**
 * The symbol and the band lie over the pressable area, so both must let touches through.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  all: StyleSheet.absoluteFill,
  sound: {
    position: 'absolute',
    pointerEvents: 'none',
    top: '50%',
    left: '50%',
    marginTop: -side / 2,
    marginLeft: -side / 2,
    width: side,
    height: side,
    borderRadius: side / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#12131980',
  },
  band: {
    position: 'absolute',
    pointerEvents: 'none',
    bottom: 0,
    left: 0,
    right: 0,
    gap: 4,
    paddingTop: space(4),
    paddingBottom: space(6),
    paddingLeft: space(4),
    paddingRight: space(12),
  },
  line: { height: 18, borderRadius: 12 },
});
