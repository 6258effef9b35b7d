import { calculatedENV } from '@/core/config/settings';
import { own } from '@/core/records';
import { freshAccessToken } from '@/data/session/refresh';
import { authState } from '@/data/session/session';

/** The services that may learn the user's tokens, whoever has written the address of a call. */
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

const markers: Record<string, () => string | Promise<string>> = {
  SHOULD_SEND_TOKEN: freshAccessToken,
  SHOULD_SEND_REFRESH_TOKEN: () => authState().refresh_token,
};

/** Puts the tokens where a call's headers only name them. A foreign address gets none. */
export async function withTokens(
  address: string,
  headers: Readonly<Record<string, string>> = {},
): Promise<Record<string, string>> {
  const filled: Record<string, string> = {};
  for (const [name, value] of Object.entries(headers)) {
    const token = own(markers, value);
    filled[name] = token ? (isOurs(address) ? await token() : '') : value;
  }
  return filled;
}
