import type { TypedDocumentNode } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { type DocumentNode, Kind, OperationTypeNode, parse } from 'graphql';
import type { Tenant } from '@/core/config/assetClasses';
import type { LayoutNode } from '@/core/layout';
import type { AnyRecord } from '@/core/records';

export type OperationKind = 'query' | 'mutation' | 'subscription';

/** What the client's links need to know of an operation. */
interface Facts {
  /** The tenant that it belongs to, and goes to when the caller names none. */
  tenant?: Tenant;
  /** Whether it may be sent again when its answer got lost. */
  repeatable: boolean;
  besides?: readonly string[];
}

export interface PageLayout {
  components?: readonly LayoutNode[];
  readonly [field: string]: unknown;
}

/** What most page queries answer: the layout itself, or the layout under `pageLayout` beside other data. */
export interface LayoutAnswer extends PageLayout {
  pageLayout?: PageLayout;
}

/** What a variable of each type of the backend may hold. */
interface Values {
  String: string;
  Int: number;
  Float: number;
  Boolean: boolean;
  JSON: NonNullable<unknown>;
  '[String]': readonly string[];
  AssetIdObj: AnyRecord;
  AssetLayoutV6Params: AnyRecord;
  ValidateAddressInput: AnyRecord;
  WalletPageLayoutV4Params: AnyRecord;
  fees: AnyRecord;
}
type NonNull = `${keyof Values}!`;
export type Declared = Record<string, keyof Values | NonNull>;
type Value<T> = T extends `${infer Base extends keyof Values}!`
  ? Values[Base]
  : T extends keyof Values
    ? Values[T] | null
    : never;
type Variables<V extends Declared> = {
  [K in keyof V as V[K] extends NonNull ? K : never]: Value<V[K]>;
} & {
  [K in keyof V as V[K] extends NonNull ? never : K]?: Value<V[K]>;
};

interface Options<V, R, A> {
  /** The field that it asks for, where that is not the operation's name with a small first letter. */
  root?: R;
  /** The field's argument for a variable that has another name. */
  as?: { [K in keyof V]?: string };
  /** The fields wanted of an answer that is no plain JSON value. */
  select?: string;
  /**
   * Whether it changes something: then it is not sent again after a failure. By default mutations do, and queries do
   * not.
   */
  writes?: boolean;
  /** What callers give beside the variables, for the app's own pages. The backend does not get it. */
  besides?: readonly string[];
  /** The type of the answer: `json<Type>()`. */
  answer?: A;
}

export const json = <A>() => undefined as A;

const builder =
  <Answer>(kind: OperationKind, tenant?: Tenant) =>
  <
    const N extends string,
    const V extends Declared = Record<never, never>,
    const R extends string = Uncapitalize<N>,
    A = Answer,
  >(
    name: N,
    variables: V = {} as V,
    { root, as = {}, select, writes = kind === 'mutation', besides }: Options<V, R, A> = {},
  ) => {
    const field = root ?? name.charAt(0).toLowerCase() + name.slice(1);
    const names = Object.keys(variables) as (keyof V & string)[];
    const list = (item: (variable: keyof V & string) => string) =>
      names.length ? `(${names.map(item).join(', ')})` : '';
    const declared = list((v) => `$${v}: ${variables[v]}`);
    const passed = list((v) => `${as[v] ?? v}: $${v}`);
    const text = `${kind} ${name}${declared} { ${field}${passed} ${select ? `{ ${select} }` : ''} }`;

    let definitions: DocumentNode['definitions'] | undefined;
    const document: DocumentNode & { facts: Facts } = {
      kind: Kind.DOCUMENT,
      facts: { tenant, repeatable: !writes, besides },
      // a session sends few of the many operations: each is parsed when it is first sent
      get definitions() {
        definitions ??= parse(text, { noLocation: true }).definitions;
        return definitions;
      },
    };
    return document as TypedDocumentNode<{ [K in R]: A | null }, Variables<V>>;
  };

/** The facts are a field of the document, because the client hands its links a copy, which keeps this field. */
export const factsOf = (document: DocumentNode): Facts =>
  (document as { facts?: Facts }).facts ?? { repeatable: false };

const operationsOf = (tenant?: Tenant) => ({
  layout: builder<LayoutAnswer>('query', tenant),
  query: builder<unknown>('query', tenant),
  mutation: builder<unknown>('mutation', tenant),
  subscription: builder<unknown>('subscription', tenant),
});

/** For operations whose callers choose the tenant, or send none. */
export const { layout, query, mutation, subscription } = operationsOf();

// for operations of one tenant: no other answers them
export const crypto = operationsOf('CRYPTO');
export const deposits = operationsOf('FIXED_DEPOSIT');
export const funds = operationsOf('MUTUAL_FUNDS');
export const indianStocks = operationsOf('INDIAN_STOCKS');
export const lumeth = operationsOf('lumeth');
export const superApp = operationsOf('SUPER_APP');

export function operationIn(document: DocumentNode) {
  const definition = getMainDefinition(document);
  if (definition.kind !== Kind.OPERATION_DEFINITION) throw new Error('nothing to send');
  return definition;
}
export const isMutation = (document: DocumentNode) =>
  operationIn(document).operation === OperationTypeNode.MUTATION;

/** The field that an operation asks for. It identifies the operation, because several may have the same name. */
export function fieldOf(document: DocumentNode): string {
  const [field] = operationIn(document).selectionSet.selections;
  return field?.kind === Kind.FIELD ? field.name.value : '';
}
