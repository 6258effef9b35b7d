import { type ApolloLink, ServerError } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';
import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import { calculatedENV } from '@/core/config/settings';
import { attempt } from '@/core/telemetry/attempt';
import { factsOf } from '@/data/catalogue/operation';
import { remoteDocument } from '@/data/cloud/remoteDocument';
import { isUnderMaintenance } from '@/data/maintenance/maintenance';

interface Settings {
  isJitter: boolean;
  isExponentialDelay: boolean;
  exponentTime: number;
  queryMaxRetries: number;
  socketsMaxRetries: number;
}
let settings: Settings = {
  isJitter: false,
  isExponentialDelay: true,
  exponentTime: 1000,
  queryMaxRetries: 2,
  socketsMaxRetries: 2,
};

/**
 * Takes over the settings in the backend's document. Until it has come, and for values that are missing or 0, those
 * above count.
 */
export async function getGraphqlClientConfigs(): Promise<void> {
  const config = remoteDocument<Partial<Settings>>(calculatedENV('GRAPHQL_CLIENT_CONFIG'), 'data');
  const given = await attempt(config.read);
  const said = Object.entries(given ?? {}).filter(([, value]) => value || value === false);
  settings = { ...settings, ...Object.fromEntries(said) };
}

/** How long to wait before the first, second and each further repetition. */
export function getDelay(count: number): number {
  const { isJitter, isExponentialDelay, exponentTime } = settings;
  if (!isExponentialDelay) return count * 1000;
  return count * exponentTime * (isJitter ? Math.random() : 1);
}

/**
 * Whether an operation that has failed so many times is sent again. What may have changed something at the backend
 * never is: an answer that got lost does not tell whether the order was placed.
 */
function again(count: number, operation: ApolloLink.Operation, error: Error) {
  const { query, operationType, variables } = operation;
  if (operationType === 'subscription') return count <= settings.socketsMaxRetries;
  return (
    factsOf(query).repeatable &&
    count <= settings.queryMaxRetries &&
    // cancelled by its caller: only in browsers does the error itself say so
    !operation.getContext().fetchOptions?.signal?.aborted &&
    // it would carry the token that was just refused
    !(ServerError.is(error) && error.statusCode === 401) &&
    !isUnderMaintenance(getAssetClassQueryTenant(variables.params?.asset))
  );
}

export const retry = new RetryLink({ delay: getDelay, attempts: again });
