import { type AnyRecord, mapRecord, readPath } from '@/core/records';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { entries } from '@/data/store/entries';
import type { RootState } from '@/data/store/store';
import type { ReadEntry } from '@/data/store/useStore';
import type { DynamicLottieProps } from '@/design-system/basics/DynamicLottie';
import { currentState, stateRefs } from '@/sdui/kit/actionValues';
import { findPage } from '@/sdui/kit/registries';
import type { ServerLayout } from './readPage';
import type { Reason } from './useServerPage';

/** The tenant that is asked for a page. An empty text stands for the backend of all asset classes. */
export function tenantOfPage(page: string, route: AnyRecord): string {
  const named = (name: string) => {
    const tenant = findPage(name)?.tenant;
    return typeof tenant === 'function' ? tenant(route) : tenant;
  };
  return named(page) ?? String(route.pageTenant || (named(page.replace(/_.*/s, '_*')) ?? ''));
}

/** Options of the screen itself: the backend does not get them. */
export interface ScreenOptions {
  /** An action for a page that does not arrive in time. */
  timeout?: { duration?: number; onTimeout?: { name?: string; params?: AnyRecord } };
  loaderType?: string;
  loadingJSON?: AnyRecord;
  /** Pages for which a reload does not count as a pull when another screen has asked for it. */
  isPtrReqForPages?: readonly string[];
  lottieParams?: DynamicLottieProps['lottieParams'] & { isLottieView?: boolean };
  onAnimationFinish?: unknown;
  getInstalledApps?: boolean;
}
export interface DynamicParams extends ScreenOptions {
  page?: string;
  pageName?: string;
  /** Tells apart pages of the same name. */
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

/** The values that the shown page wants to have sent when it is fetched again. */
const reloadValues = (shown: ServerLayout | undefined, state: Readonly<AnyRecord>) =>
  mapRecord(shown?.attributes.paramsOnReload, (value) =>
    typeof value === 'string' && value.includes('_main')
      ? (state[value] ?? state[value.slice(0, value.indexOf('_main'))])
      : value,
  );

/**
 * What the backend is told about the user. When it changes, the page is fetched again, because it may be another one.
 */
export const userFacts = (
  { authReducer, phoneNumber, user }: RootState,
  entry: ReadEntry,
  { getInstalledApps }: DynamicParams,
) => ({
  broker: {
    ieAccessToken: authReducer.ieAccessToken,
    ieUserID: authReducer.ieUserID,
    ieAppId: authReducer.ieAppId,
  },
  params: {
    nominee_list: entry('state_nominee_details_nominee_list_main') ?? [],
    userId: user.userId,
    userPhoneNumber: phoneNumber.phoneNumber,
    ...(getInstalledApps && { installedApps: entry('installedApps') }),
  },
});

/** The asset that a page is about, wherever the route names it. */
export const symbolIn = (params: DynamicParams): unknown =>
  params.symbol ??
  params.assetCoinSymbol ??
  readPath(params, 'eventDetails.event_properties.assetSymbol.value');

/** How a page is asked for by its name, with the route's parameters and what the screen knows at that moment. */
export function dynamicRequest(page: string, params: DynamicParams, user: ReturnType<typeof userFacts>) {
  const symbol = symbolIn(params);
  const variables = { page, params: { ...withoutOptions(params), ...user.params }, ...user.broker };
  const complete = (_: unknown, reason: Reason, shown?: ServerLayout) => {
    const state = entries();
    const isPTR =
      reason === 'pull' || (reason === 'changed' && !params.isPtrReqForPages?.includes(shown?.name ?? ''));
    return {
      ...variables,
      params: {
        ...variables.params,
        ...(reason === 'changed' && { autoCalculatePercentage: state.autoCalculatePercentage }),
        isPullToRefresh: true,
        isPTR,
        ...reloadValues(shown, state),
        ...(symbol !== undefined && { symbol }),
        ...stateRefs(params.stateIdentifiers, currentState),
      },
    };
  };
  return {
    document: FETCH_DYNAMIC_LAYOUT,
    variables,
    complete,
    tenant: tenantOfPage(page, params),
    isCached: params.fetchPolicy === 'cache-first',
  };
}
