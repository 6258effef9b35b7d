import { applicationId } from 'expo-application';
import { calculatedENV } from '@/core/config/settings';
import { isWebAddress } from '@/core/platform/addresses';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { findRoute } from '@/shell/routes/routes';
import { readLink } from './readLink';

/** A screen and all parameters of the link that names it. */
export interface Target extends AnyRecord {
  navigation: string;
}

/**
 * Parameters that links must not set: scripts, changes of the state, events, texts that look like the app's own, the
 * account to send money to, the rights of an identity check, the sheet that opens when the page closes.
 */
const FROM_INSIDE =
  /javascript|^stateIdentifiers|^(?:additional_data|articleTitle|eventDetails|heading|isIDFy|msg|oneClickKyc|title|warning)$/i;

/**
 * Whether an address leads to a web page. One with an "@" is refused: what stands before it can make the address look
 * like another site.
 */
const isPage = (address: unknown): address is string =>
  isWebAddress(address) && !/^[^/]+\/\/[^/?#\\]*@/.test(address);

/** Shows a page of the web inside the app. */
export const pageOf = (address: string, disablePointerEvents = false): Target | undefined =>
  isPage(address) ? { navigation: 'GENERIC_WEBVIEW', webURL: address, disablePointerEvents } : undefined;

/** Whether a link may set this parameter. An address with a scheme must lead to a web page. */
function isHarmless(name: string, value: unknown): boolean {
  if (FROM_INSIDE.test(name)) return false;
  if (typeof value !== 'string' || !/ur[il]$/i.test(name)) return typeof value !== 'function';
  // browsers pass over blanks and control characters within a scheme
  const hasScheme = /^[a-z][\w+.-]*:/i.test(value.replace(/[\s\p{Cc}]/gu, ''));
  return !hasScheme || isPage(value);
}

const harmless = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(harmless);
  if (!isRecord(value)) return value;
  const kept = Object.entries(value).filter(([name, entry]) => isHarmless(name, entry));
  return Object.fromEntries(kept.map(([name, entry]) => [name, harmless(entry)]));
};

/** Whether a parameter names a screen: some screens go on to it, or lead back to it. */
const namesScreen = (name: string) => /page|route|screen|navigat|redirect/i.test(name);

const isClosed = (params: AnyRecord): boolean =>
  Object.entries(params).some(([name, value]) =>
    isRecord(value) ? isClosed(value) : namesScreen(name) && findRoute(String(value))?.isClosedToLinks,
  );

/** The screen that parameters from outside lead to. Undefined if they name none, or one that is closed to links. */
export function targetOf(params: AnyRecord): Target | undefined {
  const navigation = params.navigate || params.navigation;
  if (typeof navigation !== 'string' || !navigation) return undefined;
  if (isClosed(params)) return undefined;
  // this tab keeps its page for as long as the app runs, so it takes no parameters
  if (navigation.toUpperCase() === 'VANTOR_WEBVIEW') return { navigation };
  return { ...(harmless(params) as AnyRecord), navigation };
}

/** The last part of the path. It names the screen, unless the query does. */
const lastPart = (address: string) => address.split(/[?#]/)[0]?.split('/').filter(Boolean).at(-1);

/** Whether a path leads to a screen. Tabs have names in capitals as well, but the server may send others than are known. */
function namesOwnScreen(path: string): boolean {
  const name = lastPart(path) ?? '';
  return /^([A-Z][A-Z\d_]*)?$/.test(name) || findRoute(name) !== undefined;
}

/** The part of a link behind the app's own prefix; undefined for an address that is not the app's. */
function ownPart(link: string): string | undefined {
  const hasScreen = /[?&]navigation=/.test(link);
  const domain = calculatedENV('ATTRIBUTION_LINK_DOMAIN');
  const prefixes: [prefix: string | undefined, isOwn: (rest: string) => boolean][] = [
    ['ovd://', () => true],
    [`${applicationId}://`, () => true],
    // every other address there is a page of the company's site
    [calculatedENV('WEB_LINK_PREFIX'), (rest) => rest.startsWith('?')],
    // a browser shows the app's screens under their own address; other pages may lie beside them
    [globalThis.location?.origin, (rest) => hasScreen || namesOwnScreen(rest)],
    // without a screen, a link of this domain only stands for a longer one
    [domain && `https://${domain}`, () => hasScreen],
  ];
  for (const [prefix, isOwn] of prefixes) {
    const rest = prefix && link.startsWith(prefix) ? link.slice(prefix.length) : undefined;
    const isWhole = prefix?.endsWith('/') || /^([/?#]|$)/.test(rest ?? '');
    if (rest !== undefined && isWhole && isOwn(rest)) return rest;
  }
  return undefined;
}

/** Begins the names of parameters that a browser's address has from within `params`. */
export const INNER = 'params.';

/** Puts them back where they were. */
function withInner(flat: Readonly<Record<string, string>>): AnyRecord {
  const isInner = ([name]: [string, string]) => name.startsWith(INNER);
  const inner = Object.entries(flat).filter(isInner);
  if (!inner.length) return flat;
  return {
    ...Object.fromEntries(Object.entries(flat).filter((pair) => !isInner(pair))),
    params: Object.fromEntries(inner.map(([name, value]) => [name.slice(INNER.length), value])),
  };
}

/**
 * Where one of the app's own links leads: "ovd://?navigation=ASSET&currency=btc", or "/ASSET?symbol=btc" as a
 * browser shows it. False for an address that is not the app's.
 */
export function readOwnLink(link: string): Target | undefined | false {
  const rest = ownPart(link);
  if (rest === undefined) return false;
  const path = lastPart(rest);
  const { reopensAs, reopensWith, reopensByAsset = {} } = (path && findRoute(path)) || {};
  if (!reopensAs) return targetOf({ navigation: path, ...withInner(readLink(link)) });
  const { page, params } = own(reopensByAsset, readLink(link).asset) ?? {
    page: reopensAs,
    params: reopensWith,
  };
  return { ...params, navigation: page };
}
