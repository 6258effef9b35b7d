import { crypto, layout, lumeth, query, superApp } from './operation';

export const GET_ARTICLES = superApp.layout('getSupportArticles', {
  topicId: 'Int!',
  subtopicId: 'Int!',
  hasRequestedSubArticles: 'Boolean!',
  secondarySubtopicId: 'Int!',
  asset: 'String!',
  params: 'JSON',
});
export const GET_ARTICLE_WEBVIEW_FOOTER = layout('getArticleContactFooter', { params: 'JSON' });
export const GET_EMPTY_NOTIFICATIONS_LAYOUT = crypto.layout('getEmptyNotificationsLayout', {
  params: 'JSON',
});
export const GET_SUBTOPICS = superApp.layout('getSupportSubTopics', {
  topicId: 'String!',
  asset: 'String!',
  params: 'JSON',
});
export const GET_SUPPORT_TOPICS = superApp.layout('getSupportTopics', {
  asset: 'String!',
  topicsType: 'String',
  params: 'JSON',
});
export const GET__NOTIFICATIONS_LAYOUT = crypto.layout('getNotificationLayout', { params: 'JSON' });
export const PROFILE_LAYOUT = lumeth.layout('getProfileLayoutV6', { params: 'JSON' });

export const GET_CHAT_SUPPORT = crypto.query('getChatSupportDetails');
export const GET_SUPPORT_DATA = superApp.query('GetAllSupportData');
export const GET_SUPPORT_SEARCH_RESULTS = superApp.query('getSearchResults', {
  searchQuery: 'JSON!',
  params: 'JSON',
});
export const GET_USER_INFO = query('getUserInfo', {}, { root: 'user', select: 'is_premium_user' });
export const GET_ZENCHAT_TOKEN = crypto.query('getZenchatToken');
