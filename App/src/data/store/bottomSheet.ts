import type { AnyRecord } from '@/core/records';
import { slice } from './slice';

const initialState = {
  /** The sheet that lies above every page, or that a page shows when it sees its name; empty for none. */
  currentBottomSheet: '',
  error: '',
  payloadData: undefined as AnyRecord | undefined,
  /** Go with the query for the sheet's content. */
  queryParams: undefined as AnyRecord | undefined,

  /** The sheet for one item of a page, such as an asset, which `name` and `id` tell. */
  showBottomSheet: false,
  name: '',
  id: undefined as string | number | undefined,
};
type BottomSheet = typeof initialState;

const { reducer, on } = slice('bottomSheet', initialState);

export { reducer as bottomSheet };

const open = (currentBottomSheet: string) => ({ currentBottomSheet, error: '' });
const opener = (action: string, sheet: string) => on(action, () => open(sheet));

export const openBottomSheet = on('openBottomSheet', (_, { bottomSheetName }: { bottomSheetName: string }) =>
  open(bottomSheetName),
);
export const closeBottomSheet = on('closeBottomSheet', () => ({ ...open(''), showBottomSheet: false }));

export const setAccountCreationFailedUsStock = opener(
  'setAccountCreationFailedUsStock',
  'accountCreationFailedUsStock',
);
export const setAccountUnderReviewUsStock = opener(
  'setAccountUnderReviewUsStock',
  'accountUnderReviewUsStock',
);
export const setAutoPayRequestMandateBottomSheet = opener(
  'setAutoPayRequestMandateBottomSheet',
  'setAutoPayRequestMandateBottomSheet',
);
export const setCompleteBankDetailsBottomSheet = opener(
  'setCompleteBankDetailsBottomSheet',
  'completeBankDetails',
);
export const setCompleteKycBottomSheet = opener('setCompleteKycBottomSheet', 'completeKyc');
export const setOneClickKycBottomSheet = opener('setOneClickKycBottomSheet', 'oneClickKyc');
export const setRiskProfileProfileBottomSheet = opener(
  'setRiskProfileProfileBottomSheet',
  'riskProfileProfileBottomSheet',
);
export const setStartTradingUsStock = opener('setStartTradingUsStock', 'startTradingUsStock');

/** Opens or closes the sheet of an item, and leaves the named sheet as it is. */
export const toggleBottomSheet = on(
  'toggleBottomSheet',
  ({ currentBottomSheet, error }, item: Partial<BottomSheet>) => ({
    ...initialState,
    ...item,
    currentBottomSheet,
    error,
  }),
);

/** A sheet's name, its query's parameters, and data for its content. Without a name all sheets close. */
interface NamedSheet {
  currentBottomSheet?: string | null;
  queryParams?: AnyRecord;
  readonly [data: string]: unknown;
}
export const toggleMutualFundBottomSheet = on(
  'toggleMutualFundBottomSheet',
  (_, { currentBottomSheet, queryParams, ...payloadData }: NamedSheet = {}) =>
    currentBottomSheet ? { ...initialState, currentBottomSheet, queryParams, payloadData } : initialState,
);
export const toggleTosBottomSheet = on(
  'toggleTosBottomSheet',
  (_, { currentBottomSheet, queryParams, ...payloadData }: NamedSheet = {}) =>
    currentBottomSheet ? { ...initialState, currentBottomSheet, payloadData } : initialState,
);
