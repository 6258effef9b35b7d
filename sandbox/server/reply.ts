import { setTimeout as sleep } from 'node:timers/promises';
import type { Fault } from '../world/faults';
import { type Args, Content, Refusal } from './area';

export interface Reply {
  status: number;
  content: Content;
}

export const json = (body: unknown, status = 200): Reply => ({
  status,
  content: new Content('application/json', JSON.stringify(body)),
});

/** A call of the app, and how its protocol sends the result. */
export interface Call {
  name: string;
  args: Args;
  /** The body of an empty answer. */
  nothing: unknown;
  answer(): unknown;
  reply(value: unknown): Reply;
  refuse(refusal: Refusal): Reply;
}

/** The reply to a call, changed by a fault if one hits it. Undefined if the reply is lost. */
export async function play(call: Call, fault?: Fault): Promise<Reply | undefined> {
  if (fault?.ms) await sleep(fault.ms);
  await fault?.until;
  if (fault?.acts) await act(call);
  switch (fault?.kind) {
    case 'fail':
      return call.refuse(
        new Refusal(fault.status ?? 500, fault.message ?? `${call.name} fails, as switched on`),
      );
    case 'status': {
      const status = fault.status ?? 503;
      return {
        ...call.refuse(new Refusal(status, `${call.name} answers ${status}, as switched on`)),
        status,
      };
    }
    case 'empty':
      return call.reply(call.nothing);
    case 'drop':
      await act(call);
      return undefined;
    case 'twice':
      await act(call);
      return act(call);
    default:
      return act(call);
  }
}

async function act(call: Call): Promise<Reply> {
  try {
    return call.reply(await call.answer());
  } catch (error) {
    if (error instanceof Refusal) return call.refuse(error);
    throw error;
  }
}
