import { useEffect, useEffectEvent } from 'react';
import { useOnReturn } from '@/core/react/focus';
import { GET_MANAGE_SIP } from '@/data/catalogue/funds';
import { mergeEntry } from '@/data/store/entries';
import { usePageOwned } from '@/sdui/page/pageState';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { SHEET, useChosenSip } from './sheet';

const owned = [SHEET];
const request = { document: GET_MANAGE_SIP, variables: { params: { version: 'v2' } } };
const body = { stickyHeaderIndex: 1, shimmerType: 'manage_sip' } as const;

/** The plans by which the user invests each month. */
export function ManageSips() {
  usePageOwned(owned);
  const page = useServerPage(request);
  useOnReturn(() => page.refresh('changed'));

  const isOld = useChosenSip().cancel === true;
  const renew = useEffectEvent(() => {
    mergeEntry(SHEET, { cancel: false });
    void page.refresh('changed');
  });
  useEffect(() => {
    if (isOld) renew();
  }, [isOld]);
  return <PageView page={page} body={body} />;
}
