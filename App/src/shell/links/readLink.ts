import { own } from '@/core/records';

/** What links in use call their parameters, and what the screens call them. */
const keys: Record<string, string> = {
  currency: 'symbol',
  asset_symbol: 'symbol',
  crypto_bytes: 'LEARN',
  assettype: 'assetType',
  articleUrl: 'webURL',
};

/** Screens that links in use know by an older name. */
const values: Record<string, string> = {
  US_STOCKS_ASSET: 'ASSET',
  US_STOCK_KYC: 'KYC',
  US_STOCKS_FUND_TRANSFER: 'DEPOSIT',
  US_STOCK_ACCOUNT: 'BANK_VA',
  CRYPTO_BYTES: 'LEARN',
  NEW_ARTICLEWV: 'ARTICLE_WEBVIEW',
  REFERRAL: 'REWARDS',
};

/** Those that lead to pages which serve rupees as well. */
const inDollars = ['US_STOCKS_FUND_TRANSFER', 'US_STOCK_ACCOUNT'];

/** The parameters of a link, under the names of today. Fails on a value that cannot be decoded. */
export function readLink(link: string): Record<string, string> {
  const params: Record<string, string> = {};
  for (const pair of (link.split('#')[0]?.split('?')[1] ?? '').split('&')) {
    const [key = '', value = ''] = pair.split('=');
    if (key) params[own(keys, key) ?? key] = own(values, value) ?? decodeURIComponent(value);
    if (inDollars.includes(value)) params.asset = 'USST';
  }
  // an article's address comes last and in the clear, with a query of its own
  const article = link.split('&articleUrl=')[1];
  if (article) params.webURL = article;
  return params;
}

/** All that a link tells, also by another one that it carries: "https://a.example/?link=https://b.example/?ref_tag=X". */
export const readWholeLink = (link: string): Record<string, string> =>
  Object.assign(
    {},
    ...decodeURIComponent(link)
      .split('?')
      .slice(1)
      .map((query) => readLink(`?${query}`)),
  );
