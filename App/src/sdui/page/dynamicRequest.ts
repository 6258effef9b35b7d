import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { store } from '@/data/store/store';
import { componentState } from '@/sdui/core/componentState';
import type { ServerLayout } from './readPage';
import type { PageRequest, Reason } from './useServerPage';

const FUND_PAGES = [
  'RISK_PROFILE',
  'MUTUAL_FUNDS_AUTOPAY_SCHEDULE_SCREEN',
  'MF_TRADE_DECLARATION',
  'MF_CURATIONS_FOR_YOU',
];
const CRYPTO_PAGES = ['PMLA_ADDITIONAL_DETAILS', 'TRADEFEEDBACK'];

/** Which backend describes a page. Nothing means the one for all asset classes. */
export function tenantOf(page: string, { pageTenant, userStep }: AnyRecord): string {
  if (FUND_PAGES.includes(page)) return 'MUTUAL_FUNDS';
  if (CRYPTO_PAGES.includes(page)) return 'CRYPTO';
  if (page === 'IDENTITY_ADDITIONAL_DETAILS') return userStep === 2 ? '' : 'CRYPTO';
  if (pageTenant) return String(pageTenant);
  return page.startsWith('IE_') ? 'INDIAN_STOCKS' : '';
}

/** Options of the screen itself: the backend does not get them. */
export interface ScreenOptions {
  /** An action for a page that does not arrive in time. */
  timeout?: { duration?: number; onTimeout?: { name?: string; params?: AnyRecord } };
  loaderType?: string;
  loadingJSON?: AnyRecord;
  /** Pages that are told "not pulled" when another screen makes them load again. */
  isPtrReqForPages?: readonly string[];
  lottieParams?: AnyRecord & { isLottieView?: boolean };
  onAnimationFinish?: unknown;
  getInstalledApps?: boolean;
}
export interface DynamicParams extends ScreenOptions {
  page?: string;
  pageName?: string;
  /** Order pad: "BUY", or else selling. */
  mode?: string;
  stateIdentifiers?: Record<string, string | { stateKey: string; mapperKey: string }>;
  handleBackDetails?: {
    previousPage?: string;
    navigationParams?: AnyRecord;
    name?: string;
    exitApp?: boolean;
  };
  readonly [param: string]: unknown;
}

function withoutOptions(params: DynamicParams): AnyRecord {
  const {
    timeout,
    loaderType,
    loadingJSON,
    isPtrReqForPages,
    lottieParams,
    onAnimationFinish,
    getInstalledApps,
    ...forwarded
  } = params;
  return forwarded;
}

const entries = (record: unknown) => Object.entries(isRecord(record) ? record : {});

/** The values of the component state that the route wants sent along. */
function stateValues({ stateIdentifiers }: DynamicParams, state: Readonly<AnyRecord>): AnyRecord {
  const valueIn = (source: unknown) => {
    if (isRecord(source))
      return readPath(state[String(source.stateKey)], String(state[String(source.mapperKey)]));
    const entry = state[String(source)];
    return isRecord(entry) && String(source).includes('textInput') ? entry.value : entry;
  };
  return Object.fromEntries(entries(stateIdentifiers).map(([name, source]) => [name, valueIn(source)]));
}

/** What the page that is shown wants to be told when it is fetched again. */
function reloadValues(shown: ServerLayout | undefined, state: Readonly<AnyRecord>): AnyRecord {
  const valueIn = (value: unknown) =>
    typeof value === 'string' && value.includes('_main')
      ? (state[value] ?? state[value.slice(0, value.indexOf('_main'))])
      : value;
  return Object.fromEntries(
    entries(shown?.attributes.paramsOnReload).map(([name, value]) => [name, valueIn(value)]),
  );
}

/** How a page is asked for by its name, with the route's parameters and what the screen knows at that moment. */
export function dynamicRequest(page: string, params: DynamicParams): PageRequest {
  const complete = (variables: AnyRecord, reason: Reason, shown?: ServerLayout): AnyRecord => {
    const state = componentState();
    const { authReducer, user, phoneNumber } = store.getState();
    const { ieAccessToken, ieUserID, ieAppId } = authReducer;
    const symbol =
      params.symbol ??
      params.assetCoinSymbol ??
      readPath(params, 'eventDetails.event_properties.assetSymbol.value');
    const isPTR =
      reason === 'pull' || (reason === 'changed' && !params.isPtrReqForPages?.includes(shown?.name ?? ''));
    return {
      ...variables,
      ieAccessToken,
      ieUserID,
      ieAppId,
      params: {
        ...(variables.params as AnyRecord),
        nominee_list: state.state_nominee_details_nominee_list_main ?? [],
        ...(reason === 'changed' && { autoCalculatePercentage: state.autoCalculatePercentage }),
        userId: user.userId,
        userPhoneNumber: phoneNumber.phoneNumber,
        isPullToRefresh: true,
        isPTR,
        ...reloadValues(shown, state),
        ...(symbol !== undefined && { symbol }),
        ...stateValues(params, state),
        ...(params.getInstalledApps && { installedApps: state.installedApps }),
      },
    };
  };
  return {
    document: FETCH_DYNAMIC_LAYOUT,
    variables: { page, params: withoutOptions(params) },
    complete,
    tenant: tenantOf(page, params),
  };
}
