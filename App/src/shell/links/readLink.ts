import { own } from '@/core/records';

/** Older names of parameters, which are still in use in links. */
const keys: Record<string, string> = {
  currency: 'symbol',
  asset_symbol: 'symbol',
  crypto_bytes: 'LEARN',
  assettype: 'assetType',
  articleUrl: 'webURL',
};

/** Older names of screens, which are still in use in links. */
const values: Record<string, string> = {
  US_STOCKS_ASSET: 'ASSET',
  US_STOCK_KYC: 'KYC',
  US_STOCKS_FUND_TRANSFER: 'DEPOSIT',
  US_STOCK_ACCOUNT: 'BANK_VA',
  CRYPTO_BYTES: 'LEARN',
  NEW_ARTICLEWV: 'ARTICLE_WEBVIEW',
  REFERRAL: 'REWARDS',
};

/** What older names say besides: the screens of today also serve coins and rupees. */
const implied: Record<string, Record<string, string>> = {
  US_STOCKS_ASSET: { assetType: 'USST' },
  US_STOCKS_FUND_TRANSFER: { asset: 'USST' },
  US_STOCK_ACCOUNT: { asset: 'USST' },
};

/** The parameters of a link, under their present names. Throws if a value cannot be decoded. */
export function readLink(link: string): Record<string, string> {
  const params: Record<string, string> = {};
  for (const pair of (link.split('#')[0]?.split('?')[1] ?? '').split('&')) {
    const [key = '', value = ''] = pair.split('=');
    if (key) params[own(keys, key) ?? key] = own(values, value) ?? decodeURIComponent(value);
    Object.assign(params, own(implied, value));
  }
  // the address of an article comes last and not encoded, with a query of its own
  const article = link.split('&articleUrl=')[1];
  if (article) params.webURL = article;
  return params;
}

/** All parameters of a link, with those of a link inside it: "https://a.example/?link=https://b.example/?ref_tag=X". */
export const readWholeLink = (link: string): Record<string, string> =>
  Object.assign(
    {},
    ...decodeURIComponent(link)
      .split('?')
      .slice(1)
      .map((query) => readLink(`?${query}`)),
  );
