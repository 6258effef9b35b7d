import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'STORY', title: 'Story' },
  { name: 'YOUTUBE_PLAYER', title: 'Video' },
];
