import { isRecord } from '@/core/records';

/** The middle part of a token, which anybody can read. */
function payloadOf(token: string) {
  const middle = token.split('.')[1] ?? '';
  try {
    const text = atob(middle.replaceAll('-', '+').replaceAll('_', '/'));
    // some payloads are padded with control characters
    const payload: unknown = JSON.parse([...text].filter((character) => character > '\u0019').join(''));
    return isRecord(payload) ? payload : {};
  } catch {
    return {};
  }
}

/** Whether a token has expired. A token that cannot be read counts as expired. */
export function isTokenExpired(token: string): boolean {
  const { validity } = payloadOf(token);
  return !(Number(validity) * 1000 > Date.now());
}

/**
 * Whether the token must be renewed before it is used: an access token after two thirds of its life, any other
 * after nine tenths, and one that cannot be read at once.
 */
export function isRefreshDue(token: string): boolean {
  const { validity, created_at, token_type } = payloadOf(token);
  const [from, to] = [Number(created_at) * 1000, Number(validity) * 1000];
  return !(to - (to - from) / (token_type === 'ACCESS' ? 3 : 10) > Date.now());
}

/** The id of the user whom a token names. */
export function userOfToken(token: string): string | undefined {
  const { data } = payloadOf(token);
  const id = isRecord(data) ? data.user_id : undefined;
  return id === undefined ? undefined : String(id);
}
