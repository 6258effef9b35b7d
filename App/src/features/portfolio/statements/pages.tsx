/*
 * Defines four pages that share one layout query and differ in page name, tenant and the options
 * handed to `ServerPage`.
 */
import { TRADE_ALL_LAYOUT } from '@/data/catalogue/pages';
import { ServerPage } from '@/sdui/page/ServerPage';

const page = (pageName: string, tenant: string) => ({
  document: TRADE_ALL_LAYOUT,
  variables: { pageName },
  tenant,
  isCached: true,
});
/**
 * The requests are built once, outside the components, so a new render passes the same object
 * again.
 */
const reports = page('Reports', 'SUPER_APP');
const statement = page('CryptoReports', 'CRYPTO');
const certificate = page('TDSCertificate', 'CRYPTO');
const profits = page('PlReports', 'CRYPTO');

/** The form for the period scrolls; the button for the report is a fixed footer. */
const form = { stickyHeaderIndex: 1, stickyFooterIndex: 1 };

export const Reports = () => <ServerPage request={reports} isWhole />;
export const CryptoReports = () => <ServerPage request={statement} isWhole />;
export const TaxCertificate = () => <ServerPage request={certificate} body={form} />;
export const ProfitStatement = () => <ServerPage request={profits} body={form} />;
