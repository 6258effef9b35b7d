import type { AnyRecord } from '@/core/records';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { handleCallBack } from '@/sdui/kit/callBack';

export interface DynamicBankHandlerProps {
  /** The name of the action that runs in place of going back. */
  name?: string;
  /** Its `stateUpdates` are written first. */
  params?: AnyRecord;
}

/** Draws nothing. While its screen is in front, going back does what the layout says instead. */
export const DynamicBankHandler = ({ name, params }: DynamicBankHandlerProps) => (
  <BackGuard onBackHandler={() => handleCallBack({ action: name, params })} />
);
