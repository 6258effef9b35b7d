import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'SUPPORT_SEARCH', title: 'Search help', getComponent: screen('SupportSearch'), when: 'always', options: { animation: 'slide_from_bottom' } },
  { name: 'SUPPORT', title: 'Help', getComponent: screen('Support'), when: 'always' },
  { name: 'SUPPORTTOPICS', title: 'Help topics', getComponent: screen('SupportTopics'), when: 'always' },
  { name: 'SUPPORTSUBTOPICS', title: 'Help topics', getComponent: screen('SupportSubtopics'), when: 'always' },
  { name: 'SUPPORTARTICLES', title: 'Help articles', getComponent: screen('SupportArticles'), when: 'always' },
  { name: 'SUPPORTARTICLEWEBVIEW', title: 'Help', getComponent: screen('SupportArticle'), when: 'always', isClosedToLinks: true, reopensAs: 'SUPPORT' },
  { name: 'CRYPTOCURRENCY', title: 'Help', getComponent: screen('Support'), when: 'always' },
];
