import { CREATE_PRICE_ALERTS_LAYOUT } from '@/data/catalogue/home';
import { ServerPage } from '@/sdui/page/ServerPage';
import type { AlertParams } from './CreatePriceAlertsForm';

declare module '@/core/navigation/routes' {
  interface Routes {
    CREATE_PRICE_ALERT: AlertParams & { assetType?: string; name?: string; coinIcon?: string };
  }
}

const request = { document: CREATE_PRICE_ALERTS_LAYOUT, variables: {}, isCached: true };

export const CreatePriceAlerts = () => <ServerPage request={request} isWhole />;
