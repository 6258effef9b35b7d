import { calculatedENV } from '@/core/config/settings';
import { standInAt } from '@/core/config/standInAt';
import { isRecord } from '@/core/records';
import { withoutNull } from '@/core/withoutNull';
import { fetchWithTimeout } from '@/data/session/fetchWithTimeout';

/** The path begins with the service's host name, also where the sandbox stands in for it. */
const addressOf = (path: string) => standInAt(calculatedENV('CLOUD_PROJECT'), path) ?? `https://${path}`;

/**
 * Sends a request to one of the services around the cloud store. Without a content type a browser sends a text, and
 * need not ask first whether it may.
 */
export const askCloud = (path: string, body: string, headers: Readonly<Record<string, string>> = {}) =>
  fetchWithTimeout(`${addressOf(path)}?key=${calculatedENV('CLOUD_API_KEY')}`, {
    method: 'POST',
    headers,
    body,
  });

/** Sends a request to the cloud service and returns the data of its answer. Rejects if the service refuses. */
export async function cloudAnswer<T>(...request: Parameters<typeof askCloud>): Promise<T> {
  const response = await askCloud(...request);
  const answer: unknown = response.ok && withoutNull(await response.json());
  // the path is told without what follows the host: it may name an installation
  if (!isRecord(answer)) throw new Error(`${request[0].split('/')[0]}: status ${response.status}`);
  return answer as T;
}

export const asJson = { 'Content-Type': 'application/json' };
