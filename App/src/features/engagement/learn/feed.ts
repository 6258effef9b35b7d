import type { LayoutNode } from '@/core/layout';
import { isRecord, readPath, withoutNull } from '@/core/records';
import type { CryptoByte } from '@/features/engagement/cards/bytes';
import { findComponent } from '@/sdui/kit/registries';

/** What the feed is opened with. A link brings all of it as text. */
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
  /** What it was asked for with. */
  variables: ReturnType<typeof variablesFrom>;
  entries: readonly Entry[];
  /** How many have been sent, those that cannot be drawn included. */
  sent: number;
  /** More may follow. */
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

/** Whether anything certain is wanted. A tab also gets parameters that are meant for others. */
export const isSpecial = (params: LearnParams) =>
  !!(params.heading || params.activeType) || Object.values(variablesFrom(params)).some(Boolean);

/** A feed of which nothing has come yet. */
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

/** The feed with what an answer adds to it. */
export function grown(feed: Feed, answer: unknown): Feed {
  const sent = feedNodes(answer);
  const items = readPath(answer, 'items');
  // the two lists belong together by their places, so these are compared before anything is left out
  const added = sent.flatMap((node, i): Entry[] => {
    const item = Array.isArray(items) ? items[i] : undefined;
    const byte: CryptoByte = isRecord(item) ? withoutNull(item) : {};
    const isDrawn = isRecord(node) && findComponent(node.type) !== undefined;
    return isDrawn ? [{ key: String(byte.crypto_byte_id ?? `at ${feed.sent + i}`), node, byte }] : [];
  });
  // what was published meanwhile moves the others on, and some come twice
  const all = new Map([...feed.entries, ...added].map((entry) => [entry.key, entry]));
  return {
    ...feed,
    entries: [...all.values()],
    sent: feed.sent + sent.length,
    isOpen: readPath(answer, 'hasData') === true && sent.length > 0,
  };
}

/** The page at which the next ones are asked for: ten before the end, but not at once. */
export const turningPoint = (count: number) => Math.min(count, Math.max(2, count - 9));
