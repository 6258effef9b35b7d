import { APP_NAME } from '@/core/config/appName';
import type { AppRoute, RouteRow, SignInState } from '@/core/navigation/routes';
import { allRoutes } from '@/sdui/kit/registries';
import { Dynamic } from '@/sdui/page/Dynamic';
import { SentEarlier } from '@/shell/links/SentEarlier';
import { Dashboard } from './Dashboard';
import { gallery, webpage } from './files';

/** The screens that belong to no area. */
// biome-ignore format: a table reads best in rows
export const routes: readonly RouteRow[] = [
  { name: 'DASHBOARD', title: APP_NAME, getComponent: () => Dashboard, first: 'signedIn' },
  { name: 'ARTICLE_WEBVIEW', title: 'Article', getComponent: webpage('GenericWebView') },
  { name: 'DYNAMIC', title: APP_NAME, getComponent: () => Dynamic },
  { name: 'DYNAMIC_SLIDE_FROM_RIGHT', title: APP_NAME, getComponent: () => Dynamic, options: { animation: 'slide_from_right' } },
  { name: 'DYNAMIC_SLIDE_FROM_LEFT', title: APP_NAME, getComponent: () => Dynamic, options: { animation: 'slide_from_left' } },
  { name: 'GENERIC_WEBVIEW', title: APP_NAME, getComponent: webpage('GenericWebView'), when: 'always' },
  { name: 'NONAUTH_DYNAMIC', title: APP_NAME, getComponent: () => Dynamic, when: 'always' },
  { name: 'SENT_EARLIER', title: 'Sent already', getComponent: () => SentEarlier, isClosedToLinks: true },
  ...(gallery ? [{ name: 'GALLERY', title: 'Gallery', getComponent: gallery('Gallery'), when: 'always' } as const] : []),
];

/** The screens that are open to the user. The app begins with the first of them. */
export function routesFor(state: SignInState, isSuperAppHome: boolean): readonly AppRoute[] {
  const open = ['always', state];
  if (state === 'signedIn') open.push(isSuperAppHome ? 'superApp' : 'notSuperApp');
  const isFirst = (route: AppRoute) => Number(route.first === state);
  return allRoutes()
    .filter(({ when = 'signedIn' }) => open.includes(when))
    .sort((a, b) => isFirst(b) - isFirst(a));
}

/** Finds a route by its name. Servers and links write names in small or large letters. */
export const findRoute = (name: string): AppRoute | undefined =>
  allRoutes().find((route) => route.name === name) ??
  allRoutes().find((route) => route.name === name.toUpperCase());
