import { handleError, isOver } from '@/core/telemetry/errors';
import { useStore } from '@/data/store/useStore';
import { showMessageToastNew } from '@/design-system/sheets/messages';
import { type PageRequest, type ServerPageState, useServerPage } from '@/sdui/page/useServerPage';
import { isUserKnown, loadUserData } from './userData';

interface Options {
  /**
   * The page has much to show to anybody: if the user's data fail to load, it is asked for without them. Once they are
   * known it loads again.
   */
  comesAnyway?: boolean;
}

/**
 * A page that depends on the user's data. It is only asked for once these are known: an earlier one could call a
 * verified user unverified, and would have to be loaded again.
 */
export function useUserPage<V extends object>(
  request: PageRequest<V>,
  { comesAnyway = false }: Options = {},
): ServerPageState {
  const { isKnown, isLate } = useStore((state) => ({
    isKnown: isUserKnown(state),
    isLate: state.authReducer.authState.hasUpdatedAssetStatus,
  }));
  const isForAnybody = comesAnyway && isLate && !isKnown;
  const page = useServerPage({
    ...request,
    dependsOn: [request.dependsOn, comesAnyway && isKnown],
    skip: !isKnown && !isForAnybody,
    isProvisional: isForAnybody,
  });
  if (isKnown) return page;
  const load = async () => {
    try {
      await loadUserData();
    } catch (error) {
      handleError(error);
      if (page.layout && !isOver(error)) showMessageToastNew({ type: 'error' });
    }
  };
  if (isForAnybody) return { ...page, refresh: (reason) => Promise.all([load(), page.refresh(reason)]) };
  const isMissing = !page.layout;
  return {
    ...page,
    isLoading: isMissing && !isLate,
    hasFailed: isMissing && isLate,
    refresh: load,
    retry: load,
  };
}
