import { own } from '@/core/records';
import { rest } from '../areas';
import { type Answer, type Args, type Caller, Content, type Refusal } from './area';
import { cloud, documentCall } from './cloud';
import { controls } from './controls';
import { type Call, json } from './reply';

const answerOf = (name: string) => own(rest, name) ?? own(cloud, name) ?? own(controls, name);

/** Puts a cloud document in place of the sandbox's own, for tests. */
const replace =
  (path: string): Answer =>
  (document, { world }) => {
    world.documents.set(path, document);
    return { success: true };
  };

/** Finds the answer for all paths with the same beginning. The longest beginning wins. */
function beginning(method: string, path: string): Answer | undefined {
  const parts = path.split('/');
  const id = parts.pop();
  for (; parts.length > 1; parts.pop()) {
    const answer = answerOf(`${method} ${parts.join('/')}/*`);
    if (answer) return (args, caller) => answer({ ...args, id } as object as Args, caller);
  }
  return undefined;
}

function find(method: string, path: string): Answer | undefined {
  const [, document] = /^\/documents\/([^/]+\/[^/]+)$/.exec(path) ?? [];
  if (document && method === 'PUT') return replace(document);
  return answerOf(`${method} ${path}`) ?? beginning(method, path);
}

/**
 * The REST call of a path, if one is known. The sign-in service lies under "/auth" and the broker's under "/ie";
 * all others share the root, since their paths differ.
 */
export function restCall(method: string, path: string, args: Args, caller: Caller): Call | undefined {
  const document = documentCall(path, args, caller);
  if (document) return document;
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
