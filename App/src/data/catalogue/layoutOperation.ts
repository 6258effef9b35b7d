import { type Declared, mutation, type OperationKind, query, subscription } from './operation';

const NAME = /^[_A-Za-z][_0-9A-Za-z]*$/;
/** Some of the backend's queries place orders or send codes. These names tell that a query only reads. */
const READS = /^(get|fetch)/i;

const builders = { query, mutation, subscription };
const built = new Map<string, unknown>();

function named<const V extends Declared>(kind: OperationKind, name: string, variables: V) {
  if (!NAME.test(name)) throw new Error(`"${name}" is no name of an operation`);
  const build = () =>
    builders[kind](name, variables, {
      root: name,
      writes: kind === 'mutation' || (kind === 'query' && !READS.test(name)),
    });

  // the client keeps its work on a document by the document itself: each is built once
  const key = [kind, name, ...Object.keys(variables)].join(' ');
  let document = built.get(key) as ReturnType<typeof build> | undefined;
  if (!document) {
    // names come from layouts: a small vocabulary, but not ours to bound
    if (built.size >= 500) built.clear();
    document = build();
    built.set(key, document);
  }
  return document;
}

/** The operation that a layout names. Its one variable is `params`; its answer lies under its name. */
export const layoutOperation = (kind: OperationKind, name: string) => named(kind, name, { params: 'JSON!' });

/** The query that a layout names for a list which is fetched page by page. */
export const layoutListQuery = (name: string) =>
  named('query', name, { params: 'JSON!', limit: 'Int', offset: 'Int' });
