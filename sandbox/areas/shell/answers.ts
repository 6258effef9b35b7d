import { pictureAt } from '../../parts';
import type { Area } from '../../server/area';
import { pageFooter } from './pages';
import { user } from './user';

/** What no single screen owns: start, install attribution, maintenance, and the end of many pages. */
const surroundings: Area = {
  operations: {
    fetchAdjustAppToken: () => ({ appToken: 'sandbox' }),
    updateAdjustAttributionData: () => ({ success: true }),
    getFooterComponent: pageFooter,
  },
  documents: {
    // PUT another one in their place to close the app, or mutual funds and fixed deposits
    'maintenance_screen/data': () => ({ status: false }),
    'maintenance_sheet/data': (_, { origin }) => ({
      isMFUnderMaintenance: false,
      isFDUnderMaintenance: false,
      maintenanceBottomSheetData: {
        image: pictureAt(origin, 'under_maintenance_white'),
        title: 'We will be right back',
        subTitle: 'This part of the app is under maintenance. Your investments are safe.',
        users: [],
      },
    }),
  },
  rest: {
    'GET /health': () => ({ status: 'ok' }),
    'GET /graphql/api/env/get-analytics-keys': () => ['CRYPTO', 'MUTUAL_FUNDS'],
    'GET /graphql/api/env/get-live-adjust-sdk-tenant': () => ({ live_tenant: 'CRYPTO' }),
    'POST /api/v1/push_notification/register_fcm_token': () => ({ success: true }),
  },
};

export const shell: readonly Area[] = [surroundings, user];
