import { type DocumentNode, Kind, parse, type SelectionSetNode, valueFromASTUntyped } from 'graphql';
import { isRecord, own } from '@/core/records';
import { withoutNull } from '@/core/withoutNull';
import { operations, pages } from '../areas';
import { type Args, type Caller, Refusal } from './area';
import { hasAddress, missingPage } from './missingPage';
import { type Call, json } from './reply';
import { strayOf } from './tenant';
import { refusalOf } from './variables';

/** The one root field of an operation. There is no schema: layouts make up operations of their own. */
export interface Operation {
  kind: 'query' | 'mutation' | 'subscription';
  name: string;
  /** The name of the value in the answer. */
  key: string;
  /** Without null, which means missing here as well. */
  args: Args;
  /** The fields that the query wants. Undefined for the whole value. */
  fields: SelectionSetNode | undefined;
  /** Why it is not carried out: its variables are not what it declares, or it came to the wrong service. */
  refusal: Refusal | undefined;
}

export function readOperation(document: DocumentNode, variables: Record<string, unknown> = {}): Operation {
  const operation = document.definitions.find((each) => each.kind === Kind.OPERATION_DEFINITION);
  const field = operation?.selectionSet.selections[0];
  if (!operation || field?.kind !== Kind.FIELD) throw new Refusal(400, 'an operation needs a root field');
  return {
    kind: operation.operation,
    name: field.name.value,
    key: (field.alias ?? field.name).value,
    args: withoutNull(
      Object.fromEntries(
        field.arguments?.map((each) => [each.name.value, valueFromASTUntyped(each.value, variables)]) ?? [],
      ),
    ) as Args,
    fields: field.selectionSet,
    refusal: refusalOf(operation, variables),
  };
}

/**
 * Only the fields that the query asks for, with null for the missing ones: the app's cache treats an answer without
 * them as incomplete.
 */
function pick(value: unknown, fields: SelectionSetNode | undefined, type: string): unknown {
  if (!fields) return value ?? null;
  if (Array.isArray(value)) return value.map((each) => pick(each, fields, type));
  if (!isRecord(value)) return null;
  const wanted = fields.selections.filter((each) => each.kind === Kind.FIELD);
  return Object.fromEntries(
    wanted.map(({ name: { value: name }, selectionSet }) => [
      name,
      pick(value[name] ?? (name === '__typename' ? type : null), selectionSet, `${type}_${name}`),
    ]),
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

function answer({ kind, name, args, refusal }: Operation, caller: Caller): unknown {
  if (refusal) throw refusal;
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
  operation.refusal ??= strayOf(operation.name, caller);
  if (operation.refusal) caller.world.misfits.push(`${operation.name}: ${operation.refusal.message}`);
  return {
    name: operation.name,
    args: operation.args,
    nothing: null,
    answer: () => answer(operation, caller),
    reply: (value) => json({ data: { [operation.key]: pick(value, operation.fields, operation.name) } }),
    refuse: (refusal) => json({ errors: [errorOf(refusal)] }),
  };
}
