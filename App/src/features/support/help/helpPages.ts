import type { Action } from '@/core/layout';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { type AnyRecord, own, readPath } from '@/core/records';
import { put } from '@/data/store/put';

interface SupportParams {
  /** The page that is opened, and below, what it shows. */
  reference?: string;
  topicId?: string;
  subtopicId?: string | number;
  selectedArticle?: string;
}

const contents: Readonly<Record<string, (params: SupportParams) => void>> = {
  articles: ({ subtopicId = '' }) => put('support', { subtopicId }),
  articleWebView: ({ selectedArticle = '' }) => put('support', { selectedArticle }),
  subTopics: ({ topicId = '' }) => put('support', { topicId }),
};

/** Leads through the help pages, which know from the store what to show. */
export const SupportScreenNavigation: Action<SupportParams & AnyRecord> = ({ page, params }) => {
  own(contents, params.reference)?.(params);
  if (page) navigate(page, params);
};

/** Searches the help on what the page is about that the user sees. */
export function openSearch() {
  const route = currentRoute();
  const assetClass = route?.name === 'SUPPORT' ? '' : String(readPath(route?.params, 'asset') || 'Crypto');
  navigate('SUPPORT_SEARCH', { assetClass });
}
