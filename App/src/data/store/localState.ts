import type { AnyRecord } from '@/core/records';
import { initialEntries } from './componentState';
import { emptyDepositOrder } from './depositOrder';

export const localState = {
  componentState: initialEntries,

  loadingProgress: 20,
  /** What the last generic mutation answered, for a while. */
  mutationResult: {} as unknown,
  storyViewed: false,
  learnLayoutData: {} as AnyRecord,
  learnCoinsPriceChange: {} as AnyRecord,
  userInfo: {} as AnyRecord,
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
