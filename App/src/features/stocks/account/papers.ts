import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';

/** Set for pages that the declaration opens. When the user leaves such a page, the declaration opens again. */
interface Origin {
  oneClickKyc?: true;
}

export const openTerms = (from: Origin = {}) =>
  navigate('US_STOCK_KYC_TNC', { title: 'Terms & Conditions ', type: 'tnc', ...from });

export const openPolicies = (from: Origin = {}) =>
  navigate('US_STOCK_KYC_TNC', { title: 'Our Partner’s policies', type: 'policy', ...from });

export const openPage = (webURL: string, articleTitle: string, from: Origin = {}) =>
  navigate('GENERIC_WEBVIEW', { webURL, articleTitle, ...from });

/** The address of what the broker has to disclose to individual users from India. */
export const disclosures = () =>
  `${calculatedENV('US_BROKER_DISCLOSURES_URL')}?citizenship=India&country=India&accountType=Individual`;

export const openDisclosures = (from: Origin = {}) =>
  openPage(disclosures(), 'Disclosures of US Broker', from);
