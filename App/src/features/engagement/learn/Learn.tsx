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
type SideName = 'feed' | 'topics';

const FEED_FIRST = ['feed', 'topics'] as const satisfies readonly SideName[];
const TOPICS_FIRST = ['topics', 'feed'] as const satisfies readonly SideName[];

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
  /** From left to right, as the server has it. */
  const order = Number(look.initialPage) === 1 ? TOPICS_FIRST : FEED_FIRST;
  const isForAll = params.eventDetails?.component_name?.includes('View All') === true;
  /** The feed opens first if the parameters ask for it, otherwise the page on the left. */
  const start = isForAll || isSpecial(params) ? 'feed' : order[0];
  const pager = useRef<PagerHandle>(null);
  const show = (name: SideName) => pager.current?.show(order.indexOf(name));
  // until the user turns to another page, this follows the order, which may still be loading
  const [side = start, setSide] = useState<SideName>();
  const reader = useReader(source, side === 'feed');
  const { style, nudge } = useFeedNudge();
  const { theme } = useTheme();

  const [chosen, choose] = useState<LearnParams>();
  // created only once: a new object would draw the page of topics again whenever the feed grows
  const [topics] = useState<Place>(() => ({ callBack: (topic) => choose({ ...(topic as LearnParams) }) }));
  const showTopic = useEffectEvent((topic: LearnParams) => {
    show('feed');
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
    if (isSpecial(params) && !isForAll) source.begin(params);
    show(start);
  });
  useEffect(() => {
    if (params !== opened.current) openAgain();
    opened.current = params;
  }, [params]);

  const isFocused = useFocused();
  const leave = useEffectEvent(() => {
    if (!isSpecial(params)) show(start);
  });
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);

  const sides = {
    feed: (
      <Side key="feed" isShown={side === 'feed'}>
        <FeedPages
          source={source}
          reader={reader}
          look={look}
          onDiscover={() => {
            reader.log('discoverClicked');
            show('topics');
          }}
          onPage={(page) => {
            reader.turnTo(page);
            source.follow(page);
            if (page > 0) nudge();
          }}
        />
      </Side>
    ),
    topics: (
      <Side key="topics" isShown={side === 'topics'}>
        <Discover
          isShown={side === 'topics'}
          place={topics}
          current={reader.current}
          event={readPath(source.events, 'discoveryOpened')}
        />
      </Side>
    ),
  };
  return (
    <View style={styles.screen}>
      {side === 'topics' && order[1] === 'topics' && <BackGuard onBackHandler={() => show('feed')} />}
      <Animated.View style={[styles.fill, style]}>
        <Pager
          key={order[0]}
          ref={pager}
          index={order.indexOf(side)}
          onIndex={(place) => setSide(order[place])}
          style={styles.fill}
        >
          {order.map((name) => sides[name])}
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
