import type { CallbackRequest } from '@/sdui/kit/callBack';

export interface PageCallBackActionsProps {
  /** The request to send after the user has picked their state. */
  callAPI?: CallbackRequest;
  /** The request to send after the user has read about the coin's risk. */
  callAPIBottomSheet?: CallbackRequest;
}

/** Draws nothing. The page of an asset reads from this node what to do after its sheets for the state and the risk. */
export const PageCallBackActions = (_: PageCallBackActionsProps) => null;
