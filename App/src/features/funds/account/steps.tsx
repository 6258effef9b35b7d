import { useEffect } from 'react';
import { useFlow } from '@/core/navigation/flow';
import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { MF_ADDITIONAL_FORM_LAYOUT, MF_BANK_FORM_LAYOUT } from '@/data/catalogue/funds';
import { ServerPage } from '@/sdui/page/ServerPage';
import { FLOW } from './flow';
import { logBank } from './log';

declare module '@/core/navigation/routes' {
  interface Routes {
    MF_ADDITIONAL_DETAILS: AnyRecord;
  }
}

const body = { shimmerType: 'crypto_home' } as const;

/** The page with the form for the investor's personal details. */
export function AdditionalDetails({ route: { params = {} } }: ScreenProps<'MF_ADDITIONAL_DETAILS'>) {
  useFlow(FLOW);
  return (
    <ServerPage
      request={{ document: MF_ADDITIONAL_FORM_LAYOUT, variables: { params } }}
      isWhole
      body={body}
    />
  );
}

const bankForm = { document: MF_BANK_FORM_LAYOUT, variables: {} };

/** The page with the form for the bank account that receives money from mutual funds. */
export function FundBankAccount() {
  useFlow(FLOW);
  useEffect(() => logBank('Add Bank Details Page Opened'), []);
  return <ServerPage request={bankForm} isWhole body={body} />;
}
