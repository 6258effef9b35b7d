import type { LayoutNode } from '@/core/layout';
import { isRecord, readPath } from '@/core/records';
import type { CryptoByte } from '@/features/engagement/cards/bytes';
import { findComponent } from '@/sdui/kit/registries';

/** The parameters that open the feed. In a link, all of them are text. */
export interface LearnParams {
  /** What to show first. */
  id?: number | string;
  articleId?: number | string;
  byteTypes?: readonly string[] | string;
  assetTypes?: readonly string[] | string;
  hashtags?: readonly string[] | string;
  count?: number | string;
  start?: number | string;
  heading?: string;
  /** The topic's name; empty for the general feed. */
  activeType?: string;
}

/** A page of the feed: how it is drawn, and what it is about. */
interface Entry {
  key: string;
  node: LayoutNode;
  byte: CryptoByte;
}

export interface Feed {
  topic: string;
  heading: string;
  /** The variables that the feed was requested with. */
  variables: ReturnType<typeof variablesFrom>;
  entries: readonly Entry[];
  /** How many entries the backend has sent, including those that cannot be drawn. */
  sent: number;
  /** Whether the backend may have more entries. */
  isOpen: boolean;
}

const KINDS = ['article', 'quiz', 'poll', 'reel'];
const listIn = (value: unknown) => {
  const list = typeof value === 'string' ? value.split(',').filter(Boolean) : value;
  return Array.isArray(list) && list.length ? list.map(String) : undefined;
};
const numberIn = (value: unknown) => Number(value) || undefined;

const variablesFrom = (params: LearnParams) => ({
  count: numberIn(params.count),
  start: numberIn(params.start),
  byte_types: listIn(params.byteTypes),
  asset_types: listIn(params.assetTypes),
  crypto_byte_id: numberIn(params.id) ?? numberIn(params.articleId),
  hashtags: listIn(params.hashtags),
});

/**
 * Whether the parameters ask for a topic or for certain entries. Others do not count, because a tab also gets some that
 * are meant for other pages.
 */
export const isSpecial = (params: LearnParams) =>
  !!(params.heading || params.activeType) || Object.values(variablesFrom(params)).some(Boolean);

/** A feed without entries yet. */
export const newFeed = (params: LearnParams): Feed => ({
  topic: params.activeType ?? '',
  heading: params.heading ?? '',
  variables: variablesFrom(
    isSpecial(params) ? { ...params, byteTypes: listIn(params.byteTypes) ?? KINDS } : {},
  ),
  entries: [],
  sent: 0,
  isOpen: true,
});

export function feedNodes(answer: unknown): readonly LayoutNode[] {
  const nodes = readPath(answer, 'byteLayout.components');
  return Array.isArray(nodes) ? nodes : [];
}

/** The feed with the entries of an answer added. */
export function grown(feed: Feed, answer: unknown): Feed {
  const sent = feedNodes(answer);
  const items = readPath(answer, 'items');
  // an entry has the same position in both lists, so they are paired before any entry is left out
  const added = sent.flatMap((node, i): Entry[] => {
    const item = Array.isArray(items) ? items[i] : undefined;
    const byte: CryptoByte = isRecord(item) ? item : {};
    const isDrawn = isRecord(node) && findComponent(node.type) !== undefined;
    return isDrawn ? [{ key: String(byte.crypto_byte_id ?? `at ${feed.sent + i}`), node, byte }] : [];
  });
  // entries published meanwhile shift the others, so that some come twice
  const all = new Map([...feed.entries, ...added].map((entry) => [entry.key, entry]));
  return {
    ...feed,
    entries: [...all.values()],
    sent: feed.sent + sent.length,
    isOpen: readPath(answer, 'hasData') === true && sent.length > 0,
  };
}

/**
 * The index of the page that loads more entries when the user reaches it: the first of the last nine, but never one of
 * the first two.
 */
export const turningPoint = (count: number) => Math.min(count, Math.max(2, count - 9));
