import type { AppRoute } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

export const screen = screensOf(() => import('./screens'));

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'LEARN', title: 'Learn', getComponent: screen('Learn') },
];
