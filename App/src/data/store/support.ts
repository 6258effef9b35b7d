import type { AnyRecord } from '@/core/records';
import { slice } from './slice';

const initialState = {
  topicId: '',
  subtopicId: '' as string | number,
  subTopictitle: '',
  supportSubtopicData: {} as AnyRecord,
  articles: {} as AnyRecord,
  articleTitle: '',
  /** The address of the article to show. */
  selectedArticle: '',
  additionaData: {} as AnyRecord,
  zenChatToken: '',
  /** The ways to contact us, on the page of an article. */
  isBottomSheetVissible: false,
  isSearchVisible: false,
  /** The asset class whose help the user entered last; it chooses the channel of a chat. */
  assetType: '' as '' | 'us-stocks' | 'fixed-deposit' | 'crypto',
};

const { reducer, set } = slice('support', initialState);

export { reducer as support };

export const setAdditionalData = set('setAdditionalData', 'additionaData');
export const setArticles = set('setArticles', 'articles');
export const setArticleTitle = set('setArticleTitle', 'articleTitle');
export const setAssetType = set('setAssetType', 'assetType');
export const setBottomSheetVisible = set('setBottomSheetVisible', 'isBottomSheetVissible');
export const setSelectedArticle = set('setSelectedArticle', 'selectedArticle');
export const setSubtopicId = set('setSubtopicId', 'subtopicId');
export const setSupportDataId = set('setSupportDataId', 'topicId');
export const setSupportSearchVisible = set('setSupportSearchVisible', 'isSearchVisible');
export const setSupportSubTopicScreenTitle = set('setSupportSubTopicScreenTitle', 'subTopictitle');
export const setSupportSubtopicsData = set('setSupportSubtopicsData', 'supportSubtopicData');
export const setZenChatToken = set('setZenChatToken', 'zenChatToken');
