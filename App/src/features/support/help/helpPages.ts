import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { type AnyRecord, own } from '@/core/records';
import { put } from '@/data/store/put';

interface SupportParams {
  asset?: string;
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
  const { asset, reference } = params;
  put('support', {
    isSearchVisible: false,
    assetType: asset === 'us-stocks' || asset === 'fixed-deposit' ? asset : 'crypto',
  });
  own(contents, reference)?.(params);
  if (page) navigate(page, params);
};
