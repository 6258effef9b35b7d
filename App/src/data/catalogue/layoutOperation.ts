import { remembered } from '@/core/remembered';
import { type Declared, mutation, type OperationKind, query, subscription } from './operation';

const NAME = /^[_A-Za-z][_0-9A-Za-z]*$/;
export const isOperationName = (name: unknown): name is string => typeof name === 'string' && NAME.test(name);
/** Some of the backend's queries place orders or send codes. These names tell that a query only reads. */
export const onlyReads = (name: string) => /^(get|fetch)/i.test(name);

const builders = { query, mutation, subscription };

/** The client remembers its work on a document by the object itself, so each document is built only once. */
const named = <const V extends Declared>(kind: OperationKind, variables: V, reads = onlyReads) =>
  remembered((name) => {
    if (!isOperationName(name)) throw new Error(`"${name}" is no name of an operation`);
    const writes = kind === 'mutation' || (kind === 'query' && !reads(name));
    return builders[kind](name, variables, { root: name, writes });
  }, 500);

const withParams = { params: 'JSON!' } as const;
const operations = {
  query: named('query', withParams),
  mutation: named('mutation', withParams),
  subscription: named('subscription', withParams),
};

/** The operation that a layout names. Its one variable is `params`; its answer lies under its name. */
export const layoutOperation = (kind: OperationKind, name: string) => operations[kind](name);

/**
 * The query that a layout names for the page with the result of what the user has confirmed. Whatever its name says, it
 * may only then be carried out, so it is never sent again by itself.
 */
export const layoutResultQuery = named('query', withParams, () => false);

/** The query that a layout names for a list which is fetched page by page. */
export const layoutListQuery = named('query', { ...withParams, limit: 'Int', offset: 'Int' });
