import { findFocusedRoute, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigation';
import { withoutSecrets } from '@/core/telemetry/withoutSecrets';
import { findRoute } from '@/shell/routes/routes';
import { openLink } from './openLink';

/** Beside the secrets: who the user is, what only this session knows, and what every address tells anyway. */
const PRIVATE = /phone|mobile|mail|account|ifsc|aadhaar|^pan|^kid$|^dob$|^ticket$|^navigation$/i;

/** Short plain values, by which the screen finds its content again after a reload. */
function queryOf(params: object): string {
  const pairs = Object.entries(withoutSecrets({ ...params })).filter(
    ([name, value]) =>
      !PRIVATE.test(name) &&
      ['string', 'number', 'boolean'].includes(typeof value) &&
      !/\?|.{200}/.test(`${value}`),
  );
  return pairs.map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('=')).join('&');
}

/** In a browser the address follows the screen: "/ASSET?symbol=btc". It is read like any other link. */
export const webAddress: LinkingOptions<ParamListBase> = {
  prefixes: [],
  getPathFromState: (state) => {
    const focused = findFocusedRoute(state);
    const route = focused && findRoute(focused.name);
    // the page that waits for the PIN is still the one to return to
    // two slashes at its beginning would name another host
    if (route?.when === 'locked') return location.pathname.replace(/^\/+/, '/') + location.search;
    const isTab = state.routes.at(-1)?.name !== focused?.name;
    const query = isTab || route?.isClosedToLinks ? '' : queryOf(focused?.params ?? {});
    return `/${focused?.name ?? ''}${query && `?${query}`}`;
  },
  getStateFromPath: (path) => {
    // the first one is the launch link; later ones come from the browser's history before a reload
    if (navigationRef.isReady()) void openLink(location.origin + path);
    return undefined;
  },
};
