import { Platform } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { isOwnPage } from '@/core/config/sites';
import { push, rootState } from '@/core/navigation/navigation';
import { isAppAddress, isWebAddress } from '@/core/platform/addresses';
import { openOutside } from '@/core/platform/browser';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { fetchWithTimeout } from '@/data/session/fetchWithTimeout';
import { put } from '@/data/store/put';
import { closeSheet } from '@/features/shared/sheets/closeSheet';
import { runAction } from '@/sdui/kit/runAction';
import { findRoute } from '@/shell/routes/routes';
import { pageOf, readOwnLink, type Target, targetOf } from './target';

/** Whether a link leads to a web page of somebody else. In a browser all pages open alike. */
const isForeign = ({ webURL }: Target) => Platform.OS !== 'web' && isWebAddress(webURL) && !isOwnPage(webURL);

/**
 * Keeps the target until the user may see it. A newer link replaces one that still waits. A page of somebody else opens
 * in the phone's browser, where nobody takes it for a part of the app.
 */
async function wait(target: Target | undefined) {
  if (!target || (isForeign(target) && (await openOutside(target.webURL)))) return;
  put('user', { deepLink: target });
}

const isBeneath = (name: string) =>
  rootState()
    ?.routes.slice(0, -1)
    .some((route) => route.name === name) ?? false;

/** Opens the target at once. Back leads to where the user was, maybe in the middle of an order. */
export function follow(target: Target | undefined) {
  if (!target) return;
  // the one sheet that lies above every page would cover this one, too
  closeSheet();
  const name = findRoute(target.navigation)?.name ?? target.navigation;
  // opened anew, because a return to the open one would close all screens above it
  if (isBeneath(name)) push(name, target);
  void runAction('goToPage', { page: target.navigation, params: target });
}

const hostOf = (address: string) => /^https:\/\/([^/?#\\]+)/i.exec(address)?.[1]?.toLowerCase();

/** Whether a link only stands for a longer one, which its service has to look up. */
function isShort(link: string): boolean {
  const host = hostOf(link);
  const domains = [calculatedENV('DYNAMIC_LINK_DOMAIN'), calculatedENV('ATTRIBUTION_LINK_DOMAIN')];
  return host !== undefined && domains.includes(host) && readOwnLink(link) === false;
}

/** What a link stands for: itself, unless it is a short one. */
export const longLink = async (link: string) => (isShort(link) ? (await fetchWithTimeout(link)).url : link);

/**
 * Opens a link, wherever it comes from: the app's own links lead to their screen, short ones are looked up first,
 * other apps get theirs, such as "tel:", and web pages are shown. Never fails.
 *
 * On a locked app it waits. What the user presses inside the app may `follow` to a web page at once: the help centre is
 * open on a locked app, too.
 */
export const openLink = (link: string, showPage: typeof follow = wait): Promise<void> =>
  attempt(async () => {
    const address = await longLink(link);
    const own = readOwnLink(address);
    if (own !== false) await wait(own);
    else if (isAppAddress(address)) await openOutside(address);
    else if (!isShort(address)) await showPage(pageOf(address));
  });

/** Opens the screen that a browser's address names. Any other address has led to the app itself, so it is no page. */
export const openAddress = (address: string) => openLink(address, () => {});

/** What a push message carries for the moment when it is tapped. */
export interface PushLink {
  /** A link. If it is there, the screen below does not count. */
  click_action?: string;
  navigation?: string;
  params?: AnyRecord;
}

export async function openPush({ click_action, navigation, params }: PushLink): Promise<void> {
  // most screens read their parameters directly, some from a record
  if (!click_action) return wait(targetOf({ ...params, params, navigation }));
  logService({ name: 'Notification Clicked', allProperties: { url: click_action, navigation, params } });
  await openLink(click_action);
}
