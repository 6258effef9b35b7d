import type { IncomingMessage, Server } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import { type ExecutionArgs, GraphQLError, GraphQLSchema } from 'graphql';
import type { Context } from 'graphql-ws';
import { type Extra, useServer } from 'graphql-ws/use/ws';
import { WebSocketServer } from 'ws';
import { own } from '@/core/records';
import { feeds } from '../areas';
import type { World } from '../world/world';
import { type Caller, type Feed, Refusal } from './area';
import { errorOf, type Operation, readOperation } from './graphql';
import { turnedValue } from './turned';

type Socket = Context<Record<string, unknown>, Extra>;

type Named = { params?: { userId?: string } };
function callerOf({ connectionParams, extra }: Socket, { params }: Named, world: World): Caller {
  // sockets carry no token: the user's id is all that the app tells, and it may not know that when it connects
  const uuid = connectionParams?.['X-User-Uuid'] || params?.userId;
  return {
    world,
    account: world.accounts.find((each) => each.uuid === uuid),
    headers: extra.request.headers,
    origin: `http://${extra.request.headers.host}`,
  };
}

/** The feed's values as results; a subscriber who leaves ends the feed at once, even in the middle of a wait. */
function results(feed: Feed, operation: Operation, caller: Caller) {
  const { key, args } = operation;
  const left = new AbortController();
  const stream = (async function* () {
    for await (const value of feed(args, caller, left.signal))
      yield { data: { [key]: turnedValue(value, operation, caller.world) } };
  })();
  const end = stream.return.bind(stream);
  stream.return = (value) => {
    left.abort();
    return end(value);
  };
  return stream;
}

async function subscribe(operation: Operation, context: Socket, world: World) {
  const { name, args } = operation;
  let { refusal } = operation;
  if (refusal) world.misfits.push(`${name}: ${refusal.message}`);
  const caller = callerOf(context, args, world);
  world.record({ name, args, headers: caller.headers });
  const fault = world.faults.take(name);
  if (fault?.ms) await sleep(fault.ms);
  if (fault?.kind === 'drop') context.extra.socket.terminate();
  if (fault?.kind === 'drop' || fault?.kind === 'empty') return { data: { [operation.key]: null } };
  if (fault?.kind === 'fail' || fault?.kind === 'status')
    refusal = new Refusal(fault.status ?? 500, `${name} fails, as switched on`);
  const feed = own(feeds, name);
  if (feed && !refusal) return results(feed, operation, caller);
  refusal ??= new Refusal(404, `nothing in the sandbox answers the subscription ${name}`);
  const { message, extensions } = errorOf(refusal);
  return { errors: [new GraphQLError(message, { extensions })] };
}

/** Answers subscriptions at any path that ends in "/graphql". */
export function openSockets(server: Server, world: World): void {
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request: IncomingMessage, socket, head) => {
    if (!request.url?.endsWith('/graphql')) return void socket.destroy();
    sockets.handleUpgrade(request, socket, head, (client) => sockets.emit('connection', client, request));
  });
  useServer<Record<string, unknown>>(
    {
      schema: new GraphQLSchema({}),
      validate: () => [],
      context: (context) => context,
      subscribe: (({ document, variableValues, contextValue }: ExecutionArgs) =>
        subscribe(readOperation(document, { ...variableValues }), contextValue as Socket, world)) as never,
    },
    sockets,
  );
  world.disconnect = () => {
    for (const client of sockets.clients) client.terminate();
  };
}
