import type { Action } from '@/core/layout';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { hapticFeedback } from '@/core/platform/haptics';
import { own } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { hideToast } from '@/design-system/sheets/toasts';
import { currentState, stateRefs } from '@/sdui/kit/actionValues';

interface PageParams {
  /** Name and id for the sheet of an item, which is closed. */
  name?: string;
  id?: string | number;
  webURL?: string;
  /** The pages of the app that an address with "@inAppRoute" can open, by the route in that address. */
  navigationParams?: Readonly<Record<string, { page?: string; params?: object }>>;
}

/** Shows a web page. An address with "@inAppRoute" names one of the app's own pages instead. */
function openWebPage(params: PageParams, reported: unknown) {
  const webURL = params.webURL || (typeof reported === 'string' ? reported : '');
  if (!webURL) return;
  setEntries({
    showCookie_main: false,
    assetTosMf_bottomSheet_main: false,
    assetTos_bottomSheet_main: false,
  });
  if (params.webURL || !webURL.includes('@inAppRoute'))
    return navigate('GENERIC_WEBVIEW', { ...params, webURL });
  const next = own(params.navigationParams ?? {}, webURL.split('route=')[1]);
  if (next?.page) navigate(next.page.toUpperCase(), next.params);
}

/**
 * `assetTabs` are pages that are also tabs of the home of all asset classes. On the pages in `tabbed` it is enough to
 * choose such a tab.
 */
const assetTabs = ['ASSETHOME', 'MARKET', 'ORDERS', 'PORTFOLIO'];
const tabbed = ['ASSETHOME', 'FD_HOME', 'ORDERS', 'PORTFOLIO'];

function showAssetTab(page: string, params: PageParams) {
  setEntries({ assetHomeSelectedTab: page, assetHomeSelectedTabParams: params });
  const current = currentRoute()?.name;
  if (current && current !== page && !tabbed.includes(current)) navigate(page, params);
}

/** Opens a page, and closes the sheets and messages of the page before. */
export const handleNavigate: Action<PageParams> = ({ page, params }, reported) => {
  const { name = '', id } = params;
  hideToast();
  setEntries({
    ...params.stateIdentifiersToUpdate,
    localStateBottomSheetVisible: false,
    assetTosFd_bottomSheet_main: false,
  });
  const route: PageParams = { ...params, ...stateRefs(params.stateIdentifiers, currentState) };
  put('bottomSheet', { showBottomSheet: false, name, id });
  if (params.hapticReference) hapticFeedback('soft');
  logEvent(params.eventDetails);

  if (!page) return;
  if (page === 'GENERIC_WEBVIEW') openWebPage(route, reported);
  else if (assetTabs.includes(page) && store.getState().authReducer.authState.isSuperAppHome)
    showAssetTab(page, route);
  else navigate(page.toUpperCase(), route);
};
