import { start } from './server/main';
import { BEGINNER, INVESTOR, LAPSED, NOT_READY, OTP, REFUSED, RETURNING } from './world/accounts';

const { port, world } = await start(Number(process.env.PORT ?? 4010));
// a short life shows how the app renews its token
if (process.env.ACCESS_SECONDS) world.accessSeconds = Number(process.env.ACCESS_SECONDS);

const users = [
  [RETURNING, 'trades coins'],
  [NOT_READY, 'may not trade before an identity check'],
  [INVESTOR, 'holds something of each asset class'],
  [BEGINNER, 'may invest in all of them, and has nothing yet'],
  [LAPSED, 'must verify identity and email address again'],
  [REFUSED, 'was refused by the bank and by the funds'],
] as const;
console.log(`
  Sandbox  http://127.0.0.1:${port}
${users.map(([{ phone, firstName }, state]) => `  ${firstName.padEnd(8)} ${phone}: ${state}`).join('\n')}
  Others   any other ten digits sign up
  PIN      ${RETURNING.pin}
  OTP      ${OTP}

  What analytics are told  http://127.0.0.1:${port}/told
`);
