import { createHmac } from 'node:crypto';

// a constant, so that the tokens in a browser outlive a restart of the sandbox
const SECRET = 'sandbox tokens';

/** The last three are for the cloud documents: what an unlock brings, what opens them, and what renews that. */
export type TokenType = 'ACCESS' | 'REFRESH' | 'TICKET' | 'CLOUD' | 'RENEWAL';

/** The readable middle part of a token; times are epoch seconds. */
interface Payload {
  validity: number;
  created_at: number;
  token_type: TokenType;
  data: { user_id: string };
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64');
const sign = (text: string) => createHmac('sha256', SECRET).update(text).digest('base64');

export function makeToken(type: TokenType, userId: string, seconds: number): string {
  const now = Math.floor(Date.now() / 1000);
  const payload: Payload = {
    validity: now + seconds,
    created_at: now,
    token_type: type,
    data: { user_id: userId },
  };
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${text}.${sign(text)}`;
}

/** The id of the user for whom the token was made; nothing for one that is forged, expired or of another type. */
export function readToken(type: TokenType, token = ''): string | undefined {
  const [head, body = '', signature] = token.split('.');
  if (signature !== sign(`${head}.${body}`)) return undefined;
  const payload = JSON.parse(Buffer.from(body, 'base64').toString('utf8')) as Payload;
  return payload.token_type === type && payload.validity * 1000 > Date.now()
    ? payload.data.user_id
    : undefined;
}
