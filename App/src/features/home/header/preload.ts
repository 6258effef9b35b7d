/*
 * Fetches ahead what the header's user may open next: the feed goes into the local state, and
 * story pictures into the image cache.
 */
import { Image } from 'expo-image';
import { isRecord } from '@/core/records';
import { LEARN_LAYOUTV2 } from '@/data/catalogue/engagement';
import { HOME_STORY_BANNERS } from '@/data/catalogue/home';
import { ask } from '@/data/graphql/ask';
import { put } from '@/data/store/put';

/** The first entries of the learn tab. */
export async function preloadFeed() {
  const feed = await ask(LEARN_LAYOUTV2, { count: 3 });
  if (!isRecord(feed)) return;
  // The defaults stand in for undefined fields only; a null from the backend is passed on.
  const { byteLayout = [], coinSymbols = [], items = [], hasData = false, config } = feed;
  put('localState', {
    learnLayoutData: { layout: byteLayout, coinSymbols, items, heading: 'Your Feed', hasData, config },
  });
}

/** The pictures of the stories. */
export async function preloadStories() {
  const addresses = await ask(HOME_STORY_BANNERS);
  if (Array.isArray(addresses) && addresses.length) await Image.prefetch(addresses);
}
