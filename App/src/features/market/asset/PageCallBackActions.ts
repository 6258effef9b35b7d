import type { CallbackRequest } from '@/sdui/kit/callBack';

export interface PageCallBackActionsProps {
  /** After the user has told where he lives. */
  callAPI?: CallbackRequest;
  /** After the user has read of the risk. */
  callAPIBottomSheet?: CallbackRequest;
}

/** Draws nothing: the page of an asset reads from this node how it goes on after its sheets. */
export const PageCallBackActions = (_: PageCallBackActionsProps) => null;
