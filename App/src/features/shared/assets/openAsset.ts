import type { ActionDescriptor } from '@/core/layout';
import { handleNavigate } from '@/sdui/actions/goToPage';
import { findAction } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';

/** What a press on a row does: the action that it names, else it opens its page. */
export function openAsset({ name, page, params }: ActionDescriptor) {
  const request = { page, params: { ...params, hapticReference: true } };
  return findAction(name) ? runAction(name, request) : handleNavigate(request);
}
