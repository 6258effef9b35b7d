/*
 * Draws one page in either of two forms: a film, if there is an address for one, or else the
 * children in up to three groups. A film takes its pause and sound state from the surrounding
 * pager through `useReelPage`, unless the props bring their own shared values. `LayoutPage` cuts
 * the flat list of children by position into a top, a growing middle and a bottom, and can add a
 * grid behind them and confetti over them.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { confetti } from '@/content/animations/confetti';
import { Animation } from '@/core/platform/Animation';
import { own } from '@/core/records';
import { GridLines } from '@/design-system/basics/GridLines';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { margins, paddings } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, MarginKey, PaddingKey } from '@/design-system/theme/vocabulary';
import { useReelPage } from './reelPage';
import { VideoPage } from './VideoPage';

interface Content {
  children?: ReactNode;
}

interface LayoutPageProps {
  /** How many of the first children stand at the top. */
  headerIndex?: number;
  /** How many of the last children stand at the bottom. */
  footerIndex?: number;
  /**
   * Shows only in the middle group, the one that grows beyond its content; the bottom group
   * ignores this and `horizontalCenter`.
   */
  verticalCenter?: boolean;
  horizontalCenter?: boolean;
  /** Padding at both sides of the children in between. */
  horizontalPadding?: PaddingKey;
  /** Puts the last children side by side, aligned this way. */
  bottomPostion?: ViewStyle['justifyContent'];
  /**
   * Like the other settings for the bottom, this has no effect while that group is empty, as it is
   * not drawn then.
   */
  bottomMargin?: MarginKey;
  /**
   * Looked up among the margins, unlike `horizontalPadding`, so the two take different keys.
   */
  bottomPaddingX?: MarginKey;
  displayBackgroundGrid?: boolean;
  /** Called once with a handle, whose `play` lets confetti fall over the page. */
  lottieRef?: (handle: { play: () => void }) => unknown;
}

export interface VerticalGestureViewProps extends LayoutPageProps {
  color?: CardColour;
  /** Address of a film that fills the page in place of the children. */
  videoUrl?: string;
  /**
   * Written over the lower part of the film, and the label of the picture that stands in for it.
   */
  videoTitle?: string;
  videoThumbnailUrl?: string;
  /** Override the state of the surrounding `VerticalGesture`. */
  pausedValue?: SharedValue<boolean>;
  muteValue?: SharedValue<boolean>;
}

/** A page of a `VerticalGesture`. */
export const VerticalGestureView = widget<VerticalGestureViewProps>(
  'VerticalGestureView',
  {},
  ({ color = 'black', videoUrl, ...props }) => {
    const { card } = useTheme();
    // Outside a pager this yields a state that is not paused but muted, so a film there plays
    // silently at once.
    const page = useReelPage();
    return (
      <View style={[styles.fill, { backgroundColor: own(card, color) }]}>
        {videoUrl ? (
          <VideoPage
            url={videoUrl}
            title={props.videoTitle}
            thumbnail={props.videoThumbnailUrl}
            isPaused={props.pausedValue ?? page.isPaused}
            isMuted={props.muteValue ?? page.isMuted}
          />
        ) : (
          <LayoutPage {...props} />
        )}
      </View>
    );
  },
);

function LayoutPage({ headerIndex = 0, footerIndex = 0, children, ...props }: LayoutPageProps & Content) {
  const { card } = useTheme();
  const { width } = useWindowDimensions();
  // Confetti exists only while this is true. Its end sets it back, so a later `play` mounts a
  // fresh run, while a `play` during a run changes nothing.
  const [isPlaying, setPlaying] = useState(false);
  // An effect event reads the latest props without being a dependency, so the effect below can run
  // on mount alone.
  const handOut = useEffectEvent(() => {
    props.lottieRef?.({ play: () => setPlaying(true) });
  });
  useEffect(() => handOut(), []);

  const list = childList(children);
  // The top group has first claim, so that no child appears twice. With 5 children, a header of 2
  // and a footer of 4, the end is max(2, 5 - 4) = 2: the middle is empty and the bottom gets the
  // last three.
  const end = Math.max(headerIndex, list.length - footerIndex);
  const bottom = list.slice(end);
  const centred: ViewStyle = {
    justifyContent: props.verticalCenter ? 'center' : undefined,
    alignItems: props.horizontalCenter ? 'center' : undefined,
  };
  return (
    <>
      {props.displayBackgroundGrid && (
        <View style={styles.grid}>
          <GridLines colour={fade(card.black02, 50)} />
        </View>
      )}
      <View style={centred}>{list.slice(0, headerIndex)}</View>
      <View
        style={[styles.body, centred, { paddingHorizontal: own(paddings.card, props.horizontalPadding) }]}
      >
        {list.slice(headerIndex, end)}
      </View>
      {bottom.length > 0 && (
        <View
          style={[
            {
              marginBottom: own(margins, props.bottomMargin),
              paddingHorizontal: own(margins, props.bottomPaddingX),
            },
            props.bottomPostion && { flexDirection: 'row', justifyContent: props.bottomPostion },
          ]}
        >
          {bottom}
        </View>
      )}
      {isPlaying && (
        <View style={styles.animation}>
          <Animation
            source={confetti}
            loop={false}
            autoPlay
            onEnd={() => setPlaying(false)}
            style={{ width, height: width }}
          />
        </View>
      )}
    </>
  );
}

/**
 * The body takes the spare height, which pushes the bottom group to the lower edge. It is also the
 * part that shrinks and is cut off when the children are too high.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  grid: { position: 'absolute', top: 0, left: 0, right: 0, height: 224 },
  animation: { position: 'absolute', top: 0, zIndex: 10, pointerEvents: 'none' },
});
