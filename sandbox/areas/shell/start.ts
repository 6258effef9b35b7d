import type { Area } from '../../server/area';

/** What the app asks before anybody has signed in, and the broker's sign-in, which it keeps up in the background. */
export const start: Area = {
  operations: {
    getXPServices: () => ({}),
  },
  rest: {
    'GET /health': () => ({ status: 'ok' }),
    'GET /graphql/api/env/get-analytics-keys': () => ['CRYPTO', 'MUTUAL_FUNDS'],
    'GET /graphql/api/env/get-live-adjust-sdk-tenant': () => ({ live_tenant: 'CRYPTO' }),

    'POST /ie/ovdservices-market/Init/Base/1.0.0': () => ({ response: { data: { appID: 'ie1' } } }),
    'POST /ie/auth/api/v1/Authenticate/1.0.0': () => ({
      value: 'success',
      message: { access_token: 'broker' },
    }),
    'POST /ie/auth/api/v1/UpdateAccessToken/1.0.0': () => ({}),
  },
};
