import { useEffect } from 'react';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOnReturn } from '@/core/react/focus';
import { PRICE_ALERTS_LAYOUT } from '@/data/catalogue/home';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { DeletePriceAlertSheet } from './DeletePriceAlertSheet';
import { tellAlert } from './tellAlert';

interface ListParams {
  /** The form has just created an alert. */
  createdAlert?: boolean;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    PRICE_ALERT_LISTING: ListParams;
  }
}

const request = { document: PRICE_ALERTS_LAYOUT, variables: {} };
const body = { stickyHeaderIndex: 1, stickyFooterIndex: 1 };

/** All price alerts of the user. */
export function PriceAlerts({ route: { params } }: ScreenProps<'PRICE_ALERT_LISTING'>) {
  const page = useServerPage(request);
  const reload = () => page.refresh('changed');
  useOnReturn(reload);
  useEffect(() => {
    // after a reload this is the text "true" from the address, and no alert has been created
    if (params?.createdAlert === true) tellAlert('created');
  }, [params]);
  return (
    <>
      <PageView page={page} body={body} />
      <DeletePriceAlertSheet nodes={page.layout?.nodes ?? []} onChange={reload} />
    </>
  );
}
