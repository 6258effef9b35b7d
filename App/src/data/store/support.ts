import type { AnyRecord } from '@/core/records';

export const support = {
  topicId: '',
  subtopicId: '' as string | number,
  subTopictitle: '',
  supportSubtopicData: {} as AnyRecord,
  articles: {} as AnyRecord,
  articleTitle: '',
  /** The address of the article to show. */
  selectedArticle: '',
  /** How the help page that the user sees calls the events of a search. */
  additionaData: {} as AnyRecord,
  zenChatToken: '',
  /** The ways to contact us, on the page of an article. */
  isBottomSheetVissible: false,
  isSearchVisible: false,
  /** The asset class whose help the user entered last; it chooses the channel of a chat. */
  assetType: '' as '' | 'us-stocks' | 'fixed-deposit' | 'crypto',
};
