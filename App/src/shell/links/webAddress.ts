import {
  findFocusedRoute,
  type LinkingOptions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import { navigationRef, rootState } from '@/core/navigation/navigation';
import type { AppRoute } from '@/core/navigation/routes';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { withoutSecrets } from '@/core/telemetry/withoutSecrets';
import { findRoute } from '@/shell/routes/routes';
import { openEarlier } from './launch';
import { leaveForeignPage } from './ownHistory';
import { INNER } from './target';

/**
 * Parameters that stay out of the address, besides secrets: personal data, what only holds for this session, and what
 * the path says already.
 */
const PRIVATE = /phone|mobile|mail|account|ifsc|aadhaar|^pan|^kid$|^dob$|^ticket$|^navigation$/i;

/** What the address may tell of a page's parameters. */
function toldBy(route: AppRoute | undefined, params: object = {}): object {
  if (route?.reopensByAsset) {
    const pageName = readPath(params, 'pageName');
    return { asset: readPath(params, 'asset') ?? (pageName && getAssetClassQueryTenant(pageName)) };
  }
  return route?.isClosedToLinks ? {} : params;
}

/** The short plain parameters, from which the screen can load its content again after a reload. */
function queryOf({ params: inner, ...params }: AnyRecord): string {
  const plain = (record: unknown) =>
    Object.entries(isRecord(record) ? withoutSecrets(record) : {}).filter(
      ([name, value]) =>
        !PRIVATE.test(name) &&
        ['string', 'number', 'boolean'].includes(typeof value) &&
        !/\?|.{200}/.test(`${value}`),
    );
  // some pages of the backend have parameters of their own within those of the route
  const pairs = [...plain(params), ...plain(inner).map(([name, value]) => [INNER + name, value])];
  return pairs.map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('=')).join('&');
}

/** In a browser the address follows the screen: "/ASSET?symbol=btc". It is read like any other link. */
export const webAddress: LinkingOptions<ParamListBase> = {
  prefixes: [],
  getPathFromState: (state) => {
    const focused = findFocusedRoute(state);
    const route = focused && findRoute(focused.name);
    // after the PIN the user returns to the page of this address, so it stays. Two slashes at its beginning would name
    // another host
    if (route?.when === 'locked') return location.pathname.replace(/^\/+/, '/') + location.search;
    const isTab = state.routes.at(-1)?.name !== focused?.name;
    const query = isTab ? '' : queryOf({ ...toldBy(route, focused?.params) });
    return `/${focused?.name ?? ''}${query && `?${query}`}`;
  },
  getStateFromPath: (path) => {
    // the launch link is opened elsewhere; later ones come from the browser's history before a reload
    if (!navigationRef.isReady()) return undefined;
    if (!leaveForeignPage()) openEarlier(path);
    // with this answer, the open page takes the place of its entry in the history. Without, it would get a new one, and
    // going back from there would open it again
    return { ...rootState(), stale: true } as PartialState<NavigationState>;
  },
};
