import { calculatedENV } from '@/core/config/settings';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { fetchWithTimeout } from '@/data/session/fetchWithTimeout';
import { put } from '@/data/store/put';
import { runAction } from '@/sdui/kit/runAction';
import { pageOf, readOwnLink, type Target, targetOf } from './target';

/** The screen opens as soon as the user may see it: a newer link takes the place of one that still waits. */
const wait = (target: Target | undefined) => {
  if (target) put('user', { deepLink: target });
};

/** Leads there at once. */
export function follow(target: Target | undefined) {
  if (target) void runAction('goToPage', { page: target.navigation, params: target });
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
  if (!click_action) return wait(targetOf({ navigation, params }));
  logService({ name: 'Notification Clicked', allProperties: { url: click_action, navigation, params } });
  await openLink(click_action);
}
