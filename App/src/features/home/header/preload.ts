import { Image } from 'expo-image';
import { isRecord } from '@/core/records';
import { LEARN_LAYOUTV2 } from '@/data/catalogue/engagement';
import { HOME_STORY_BANNERS } from '@/data/catalogue/home';
import { client } from '@/data/graphql/client';
import { sameSession } from '@/data/session/session';
import { setLearnLayoutData } from '@/data/store/localState';
import { store } from '@/data/store/store';

/** The first entries of the learn tab. */
export async function preloadFeed() {
  const isStillOurs = sameSession();
  const { data } = await client.query({
    query: LEARN_LAYOUTV2,
    variables: { count: 3 },
    fetchPolicy: 'no-cache',
  });
  const feed = data?.getCryptoBytesLayoutV2;
  if (!isRecord(feed) || !isStillOurs()) return;
  const { byteLayout = [], coinSymbols = [], items = [], hasData = false, config } = feed;
  store.dispatch(
    setLearnLayoutData({ layout: byteLayout, coinSymbols, items, heading: 'Your Feed', hasData, config }),
  );
}

/** The pictures of the stories. */
export async function preloadStories() {
  const { data } = await client.query({ query: HOME_STORY_BANNERS, fetchPolicy: 'no-cache' });
  const addresses = data?.getHomeStoryBanners;
  if (Array.isArray(addresses) && addresses.length) await Image.prefetch(addresses);
}
