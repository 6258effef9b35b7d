import { type DocumentNode, Kind, parse, valueFromASTUntyped } from 'graphql';
import { isRecord, own } from '@/core/records';
import { operations, pages } from '../areas';
import { type Args, type Caller, Refusal } from './area';
import { hasAddress, missingPage } from './missingPage';
import { type Call, json } from './reply';

/** The one root field of an operation. There is no schema: layouts make up operations of their own. */
export interface Operation {
  kind: 'query' | 'mutation' | 'subscription';
  name: string;
  /** The name of the value in the answer. */
  key: string;
  args: Args;
  /** The fields that the query wants. Undefined for the whole value. */
  fields: readonly string[] | undefined;
}

export function readOperation(document: DocumentNode, variables: Record<string, unknown> = {}): Operation {
  const operation = document.definitions.find((each) => each.kind === Kind.OPERATION_DEFINITION);
  const field = operation?.selectionSet.selections[0];
  if (!operation || field?.kind !== Kind.FIELD) throw new Refusal(400, 'an operation needs a root field');
  return {
    kind: operation.operation,
    name: field.name.value,
    key: (field.alias ?? field.name).value,
    args: Object.fromEntries(
      field.arguments?.map((each) => [each.name.value, valueFromASTUntyped(each.value, variables)]) ?? [],
    ) as Args,
    fields: field.selectionSet?.selections.flatMap((each) =>
      each.kind === Kind.FIELD ? [each.name.value] : [],
    ),
  };
}

/**
 * Only the fields that the query asks for, with null for the missing ones: the app's cache treats an answer without
 * them as incomplete.
 */
function pick(value: unknown, { name, fields }: Operation): unknown {
  if (!fields) return value ?? null;
  if (Array.isArray(value)) return value.map((each) => pick(each, { name, fields } as Operation));
  if (!isRecord(value)) return null;
  return Object.fromEntries(
    fields.map((field) => [field, value[field] ?? (field === '__typename' ? name : null)]),
  );
}

/** The layout of a page, with what every layout has. */
function layout(name: string, args: Args, caller: Caller, isThere = true) {
  const entry = isThere ? own(pages, name) : undefined;
  const found = (typeof entry === 'function' ? entry(args, caller) : entry) ?? missingPage(name);
  if (found instanceof Promise) return found;
  return {
    pageName: name,
    pageAttributes: {},
    onInit: { actions: [] },
    ...('components' in found ? found : { components: found }),
  };
}

function answer({ kind, name, args }: Operation, caller: Caller): unknown {
  if (name === 'fetchDynamicLayout') {
    const page = String(args.page);
    return layout(page, args, caller, hasAddress(page));
  }
  // one root field is both a query and a mutation, so an area may name the kind too
  const found = own(operations, `${kind} ${name}`) ?? own(operations, name);
  if (found) return found(args, caller);
  const pageName = args.pageName ? `${name} ${args.pageName}` : name;
  // without a layout only its name tells that it is a page
  const isPage = own(pages, pageName) !== undefined || /layout|page|screen/i.test(name);
  if (kind !== 'query' || !isPage)
    throw new Refusal(404, `nothing in the sandbox answers the ${kind} ${name}`);
  const page = layout(pageName, args, caller);
  // some pages read the layout itself, others what stands under this name
  return page instanceof Promise ? page : { ...page, pageLayout: page };
}

/** An error as the services report one: the app reads the status of the refused request from it. */
export const errorOf = ({ message, status, body }: Refusal) => ({
  message,
  extensions: { response: { status, body } },
});

function readBody(body: unknown): Operation {
  if (!isRecord(body) || typeof body.query !== 'string') throw new Refusal(400, 'no query');
  try {
    return readOperation(parse(body.query), isRecord(body.variables) ? body.variables : {});
  } catch (error) {
    throw error instanceof Refusal ? error : new Refusal(400, String(error));
  }
}

export function graphqlCall(body: unknown, caller: Caller): Call {
  const operation = readBody(body);
  return {
    name: operation.name,
    args: operation.args,
    nothing: null,
    answer: () => answer(operation, caller),
    reply: (value) => json({ data: { [operation.key]: pick(value, operation) } }),
    refuse: (refusal) => json({ errors: [errorOf(refusal)] }),
  };
}
