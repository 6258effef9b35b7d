import { randomUUID } from 'node:crypto';
import { isRecord, own } from '@/core/records';
import { documents, parameters } from '../areas';
import { makeToken, readToken, type TokenType } from '../world/tokens';
import { type Answer, type Args, type Caller, Refusal } from './area';
import { type Call, json } from './reply';

/** The user whom a token names; a token that is no longer good is refused. */
function holder(type: TokenType, token: string | undefined, status = 400): string {
  const id = readToken(type, token);
  if (!id) throw new Refusal(status, 'the token is not valid');
  return id;
}

/** The real token lives for an hour, this one as long as an access token. */
const passFor = (id: string, { world }: Caller) => ({
  token: makeToken('CLOUD', id, world.accessSeconds),
  renewal: makeToken('RENEWAL', id, 30 * 86_400),
  life: String(world.accessSeconds),
});

const parameterService = 'firebaseremoteconfig.googleapis.com/v1/projects/local/namespaces/firebase:fetch';
const installations = 'firebaseinstallations.googleapis.com/v1/projects/local/installations';

/** The services around the cloud documents. The first folder of a path is the host that has it in production. */
export const cloud: Record<string, Answer> = {
  'POST /identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken': (
    { token }: { token?: string },
    caller,
  ) => {
    const pass = passFor(holder('TICKET', token), caller);
    return { idToken: pass.token, refreshToken: pass.renewal, expiresIn: pass.life };
  },
  'POST /securetoken.googleapis.com/v1/token': ({ refresh_token }: { refresh_token?: string }, caller) => {
    const pass = passFor(holder('RENEWAL', refresh_token), caller);
    return { id_token: pass.token, refresh_token: pass.renewal, expires_in: pass.life };
  },
  [`POST /${installations}`]: () => ({
    fid: randomUUID(),
    refreshToken: 'sandbox',
    authToken: { token: 'sandbox', expiresIn: '604800s' },
  }),
  [`POST /${installations}/*`]: () => ({ token: 'sandbox', expiresIn: '604800s' }),
  [`POST /${parameterService}`]: ({ app_instance_id }: { app_instance_id?: string }, { world }) => {
    if (!app_instance_id) throw new Refusal(400, 'no installation');
    return { entries: { ...parameters, ...Object.fromEntries(world.parameters) }, state: 'UPDATE' };
  },
};

/** A value as the store sends it, under the name of its kind. */
function typed(value: unknown): object {
  if (value === null || value === undefined) return { nullValue: null };
  if (value instanceof Date) return { timestampValue: value.toISOString() };
  if (Array.isArray(value)) return { arrayValue: { values: value.map(typed) } };
  if (isRecord(value)) return { mapValue: { fields: typedFields(value) } };
  if (typeof value === 'number')
    return Number.isInteger(value) ? { integerValue: String(value) } : { doubleValue: value };
  return typeof value === 'boolean' ? { booleanValue: value } : { stringValue: String(value) };
}
const typedFields = (record: object) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, typed(value)]));

function read(path: string, caller: Caller): unknown {
  const [collection, id] = path.split('/');
  const ofUsers = own(documents, `${collection}/*`);
  const token = /^Bearer (.+)$/.exec(String(caller.headers.authorization ?? ''))?.[1];
  // a bad token is refused even where none is needed
  const user = token && holder('CLOUD', token, 401);
  if (ofUsers && user !== id) throw new Refusal(403, 'this document is for its user only');
  return (
    caller.world.documents.get(path) ?? (own(documents, path) ?? ofUsers)?.({ id } as object as Args, caller)
  );
}

/** Reads one document. Faults and tests know the call as "/documents/collection/id". */
export function documentCall(path: string, args: Args, caller: Caller): Call | undefined {
  if (!/^\/firestore\.googleapis\.com\/.*\/documents:batchGet$/.test(path)) return undefined;
  const [name = ''] = (args as { documents?: readonly string[] }).documents ?? [];
  const document = name.split('/documents/')[1] ?? '';
  return {
    name: `/documents/${document}`,
    args,
    nothing: undefined,
    answer: () => read(document, caller),
    reply: (value) =>
      json([isRecord(value) ? { found: { name, fields: typedFields(value) } } : { missing: name }]),
    refuse: ({ status, body }) => json([{ error: { code: status, message: body.msg } }], status),
  };
}
