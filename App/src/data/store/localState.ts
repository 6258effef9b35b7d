import { type AnyRecord, equalShare } from '@/core/records';
import { append, initialEntries, overlay } from './componentState';
import { emptyDepositOrder } from './depositOrder';
import {
  emptyPortfolio,
  type PortfolioAnswer,
  type PortfolioRecord,
  updatePortfolioState,
} from './portfolioRecord';
import { type Dispatch, slice } from './slice';

const initialState = {
  componentState: initialEntries,

  loadingProgress: 20,
  /** What the last generic mutation answered, for a while. */
  mutationResult: {} as unknown,
  storyViewed: false,
  learnLayoutData: {} as AnyRecord,
  learnCoinsPriceChange: {} as AnyRecord,
  userInfo: {} as AnyRecord,
  riskoMeterData: {} as AnyRecord,
  iePasswordBottomSheet: false,

  // the amount of a deposit of rupees, as typed
  depositInputVal: '',
  depositInputError: '',
  depositInputFocussed: true,

  buyFDForm: emptyDepositOrder,
  fixedDepositKycStatus: {
    applicant_details_status: false,
    express_kyc_status: 'NOT_STARTED',
    bank_details_status: 'NOT_STARTED',
    lm_pan_mismatch_status: 'NOT_STARTED',
  } as AnyRecord,

  // staking
  earnParams: null as AnyRecord | null,
  stakingAgreement: false,
  lockedAssetBottomSheet: false,
  portfolioStakBottomSheet: false,

  // orders and transactions
  currentAssetTypeOrder: 'Crypto',
  currentOrderAndHistoryIndex: 0,
  showFilters: false,
  openFilters: null as unknown,
  closedFilters: null as unknown,
  CryptofilterData: {} as AnyRecord,
  openUSFilters: null as unknown,
  closedUSFilters: null as unknown,
  USfilterData: {} as AnyRecord,
  dataLoadedOpen: null as unknown,
  dataLoadedClosed: null as unknown,
  refundBottomSheet: false,
  refundOrderData: {} as AnyRecord,
  transactionBottomSheet: false,
  transactionData: {
    label: '',
    status: '',
    icon: '',
    dateTime: '',
    price: '',
    referenceId: '',
    currency: '',
  },
  usTransactionStatusBottomSheet: false,
  usTransactionData: undefined as AnyRecord | undefined,
};
type LocalState = typeof initialState;

const { reducer, on, set, merge } = slice('localState', initialState);

export { reducer as localState };

interface Entry {
  key: string;
  value: unknown;
}
const entry = ({ componentState }: LocalState, key: string, next: (value: unknown) => unknown) => ({
  componentState: { ...componentState, [key]: next(componentState[key]) },
});

export const updateComponentState = on('updateComponentState', (state, { key, value }: Entry) =>
  entry(state, key, () => value),
);
export const updateComponentStateBatch = merge('updateComponentStateBatch', 'componentState');
export const manageMultipleComponentState = merge('manageMultipleComponentState', 'componentState');
export const createComponentState = on('createComponentState', (state, { key, value }: Entry) =>
  entry(state, key, (old) => (value === null ? old : overlay(old, value))),
);
export const appendComponentStateObject = on(
  'appendComponentStateObject',
  (state, { key, value, unique }: Entry & { unique?: boolean }) =>
    entry(state, key, (old) => append(old, value, unique)),
);
/** Replaces the whole map. What did not change stays identical, so that only readers of the rest wake up. */
export const modifyComponentState = on('modifyComponentState', ({ componentState }, map: AnyRecord) => ({
  componentState: equalShare(componentState, map),
}));
export const clearComponentState = on('clearComponentState', () => ({ componentState: {} }));

export const setIsMaintenanceBottomSheetOpened = on(
  'setIsMaintenanceBottomSheetOpened',
  (state, open: boolean) => entry(state, 'isMaintenanceBottomSheetOpened', () => open),
);
export const setMaintenanceBottomSheetInfo = on('setMaintenanceBottomSheetInfo', (state, document: unknown) =>
  entry(state, 'maintenanceBottomSheetData', () => document),
);

