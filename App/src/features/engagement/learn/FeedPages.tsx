import { goBack } from '@/core/navigation/navigation';
import { Mascot } from '@/design-system/basics/Mascot';
import { Message } from '@/design-system/basics/Message';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { VerticalGesture, type VerticalGestureProps } from '@/design-system/slides/VerticalGesture';
import { shareByte } from '@/features/engagement/cards/bytes';
import { renderNode } from '@/sdui/core/renderNode';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import type { useLearnFeed } from './useLearnFeed';
import type { useReader } from './useReader';

interface FeedPagesProps {
  source: ReturnType<typeof useLearnFeed>;
  reader: ReturnType<typeof useReader>;
  /** What the server says of the pages and of their header. */
  look: Partial<VerticalGestureProps>;
  onDiscover: () => void;
  onPage: (page: number) => void;
}

/**
 * The page after the last entry: an error with a retry, a placeholder while more entries load, or a note that there are
 * none.
 */
function endOf({ feed, hasFailed, more }: FeedPagesProps['source']) {
  if (hasFailed) return <LoadFailed key="end" onRetry={more} />;
  if (feed.isOpen) return <ScreenBody key="end" isLoading shimmerType="learn" />;
  if (feed.entries.length) return null;
  return (
    <ScreenBody key="end" isCenter horizontalPadding="lg">
      <Message
        picture={<Mascot expression="smile" />}
        title="Nothing here yet"
        words="Choose another topic under Discover."
      />
    </ScreenBody>
  );
}

/** The feed: one thing to learn fills the screen, and a swipe leads to the next. */
export function FeedPages({ source, reader, look, onDiscover, onPage }: FeedPagesProps) {
  const share = () => {
    reader.log('inshortsShareClicked');
    return shareByte(reader.current().byte);
  };
  return (
    <VerticalGesture
      key={source.round}
      isBackIconEnabled
      handleBackIcon={goBack}
      headingTextVariant="header4"
      headingTextWeight={700}
      secondHeading="Discover"
      secondHeadingTextVariant="label1"
      secondHeadingTextColor="blue01"
      secondHeadingTextWeight={800}
      headerIconSize="xs"
      hasTapeBackground
      onDiscoverClick={onDiscover}
      onShareIconClick={source.feed.entries.length ? share : undefined}
      {...look}
      heading={source.feed.heading || look.heading || 'Your Feed'}
      shouldHideHeader={false}
      onIndexChanged={onPage}
    >
      {source.feed.entries.map(({ node, key }) => renderNode(node, key, undefined, 'page'))}
      {endOf(source)}
    </VerticalGesture>
  );
}
