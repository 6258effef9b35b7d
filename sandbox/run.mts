import { start } from './server/main';
import { INVESTOR, NOT_READY, OTP, RETURNING } from './world/accounts';

const { port, world } = await start(Number(process.env.PORT ?? 4010));
// a short life shows how the app renews its token
if (process.env.ACCESS_SECONDS) world.accessSeconds = Number(process.env.ACCESS_SECONDS);

console.log(`
  Sandbox        http://127.0.0.1:${port}
  Returning user ${RETURNING.phone}, PIN ${RETURNING.pin}
  Not ready yet  ${NOT_READY.phone}, PIN ${NOT_READY.pin}: may not trade before an identity check
  All classes    ${INVESTOR.phone}, PIN ${INVESTOR.pin}: holds something of each
  New user       any other ten digits
  OTP            ${OTP}
`);
