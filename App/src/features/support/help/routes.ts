import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'SUPPORT_SEARCH', title: 'Search help' },
  { name: 'SUPPORT', title: 'Help', when: 'always' },
  { name: 'SUPPORTTOPICS', title: 'Help topics', when: 'always' },
  { name: 'SUPPORTSUBTOPICS', title: 'Help topics', when: 'always' },
  { name: 'SUPPORTARTICLES', title: 'Help articles', when: 'always' },
  { name: 'SUPPORTARTICLEWEBVIEW', title: 'Help', when: 'always', isClosedToLinks: true, reopensAs: 'SUPPORT' },
  { name: 'CRYPTOCURRENCY', title: 'About crypto', when: 'always' },
];
