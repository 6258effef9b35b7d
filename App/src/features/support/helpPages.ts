import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { own } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { store } from '@/data/store/store';
import {
  setAssetType,
  setSelectedArticle,
  setSubtopicId,
  setSupportDataId,
  setSupportSearchVisible,
} from '@/data/store/support';

type SupportParams = ActionParams & {
  asset?: string;
  /** The page that is opened, and below, what it shows. */
  reference?: string;
  topicId?: string;
  subtopicId?: string | number;
  selectedArticle?: string;
};

const contents: Readonly<Record<string, (params: SupportParams) => Parameters<typeof store.dispatch>[0]>> = {
  articles: ({ subtopicId = '' }) => setSubtopicId(subtopicId),
  articleWebView: ({ selectedArticle = '' }) => setSelectedArticle(selectedArticle),
  subTopics: ({ topicId = '' }) => setSupportDataId(topicId),
};

/** Leads through the help pages, which know from the store what to show. */
export function SupportScreenNavigation({ page, params = {} }: ActionDescriptor) {
  const { asset, reference } = params as SupportParams;
  const content = own(contents, reference);
  store.dispatch(setSupportSearchVisible(false));
  store.dispatch(setAssetType(asset === 'us-stocks' || asset === 'fixed-deposit' ? asset : 'crypto'));
  if (content) store.dispatch(content(params as SupportParams));
  logEvent(params.eventDetails);
  if (page) navigate(page, params);
}
