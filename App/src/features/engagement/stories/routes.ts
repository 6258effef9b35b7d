import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'STORY', title: 'Story', getComponent: screen('Story') },
  { name: 'YOUTUBE_PLAYER', title: 'Video', getComponent: screen('YtPlayer') },
];
