import { type PushMessage, showNotification } from '@/core/platform/push';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { withoutNull } from '@/core/withoutNull';
import { put } from '@/data/store/put';
import { openPush } from '@/shell/links/openLink';

type PushData = Readonly<AnyRecord>;

/** The support chat that a push message belongs to, if any. iPhones have it in another field. */
const conversationIn = (data: PushData | undefined) =>
  String(data?.conversation_id || readPath(data, 'aps.conversationId') || '');

/** A push message that arrives while the app is open is shown by the app itself; the support chat shows its own. */
export function receivePush({ data, notification }: PushMessage) {
  if (conversationIn(data) || !notification?.title || !notification.body) return;
  void showNotification(notification.title, notification.body, data);
}

const textIn = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Reads a record from JSON, because the messaging service only carries texts. */
function recordIn(value: unknown): AnyRecord {
  try {
    const record: unknown = typeof value === 'string' ? JSON.parse(value) : value;
    return isRecord(record) ? withoutNull(record) : {};
  } catch {
    return {};
  }
}

/** Opens what a push message leads to, as soon as the user may see it. */
export function tapPush(data: PushData) {
  const conversationid = conversationIn(data);
  if (conversationid) return put('user', { salesforceChatDetails: { isQuitState: true, conversationid } });
  return openPush({
    // the engagement service writes its link in a field of its own
    click_action: textIn(data.click_action) ?? textIn(data.wzrk_dl),
    navigation: textIn(data.navigation),
    params: recordIn(data.params),
  });
}
