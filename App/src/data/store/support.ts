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
  /** The names that the server gives to the events of a search, on the help page that the user sees. */
  additionaData: {} as AnyRecord,
  zenChatToken: '',
  /** Whether the sheet with the ways to contact us is open, on the page of an article. */
  isBottomSheetVissible: false,
  isSearchVisible: false,
  /** The asset class whose help the user entered last; it chooses the channel of a chat. */
  assetType: '' as '' | 'us-stocks' | 'fixed-deposit' | 'crypto',
};
