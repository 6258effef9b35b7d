import { calculatedENV } from '@/core/config/settings';
import { own } from '@/core/records';
import { freshAccessToken } from '@/data/session/refresh';
import { authState } from '@/data/session/session';
import type { ApiCallData } from './envelope';

/** The only services that get the user's tokens: the address of a call may come from a layout. */
const services = [
  'LM_CLIENT_API_URL',
  'OV_AUTH_API_URL',
  'OV_CLIENT_API_URL',
  'OV_MUTUAL_FUNDS_CLIENT_SECURE_ACTION_API_URL',
  'OV_US_STOCKS_CLIENT_API_URL',
  'SUPERAPP_BASE_URL',
] as const;

const originOf = (address: string) => /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase();

const isOurs = (address: string) =>
  services.some((service) => originOf(calculatedENV(service)) === (originOf(address) ?? ''));

/** Headers that name a token, as code and layouts do. The token itself takes the name's place as the call is sent. */
export const asUser = { 'X-Auth-Key': 'SHOULD_SEND_TOKEN' };
export const asLockedUser = { 'X-Auth-Key': 'SHOULD_SEND_REFRESH_TOKEN' };

const REFRESH = 'SHOULD_SEND_REFRESH_TOKEN';
const tokens: Record<string, () => string | Promise<string>> = {
  SHOULD_SEND_TOKEN: freshAccessToken,
  [REFRESH]: () => authState().refresh_token,
};

/**
 * Says that the backend's PIN page has named the address of a call. Such an address gets the refresh token even outside
 * our services, because the PIN is checked together with that token.
 */
export type Trust = 'pinPage';

/** Puts the tokens where a call's headers only name them. A foreign address gets none. */
export async function withTokens(
  { url, headers = {} }: ApiCallData,
  trust?: Trust,
): Promise<Record<string, string>> {
  const isForPin = trust === 'pinPage' && /^https:/i.test(url);
  const fill = async ([name, value]: readonly [string, string]) => {
    const token = own(tokens, value);
    if (!token) return [name, value];
    return [name, isOurs(url) || (isForPin && value === REFRESH) ? await token() : ''];
  };
  return Object.fromEntries(await Promise.all(Object.entries(headers).map(fill)));
}
