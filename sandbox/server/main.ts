import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { isRecord } from '@/core/records';
import { picture } from '../pictures/picture';
import type { Account } from '../world/accounts';
import { settle } from '../world/orders';
import { settlePayments } from '../world/payments';
import { settleStakes } from '../world/stakes';
import { settleStocks } from '../world/stockOrders';
import { readToken } from '../world/tokens';
import { World } from '../world/world';
import { type Args, type Caller, Content, Refusal } from './area';
import { graphqlCall } from './graphql';
import { json, play, type Reply } from './reply';
import { restCall } from './rest';
import { openSockets } from './sockets';
import { turnedCall } from './turned';
import { webApp } from './web';

async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > 20_000_000) throw new Refusal(413, 'body too large');
    parts.push(part);
  }
  if (!size) return {};
  const text = Buffer.concat(parts).toString('utf8');
  // payment pages are opened by a form
  if (request.headers['content-type']?.startsWith('application/x-www-form-urlencoded'))
    return Object.fromEntries(new URLSearchParams(text));
  try {
    const body: unknown = JSON.parse(text);
    if (isRecord(body)) return body;
  } catch {}
  throw new Refusal(400, 'the body must be a JSON object');
}

function readAddress(address = '/') {
  try {
    const { pathname, searchParams } = new URL(address, 'http://sandbox');
    return { path: decodeURIComponent(pathname), query: Object.fromEntries(searchParams) };
  } catch {
    throw new Refusal(400, 'malformed address');
  }
}

/** Lets everything end that is due. */
function bringUpToDate(account: Account): void {
  settle(account);
  settleStakes(account);
  settleStocks(account);
  settlePayments(account);
}

function callerOf({ headers }: IncomingMessage, world: World): Caller {
  const id = readToken('ACCESS', String(headers['x-auth-key'] ?? ''));
  const account = world.accounts.find((each) => each.documentId === id);
  if (account) {
    world.visitors.add(account);
    bringUpToDate(account);
  }
  return {
    world,
    account,
    headers,
    origin: `http://${headers.host}`,
  };
}

/** The reply to a request; undefined if the reply is to be lost. */
async function answer(request: IncomingMessage, world: World, webRoot?: string): Promise<Reply | undefined> {
  const { headers } = request;
  const method = request.method === 'HEAD' ? 'GET' : String(request.method);
  const { path, query } = readAddress(request.url);
  const caller = callerOf(request, world);
  const args = { ...query, ...(await readBody(request)) } as Args;
  const call =
    method === 'POST' && path.endsWith('/graphql')
      ? graphqlCall(args, caller)
      : restCall(method, path, args, caller);
  if (call) {
    if (!path.startsWith('/sandbox/')) world.record({ name: call.name, args: call.args, headers });
    return play(turnedCall(call, world), world.faults.take(call.name));
  }
  const drawn = await picture(path);
  if (drawn) {
    // rows would stand without their icons each time the app is loaded again
    const content = new Content(drawn.type, drawn.data, { 'cache-control': 'public, max-age=86400' });
    return { status: 200, content };
  }
  const file = webRoot && (await webApp(webRoot, path, headers));
  if (file) return file;
  throw new Refusal(404, `nothing in the sandbox answers ${method} ${path}`);
}

async function respond(request: IncomingMessage, response: ServerResponse, world: World, webRoot?: string) {
  response.setHeader('access-control-allow-origin', '*');
  // a browser repeats a request by itself if a reused connection breaks
  response.setHeader('connection', 'close');
  if (request.method === 'OPTIONS') {
    response
      .writeHead(204, {
        'access-control-allow-methods': 'GET, POST, PUT, DELETE',
        'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
        'access-control-max-age': '600',
      })
      .end();
    return;
  }
  const reply = await answer(request, world, webRoot).catch((error: unknown) => {
    if (error instanceof Refusal) return json(error.body, error.status);
    console.error(error);
    return json({ success: false, msg: String(error) }, 500);
  });
  if (!reply) return void request.socket.destroy();
  const { type, data, headers } = reply.content;
  response
    .writeHead(reply.status, { ...headers, 'content-type': type, 'content-length': Buffer.byteLength(data) })
    .end(data);
}

/** Starts a backend of its own, with its own users and faults. Port 0 takes any free one. */
export async function start(port: number, webRoot?: string) {
  const world = new World();
  const server = createServer((request, response) => void respond(request, response, world, webRoot));
  openSockets(server, world);
  await new Promise<void>((done, fail) => {
    server.once('error', fail);
    server.listen(port, '127.0.0.1', done);
  });
  // orders and payments end in time, also while their user is away
  const clock = setInterval(() => world.visitors.forEach(bringUpToDate), 1000);
  return {
    port: (server.address() as AddressInfo).port,
    world,
    faults: world.faults,
    requests: world.requests,
    close: async () => {
      clearInterval(clock);
      world.disconnect();
      server.closeAllConnections();
      await new Promise((done) => server.close(done));
    },
  };
}
