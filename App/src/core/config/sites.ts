import type { SettingKey } from './build';
import { calculatedENV } from './settings';

export function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

/** Whether an address lies on one of the sites that these settings name. */
export const isOn = (address: string, ...sites: readonly SettingKey[]): boolean =>
  sites.some((site) => originOf(calculatedENV(site)) === (originOf(address) ?? null));

/** The help centre, under both of its addresses: its forms ask for the user's contact data. */
export const isHelpCentre = (address: string) => isOn(address, 'HELP_CENTRE_ORIGIN', 'TICKET_PORTAL_URL');

const OWN: readonly SettingKey[] = [
  'HELP_CENTRE_ORIGIN',
  'TICKET_PORTAL_URL',
  'US_STOCKS_HELP_CENTRE_ORIGIN',
  'VANTOR_WEB_ORIGIN',
  'WEB_LINK_PREFIX',
];

/** Whether a page belongs to the company. Such pages may open screens of the app, and use the camera and the place. */
export const isOwnPage = (address: string) => isOn(address, ...OWN);

/** The origins of all these sites. */
export const ownSites = () => OWN.flatMap((site) => originOf(calculatedENV(site)) ?? []);

const isIn = (address: string, folder: string) =>
  isOn(address, 'VANTOR_WEB_ORIGIN') && new URL(address).pathname.startsWith(folder);

/** The app for professional traders. */
export const isVantor = (address: string) => isIn(address, '/vantor');

/** Pages that know the user by the app's tokens. */
export const isMemberPage = (address: string) => isVantor(address) || isIn(address, '/leaderboard');
