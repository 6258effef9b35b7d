import { calculatedENV } from '@/core/config/settings';
import { push, rootState } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { fetchWithTimeout } from '@/data/session/fetchWithTimeout';
import { put } from '@/data/store/put';
import { runAction } from '@/sdui/kit/runAction';
import { findRoute } from '@/shell/routes/routes';
import { pageOf, readOwnLink, type Target, targetOf } from './target';

/** The screen opens as soon as the user may see it: a newer link takes the place of one that still waits. */
const wait = (target: Target | undefined) => {
  if (target) put('user', { deepLink: target });
};

const isBeneath = (name: string) =>
  rootState()
    ?.routes.slice(0, -1)
    .some((route) => route.name === name) ?? false;

/** Leads there at once. The way back is to where the user was, maybe in the middle of an order. */
export function follow(target: Target | undefined) {
  if (!target) return;
  const name = findRoute(target.navigation)?.name ?? target.navigation;
  // returning to a screen further down would close all above it
  if (isBeneath(name)) push(name, target);
  void runAction('goToPage', { page: target.navigation, params: target });
}

const hostOf = (address: string) => /^https:\/\/([^/?#\\]+)/i.exec(address)?.[1]?.toLowerCase();

/** Stands for a longer one, which the service behind it knows. */
const isShort = (link: string) =>
  [calculatedENV('DYNAMIC_LINK_DOMAIN'), calculatedENV('ATTRIBUTION_LINK_DOMAIN')].includes(
    hostOf(link) ?? '',
  ) && readOwnLink(link) === false;

/** What a link stands for: itself, unless it is a short one. */
export const longLink = async (link: string) => (isShort(link) ? (await fetchWithTimeout(link)).url : link);

/**
 * Opens a link, wherever it comes from: the app's own links lead to their screen, short ones are looked up first,
 * and any other page of the web is shown inside the app. Never fails.
 *
 * On a locked app it waits. Only what the user presses there, on a page of the help centre, may `follow` to a web page.
 */
export const openLink = (link: string, showPage = wait): Promise<void> =>
  attempt(async () => {
    const address = await longLink(link);
    const own = readOwnLink(address);
    if (own !== false) wait(own);
    else if (!isShort(address)) showPage(pageOf(address));
  });

/** What a push message carries for the moment when it is tapped. */
export interface PushLink {
  /** A link, which wins over the screen named beside it. */
  click_action?: string;
  navigation?: string;
  params?: AnyRecord;
}

export async function openPush({ click_action, navigation, params }: PushLink): Promise<void> {
  // some screens look for them in a record, most where a link has them
  if (!click_action) return wait(targetOf({ ...params, params, navigation }));
  logService({ name: 'Notification Clicked', allProperties: { url: click_action, navigation, params } });
  await openLink(click_action);
}
