import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'PROFILE', title: 'Profile' },
  { name: 'SETTINGS', title: 'Settings' },
  { name: 'ABOUT', title: 'About' },
];
