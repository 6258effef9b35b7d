import { useEffect, useEffectEvent } from 'react';
import type { LayoutNode } from '@/core/layout';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { useOnReturn } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { isRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { handleError } from '@/core/telemetry/errors';
import { logRecord, resetGlobalScreenTime } from '@/core/telemetry/log';
import { GET__NOTIFICATIONS_LAYOUT, GET_EMPTY_NOTIFICATIONS_LAYOUT } from '@/data/catalogue/support';
import { Card } from '@/design-system/basics/Card';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { showErrorToast } from '@/design-system/sheets/messages';
import { useTheme } from '@/design-system/theme/useTheme';
import { runAction } from '@/sdui/kit/runAction';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { type ServerPageState, useServerPage } from '@/sdui/page/useServerPage';
import { markRead, type ReceivedMessage, readInbox } from './inbox';
import { MessageList } from './MessageList';

const FRAME = { document: GET__NOTIFICATIONS_LAYOUT, variables: {}, isCached: true };
const EMPTY = { document: GET_EMPTY_NOTIFICATIONS_LAYOUT, variables: {}, isCached: true };
const outline = { shimmerType: 'market' } as const;

const follow = (link: string) =>
  link ? runAction('checkExternalNotificationLink', { params: { link } }) : undefined;

interface InboxProps {
  messages: readonly ReceivedMessage[];
  frame: readonly LayoutNode[];
  /** The page that is shown when there are no messages. It also names the events. */
  empty: ServerPageState;
  reload: () => Promise<void>;
}

function Inbox({ messages, frame, empty, reload }: InboxProps) {
  const { text } = useTheme();
  const unread = messages.filter(({ isRead }) => !isRead);
  const eventOf = (operation: string) => readPath(empty.answer, `logServiceEvent.${operation}`);

  const refresh = useSingleFlight(async () => {
    resetGlobalScreenTime();
    await reload();
  });
  const logUnread = useEffectEvent(() =>
    logRecord(eventOf('getInboxMessageUnreadCount'), { numberOfUnreadNotification: `${unread.length}` }),
  );
  const knowsEvents = !empty.isLoading;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer of the inbox is told
  useEffect(() => {
    if (knowsEvents) logUnread();
  }, [messages, knowsEvents]);

  const open = (message: ReceivedMessage) => {
    const { id, link: url } = message;
    logRecord(eventOf('markReadInboxMessageForId'), { id, url });
    void attempt(async () => {
      await markRead([message]);
      await reload();
    });
    return follow(url);
  };
  const pressButton = ({ id, buttons }: ReceivedMessage, index: number) => {
    const { label = '', link: url = '' } = buttons[index] ?? {};
    const event = eventOf(index ? 'handleSecondaryCTA' : 'handlePrimaryCTA');
    logRecord(isRecord(event) && { ...event, name: `${label} CTA Clicked` }, { id, url });
    return follow(url);
  };
  const markAll = async () => {
    logRecord(eventOf('handleMarkAllRead'));
    try {
      await markRead(unread);
    } catch (error) {
      handleError(error);
      showErrorToast({ type: 'error' });
    }
    await reload();
  };

  return (
    <ScreenBody
      // black, because the cards of read messages have the usual colour of a page
      color="black"
      horizontalPadding="sm"
      bottomPadding="sm"
      stickyHeaderIndex={1}
      refreshControl={
        <PullToRefresh isRefreshing={refresh.busy} onRefresh={refresh.run} colour={text.white} />
      }
    >
      <LayoutNodes nodes={frame.filter(({ type }) => type === 'header')} />
      {messages.length ? (
        <MessageList
          messages={messages}
          frame={frame}
          onOpen={open}
          onButton={pressButton}
          onMarkAll={unread.length ? markAll : undefined}
        />
      ) : (
        <Card flexGrow={1} alignItems="center" justifyContent="center">
          <LayoutNodes nodes={empty.hasFailed ? [tryAgain(empty.retry)] : (empty.layout?.nodes ?? [])} />
        </Card>
      )}
    </ScreenBody>
  );
}

/** All that the engagement service has written to the user. The server draws the frame around it. */
export function NotificationCenter() {
  const frame = useServerPage(FRAME);
  const empty = useServerPage(EMPTY);
  const inbox = useAnswer('inbox', readInbox, { repeats: true });
  useOnReturn(inbox.retry);
  const isOutdated = inbox.hasFailed && !!inbox.value;
  useEffect(() => {
    if (isOutdated) showErrorToast({ type: 'error' });
  }, [isOutdated]);

  if (frame.layout && inbox.value)
    return <Inbox messages={inbox.value} frame={frame.layout.nodes} empty={empty} reload={inbox.retry} />;
  const page = {
    ...frame,
    layout: undefined,
    hasFailed: frame.hasFailed || inbox.hasFailed,
    retry: () => {
      if (frame.hasFailed) frame.retry();
      if (inbox.hasFailed) void inbox.retry();
    },
  };
  return <PageView page={page} body={outline} />;
}
