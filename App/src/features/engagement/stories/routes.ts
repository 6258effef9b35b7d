import type { AppRoute } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'STORY', title: 'Story', getComponent: screen('Story') },
  { name: 'YOUTUBE_PLAYER', title: 'Video', getComponent: screen('YtPlayer') },
];
