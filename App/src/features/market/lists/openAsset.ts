import type { ActionDescriptor } from '@/core/layout';
import { findAction } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';

/** What a press on a row does: the action that it names, else it opens its page. */
export function openAsset({ name, page, params }: ActionDescriptor) {
  return runAction(findAction(name) ? name : 'goToPage', {
    page,
    params: { ...params, hapticReference: true },
  });
}
