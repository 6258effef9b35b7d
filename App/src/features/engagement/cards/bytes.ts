import { APP_NAME } from '@/core/config/appName';
import { calculatedENV } from '@/core/config/settings';
import { shareText } from '@/core/platform/share';
import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { runAction } from '@/sdui/kit/runAction';

/** One thing to learn: an article, a quiz, a poll or a reel. What only one kind has is declared beside its card. */
export interface CryptoByte {
  crypto_byte_id?: number;
  byte_type?: string;
  heading?: string;
  author?: string;
  category?: unknown;
  hashtags?: readonly string[];
  asset_type?: string;
  hasTradeNow?: boolean;
  /** Address of the full article. */
  external_link?: string;
  /** Address under which it is shared. */
  deep_link?: string;
  /** Its picture in several sizes. */
  thumbnails?: Pictures;
  /** Its place in the feed. */
  index?: number;
}

export type Pictures = readonly { uri: string }[];
/** The size that fits a page. */
export const pictureOf = (pictures?: Pictures) => pictures?.[2]?.uri;

/** The properties of an event about a byte, and those that the caller adds. */
export const byteProperties = (byte: CryptoByte = {}, more?: Readonly<AnyRecord>): AnyRecord => ({
  category: JSON.stringify(byte.category),
  tags: JSON.stringify(byte.hashtags),
  type: byte.byte_type,
  author: byte.author,
  topic: byte.heading,
  assetClass: byte.asset_type ?? 'crypto',
  trade_now_available: byte.hasTradeNow ? 'yes' : 'no',
  read_more: byte.external_link ? 'yes' : 'no',
  ...more,
});

/** The service behind the old short links is gone: the app's own link takes their place. */
const linkTo = ({ deep_link = '', crypto_byte_id }: CryptoByte) =>
  deep_link.includes('onelink')
    ? `${calculatedENV('WEB_LINK_PREFIX')}?navigation=CRYPTO_BYTES&id=${crypto_byte_id}`
    : deep_link;

export async function shareByte(byte: CryptoByte = {}): Promise<void> {
  const { byte_type, heading } = byte;
  const link = linkTo(byte);
  if (!byte_type || !heading || !link) return;
  const shared = await shareText(
    `Check out this ${byte_type}, ${heading}, I found on the ${APP_NAME} App!\n\t\tDownload ${APP_NAME} to trade crypto simply and securely and get market updates and the latest crypto news: ${link}`,
  );
  if (shared === 'copied') showNotificationToast('action', 'Copied to clipboard');
}

/** Opens the full article. */
export function readOn(byte: CryptoByte = {}) {
  logService({
    name: 'Inshorts Read More Clicked',
    allProperties: byteProperties(byte, { position: Number(byte.index ?? 0) + 1 }),
  });
  const params = { webURL: byte.external_link, disablePointerEvents: false };
  return runAction('goToPage', { page: 'GENERIC_WEBVIEW', params });
}