export const setPortfolioData = on('setPortfolioData', (state, answer: PortfolioAnswer | null | undefined) =>
  entry(state, 'portfolioData', () => updatePortfolioState(answer)),
);
const portfolioOf = (old: unknown) => ({ ...emptyPortfolio, ...(old as PortfolioRecord | undefined) });
const setHoldings = (action: string, key: string) =>
  on(action, (state, holdings: PortfolioRecord['portfolio_balance']) =>
    entry(state, key, (old) => {
      const portfolio = portfolioOf(old);
      return { ...portfolio, portfolio_balance: { ...portfolio.portfolio_balance, ...holdings } };
    }),
  );
const setSummary = (action: string, key: string) =>
  on(action, (state, portfolio_summary: AnyRecord) =>
    entry(state, key, (old) => ({ ...portfolioOf(old), portfolio_summary })),
  );
export const setPortfolioBalance = setHoldings('setPortfolioBalance', 'portfolioData');
export const setPortfolioSummary = setSummary('setPortfolioSummary', 'portfolioData');
export const setBoostPortfolioBalance = setHoldings('setBoostPortfolioBalance', 'portfolioBoostData');
export const setBoostPortfolioSummary = setSummary('setBoostPortfolioSummary', 'portfolioBoostData');

/** Layouts read the amount in the component state. */
export const setDepositInputVal = on('setDepositInputVal', (state, depositInputVal: string) => ({
  depositInputVal,
  ...entry(state, 'state_deposit_input_value_main', () => depositInputVal),
}));
export const setDepositInputError = set('setDepositInputError', 'depositInputError');
export const setDepositInputFocussed = set('setDepositInputFocussed', 'depositInputFocussed');

const setMutationResult = set('updateMutationResult', 'mutationResult');
let forgetting: ReturnType<typeof setTimeout> | undefined;
/** Keeps the answer of a mutation for the widgets that wait for it. */
export const updateMutationResult = (answer: unknown) => (dispatch: Dispatch) => {
  clearTimeout(forgetting);
  dispatch(setMutationResult(answer));
  forgetting = setTimeout(() => dispatch(setMutationResult({})), 20_000);
};

/** Replaces a field beside the component state, by the name that a layout gives. */
export const genericLocalStateUpdate = on('genericLocalStateUpdate', (_, { key, value }: Entry) => ({
  [key]: value,
}));
export const setFDBuyFormData = merge('setFDBuyFormData', 'buyFDForm');
export const setClosedFilter = set('setClosedFilter', 'closedFilters');
export const setCryptoFilterData = set('setCryptoFilterData', 'CryptofilterData');
export const setCurrentOrderAndHistoryIndex = set(
  'setCurrentOrderAndHistoryIndex',
  'currentOrderAndHistoryIndex',
);
export const setDataLoadedClosed = set('setDataLoadedClosed', 'dataLoadedClosed');
export const setDataLoadedOpen = set('setDataLoadedOpen', 'dataLoadedOpen');
export const setEarnParamRedux = set('setEarnParamRedux', 'earnParams');
export const setLearnLayoutData = set('setLearnLayoutData', 'learnLayoutData');
export const setLoadingProgress = set('setLoadingProgress', 'loadingProgress');
export const setOpenFilter = set('setOpenFilter', 'openFilters');
export const setPortfolioStakedBalanceBottomSheet = set(
  'setPortfolioStakedBalanceBottomSheet',
  'portfolioStakBottomSheet',
);
export const setRefundBottom = set('setRefundBottom', 'refundBottomSheet');
export const setRefundOrderData = set('setRefundOrderData', 'refundOrderData');
export const setStakingAgreement = set('setStakingAgreement', 'stakingAgreement');
export const setStoryViewed = set('setStoryViewed', 'storyViewed');
export const setTransactionBottom = set('setTransactionBottom', 'transactionBottomSheet');
export const setTransactionData = set('setTransactionData', 'transactionData');
export const setUSClosedFilter = set('setUSClosedFilter', 'closedUSFilters');
export const setUSFilterData = set('setUSFilterData', 'USfilterData');
export const setUSOpenFilter = set('setUSOpenFilter', 'openUSFilters');
export const setUSTransactionStatusData = set('setUSTransactionStatusData', 'usTransactionData');
export const setUSWalletStatusBottom = set('setUSWalletStatusBottom', 'usTransactionStatusBottomSheet');
export const showOrderAndHistoryFilters = set('showOrderAndHistoryFilters', 'showFilters');
