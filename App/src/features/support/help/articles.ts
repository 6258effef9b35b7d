import { isSame, readPath, recordsIn } from '@/core/records';

/** An article as the search finds it. */
export interface Hit {
  id?: unknown;
  topic_id?: unknown;
  heading: string;
  link?: string;
  assetType?: string;
}

export const hitsIn = (answer: unknown) =>
  recordsIn<Hit>(readPath(answer, 'data.articles')).filter(({ heading }) => heading);

/** Finds a topic by its id, at any of the three levels. */
export function topicWith(id: unknown, tree: unknown) {
  const topics = recordsIn(tree);
  const parts = topics.flatMap((topic) => recordsIn(topic.topics));
  const smaller = parts.flatMap((part) => recordsIn(part.topics));
  return [...topics, ...parts, ...smaller].find((topic) => isSame(topic.id, id));
}

/** The address of an article. The link in the help's own list is more reliable than that of the search. */
export function articleAddress({ id, topic_id, link }: Hit, tree: unknown): string {
  const known = recordsIn(topicWith(topic_id, tree)?.articles).find(
    (article) => isSame(article.id, id) && article.link,
  );
  return String(known?.link || link || '');
}
