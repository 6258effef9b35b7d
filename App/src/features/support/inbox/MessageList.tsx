import { type LayoutNode, withAttributes } from '@/core/layout';
import { NotificationCard } from '@/design-system/cards/NotificationCard';
import { LongList } from '@/design-system/screens/LongList';
import { space } from '@/design-system/theme/spacing';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { patchNodes } from '@/sdui/page/patchNodes';
import { byDay, type DatedMessage } from './days';
import type { ReceivedMessage } from './inbox';

interface MessageListProps {
  messages: readonly ReceivedMessage[];
  /** The layout of the page: what heads a day, and the icon of the cards. */
  frame: readonly LayoutNode[];
  onOpen: (message: ReceivedMessage) => unknown;
  onButton: (message: ReceivedMessage, index: number) => unknown;
  /** Without it there is nothing to mark. */
  onMarkAll?: () => unknown;
}

type Item = { day: string } | DatedMessage;

/** The messages under the days on which they came. */
export function MessageList({ messages, frame, onOpen, onButton, onMarkAll }: MessageListProps) {
  const nodeOf = (type: string) => frame.find((node) => node.type === type);

  const heading = (day: string) => {
    const header = nodeOf(day === 'Today' ? 'todayNotificationCardsHeader' : 'notificationCardsHeader');
    return patchNodes(header?.subComponents ?? [], {
      header_main: (row) => {
        const [title, control] = row.subComponents ?? [];
        const parts = [
          title && withAttributes(title, { text: undefined, children: day }),
          onMarkAll && control && withAttributes(control, { actions: { onClick: { name: onMarkAll } } }),
        ];
        return { ...row, subComponents: parts.filter((part) => !!part) };
      },
    });
  };

  const iconURL = nodeOf('notificationCard')?.attributes?.iconURL;
  const card = (message: DatedMessage) => {
    const [first, second] = message.buttons;
    return (
      <NotificationCard
        title={message.title}
        message={message.words}
        date={message.date}
        isRead={message.isRead}
        iconURL={typeof iconURL === 'string' ? iconURL : undefined}
        onClick={() => onOpen(message)}
        primaryCTALabel={first?.label}
        primaryCTALink={first?.link}
        onPrimaryCTAClick={() => onButton(message, 0)}
        secondaryCTALabel={second?.label}
        secondaryCTALink={second?.link}
        onSecondaryCTAClick={() => onButton(message, 1)}
      />
    );
  };

  const items = byDay(messages).flatMap(({ title, messages }): Item[] => [{ day: title }, ...messages]);
  return (
    <LongList
      items={items}
      keyOf={(item) => ('day' in item ? item.day : `${item.account} ${item.id}`)}
      kindOf={(item) => ('day' in item ? 'day' : 'message')}
      gap={space(2)}
      draw={(item) => ('day' in item ? <LayoutNodes nodes={heading(item.day)} /> : card(item))}
    />
  );
}
