import type { Action } from '@/core/layout';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { type AnyRecord, own, readPath } from '@/core/records';
import { put } from '@/data/store/put';

interface SupportParams {
  /** The kind of page that opens. The fields below say what it shows. */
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

/** Opens a help page. What it shows is written to the store, where the page reads it. */
export const SupportScreenNavigation: Action<SupportParams & AnyRecord> = ({ page, params }) => {
  own(contents, params.reference)?.(params);
  if (page) navigate(page, params);
};

/** Opens the search of the help, for the asset class of the current page. */
export function openSearch() {
  const route = currentRoute();
  const assetClass = route?.name === 'SUPPORT' ? '' : String(readPath(route?.params, 'asset') || 'Crypto');
  navigate('SUPPORT_SEARCH', { assetClass });
}
