export { Support } from './Support';
export { SupportArticle } from './SupportArticle';
export { SupportSearch } from './SupportSearch';
export { SupportArticles, SupportSubtopics, SupportTopics } from './topicPages';
