/**
 * The address with the time added, so that no cache has an answer for it. On phones `fetch` ignores the option `cache`.
 */
export const uncached = (address: string) => `${address}${address.includes('?') ? '&' : '?'}_=${Date.now()}`;

/**
 * Sends one request, and cuts it off when no answer has begun to arrive in time: not for what may cost money. Reading
 * the answer is not timed.
 */
export async function fetchWithTimeout(address: string, options: RequestInit = {}): Promise<Response> {
  const late = new AbortController();
  const timer = setTimeout(() => late.abort(), 30_000);
  try {
    return await fetch(address, { ...options, signal: late.signal });
  } finally {
    clearTimeout(timer);
  }
}
