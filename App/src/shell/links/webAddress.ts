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
import { signInState } from '@/data/session/signInState';
import { store } from '@/data/store/store';
import { findRoute } from '@/shell/routes/routes';
import { openEarlier } from './launch';
import { leaveForeignPage } from './ownHistory';
import { INNER } from './target';

/** The code of an invitation, in an address. */
const INVITATION = /^(?:ref_tag|deep_link_sub1)$/;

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
function queryOf({ params: inner, ...params }: AnyRecord): string[] {
  const plain = (record: unknown) =>
    Object.entries(isRecord(record) ? withoutSecrets(record) : {}).filter(
      ([name, value]) =>
        !PRIVATE.test(name) &&
        !INVITATION.test(name) &&
        ['string', 'number', 'boolean'].includes(typeof value) &&
        !/\?|.{200}/.test(`${value}`),
    );
  // some pages of the backend have parameters of their own within those of the route
  const pairs = [...plain(params), ...plain(inner).map(([name, value]) => [INNER + name, value])];
  return pairs.map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='));
}

/**
 * The invitation that the address holds. It stays there until the new user has signed in: while they read the SMS, a
 * phone's browser may drop the page, and load it again later.
 */
function invitationHere(): string[] {
  if (signInState(store.getState().authReducer.authState) !== 'signedOut') return [];
  // phones, too, ask for the addresses of tabs
  const query = globalThis.location?.search ?? '';
  return query
    .slice(1)
    .split('&')
    .filter((pair) => INVITATION.test(pair.split('=')[0] ?? ''));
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
    const query = isTab ? [] : queryOf({ ...toldBy(route, focused?.params) });
    const whole = [...query, ...invitationHere()].join('&');
    return `/${focused?.name ?? ''}${whole && `?${whole}`}`;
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
