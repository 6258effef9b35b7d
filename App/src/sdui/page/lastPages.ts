import { onSession } from '@/data/session/events';

const MOST = 20;

/** Pages as the user has seen them last, by name. */
const pages = new Map<string | undefined, unknown>();
onSession('ended', () => pages.clear());

export const lastPage = (name: string | undefined) => pages.get(name);
export const forgetPage = (name: string | undefined) => pages.delete(name);

export function keepPage(name: string, answer: unknown) {
  // the newest page goes to the end, so that the first one is the oldest
  pages.delete(name);
  pages.set(name, answer);
  const [oldest] = pages.keys();
  if (pages.size > MOST) pages.delete(oldest);
}
