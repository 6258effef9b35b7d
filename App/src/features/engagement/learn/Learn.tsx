import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import type { EventDetails } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { useFocused } from '@/core/react/focus';
import { type AnyRecord, readPath } from '@/core/records';
import { Gradient } from '@/design-system/basics/Gradient';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { InvertedRadius } from '@/design-system/screens/InvertedRadius';
import { Pager, type PagerHandle } from '@/design-system/slides/Pager';
import type { VerticalGestureProps } from '@/design-system/slides/VerticalGesture';
import { useTheme } from '@/design-system/theme/useTheme';
import type { Place } from '@/sdui/core/nodeContext';
import { Discover } from './Discover';
import { FeedPages } from './FeedPages';
import { isSpecial, type LearnParams } from './feed';
import { useFeedNudge } from './useFeedNudge';
import { useLearnFeed } from './useLearnFeed';
import { useReader } from './useReader';

interface Params extends LearnParams {
  eventDetails?: EventDetails;
}
declare module '@/core/navigation/routes' {
  interface Routes {
    LEARN: Params & AnyRecord;
  }
}

type Look = Partial<VerticalGestureProps> & { initialPage?: number };

const NONE = {};
const shades = { dark: ['#00000000', '#00000080'], light: ['#00000000', '#0000000D'] };

/**
 * One of two pages side by side. The hidden one is inert: if something in it took the focus, a browser would scroll
 * there.
 */
const Side = ({ isShown, ...view }: ViewProps & { isShown: boolean }) => (
  <View {...view} style={styles.fill} aria-hidden={!isShown} {...{ inert: !isShown }} />
);

/** Short things to learn, and beside them the topics to choose from. */
export function Learn({ route: { params = NONE } }: ScreenProps<'LEARN'>) {
  const source = useLearnFeed(params);
  const look = (readPath(source.config, 'verticalGestureProps') ?? NONE) as Look;
  const feedSide = look.initialPage === 1 ? 1 : 0;
  /** The feed opens first if the parameters ask for something special, otherwise the page on the left. */
  const start = isSpecial(params) ? feedSide : 0;

  const sides = useRef<PagerHandle>(null);
  const [side, setSide] = useState(start);
  const reader = useReader(source, side === feedSide);
  const { style, nudge } = useFeedNudge();
  const { theme } = useTheme();

  const [chosen, choose] = useState<LearnParams>();
  // created only once: a new object would draw the page of topics again whenever the feed grows
  const [topics] = useState<Place>(() => ({ callBack: (topic) => choose({ ...(topic as LearnParams) }) }));
  const showTopic = useEffectEvent((topic: LearnParams) => {
    sides.current?.show(feedSide);
    // the back button of the topics sends an empty topic: the feed stays as it is
    if (Object.keys(topic).length === 0) return;
    reader.startOver();
    if ((topic.activeType ?? '') === source.feed.topic) source.rewind();
    else source.begin({ count: 20, ...topic });
  });
  useEffect(() => {
    if (chosen) showTopic(chosen);
  }, [chosen]);

  const opened = useRef(params);
  const openAgain = useEffectEvent(() => {
    const isForAll = params.eventDetails?.component_name?.includes('View All');
    if (isSpecial(params) && !isForAll) source.begin(params);
    sides.current?.show(isForAll ? feedSide : start);
  });
  useEffect(() => {
    if (params !== opened.current) openAgain();
    opened.current = params;
  }, [params]);

  const isFocused = useFocused();
  const leave = useEffectEvent(() => {
    if (!isSpecial(params)) sides.current?.show(0);
  });
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);

  const feed = (
    <Side key="feed" isShown={side === feedSide}>
      <FeedPages
        source={source}
        reader={reader}
        look={look}
        onDiscover={() => {
          reader.log('discoverClicked');
          sides.current?.show(1 - feedSide);
        }}
        onPage={(page) => {
          reader.turnTo(page);
          source.follow(page);
          if (page > 0) nudge();
        }}
      />
    </Side>
  );
  const discover = (
    <Side key="discover" isShown={side !== feedSide}>
      <Discover
        isShown={side !== feedSide}
        place={topics}
        current={reader.current}
        event={readPath(source.events, 'discoveryOpened')}
      />
    </Side>
  );
  return (
    <View style={styles.screen}>
      {side > feedSide && <BackGuard onBackHandler={() => sides.current?.show(feedSide)} />}
      <Animated.View style={[styles.fill, style]}>
        <Pager key={feedSide} ref={sides} index={start} onIndex={setSide} style={styles.fill}>
          {feedSide ? [discover, feed] : [feed, discover]}
        </Pager>
      </Animated.View>
      <View style={styles.shade}>
        <Gradient colours={shades[theme]} />
      </View>
      <InvertedRadius />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  shade: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 48, pointerEvents: 'none' },
});
