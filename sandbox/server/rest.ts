import { own } from '@/core/records';
import { documents, rest } from '../areas';
import { type Answer, type Args, type Caller, Content, type Refusal } from './area';
import { controls } from './controls';
import { type Call, json } from './reply';

/** The cloud document at "/documents/collection/id"; a test may PUT another one in its place. */
function document(method: string, collection: string, id: string): Answer {
  const path = `${collection}/${id}`;
  const answer = own(documents, path) ?? own(documents, `${collection}/*`);
  return (args, caller) => {
    const replaced = caller.world.documents;
    if (method === 'PUT') replaced.set(path, args);
    return replaced.get(path) ?? answer?.({ id } as object as Args, caller);
  };
}

/** Finds the answer for all paths with the same beginning. The longest beginning wins. */
function beginning(method: string, path: string): Answer | undefined {
  const parts = path.split('/');
  const id = parts.pop();
  for (; parts.length > 1; parts.pop()) {
    const answer = own(rest, `${method} ${parts.join('/')}/*`);
    if (answer) return (args, caller) => answer({ ...args, id } as object as Args, caller);
  }
  return undefined;
}

function find(method: string, path: string): Answer | undefined {
  const [, collection, id] = /^\/documents\/([^/]+)\/([^/]+)$/.exec(path) ?? [];
  if (collection && id) return document(method, collection, id);
  return own(rest, `${method} ${path}`) ?? own(controls, `${method} ${path}`) ?? beginning(method, path);
}

/**
 * The REST call of a path, if one is known. The sign-in service lies under "/auth" and the broker's under "/ie";
 * all others share the root, since their paths differ.
 */
export function restCall(method: string, path: string, args: Args, caller: Caller): Call | undefined {
  const answer = find(method, path);
  return (
    answer && {
      name: path,
      args,
      nothing: {},
      answer: () => answer(args, caller),
      reply: (value) => (value instanceof Content ? { status: 200, content: value } : json(value ?? null)),
      refuse: ({ status, body }: Refusal) => json(body, status),
    }
  );
}
