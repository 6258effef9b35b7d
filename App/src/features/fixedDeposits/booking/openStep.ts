import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { accepted, addToOrder } from './order';

/** The parameters of the next page. Layouts may add others. */
interface StepParams extends AnyRecord {
  /** The user wants nobody to inherit the deposit. */
  skippedNominee?: boolean;
}

/**
 * Opens a step of the booking. Going there may accept a declaration or skip the nominee, which is added to the order.
 */
export const goToPagePostFDValidation: Action<StepParams> = ({ page, params }) => {
  if (!page) return;
  if (page === 'BUY_FD') addToOrder({ bfl_disclaimer_1: accepted() });
  else if (page === 'FD_PAYMENT') addToOrder({ bfl_disclaimer_2: accepted(), skipped_nominee: false });
  else if (page !== 'FD_HOME' && params.skippedNominee)
    addToOrder({ skipped_nominee: true, nominee_details: {} });
  navigate<string>(page, params);
};
