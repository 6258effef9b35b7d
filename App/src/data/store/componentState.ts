import { calculatedENV } from '@/core/config/settings';
import { type AnyRecord, isRecord } from '@/core/records';
import { emptyPortfolio } from './portfolioRecord';

/**
 * Named state that layouts, widgets, actions and data hooks share. Layouts choose most names; these entries are
 * there from the start, because layouts or the app rely on them.
 */
export const initialEntries: AnyRecord = {
  allCoins: {},
  portfolioData: emptyPortfolio,
  portfolioBoostData: emptyPortfolio,
  pnlPrice: null,
  pnlPricePercentage: null,
  netWorthBtnLabel: null,
  bottomCardLabel: null,
  gainLossBtn: false,
  has_traded_successfully: false,
  stakingUpdateState: false,

  userInfo: {
    id: null,
    user_uuid: '',
    phone_number: '',
    is_lm_pan_mismatch: false,
    is_kyc_complete: false,
    is_kyc_expired: false,
    is_pmla_done: false,
    is_verified_email: false,
    additional_data: { activeKycFlow: '' },
  },
  lmUserInfo: {},
  userBankDetails: {},
  isBankAccountVerified: false,
  isNotificationEnabled: true,
  is_kyced_user_main: false,
  is_pmla_form_open: false,
  kycProgressStatus: { express_kyc_status: 'NOT_STARTED', basic_kyc_status: 'NOT_STARTED' },
  crypto_kyc_start_intent_screen_name: 'PROFILE',
  disableMFRiskProfile: false,
  xpData: { kycDigioFirst: { exptag: '' } },
  lastUpdatedAt_user_table: null,

  authTOSToken: '',
  lumethTos: '',
  showLmTos_main: false,
  showMfTos_main: false,
  showTOSBottomSheet: false,
  tosCheckBoxList: {},

  isMaintenanceBottomSheetOpened: false,
  maintenanceBottomSheetData: {
    isMFUnderMaintenance: false,
    isFDUnderMaintenance: false,
    image: `${calculatedENV('ASSET_URL')}/assets/under_maintenance_white.png`,
    title: 'Under Maintenance',
    subTitle: 'Sorry about that. Our team is looking into this. Please try again after some time',
  },

  activeTabType: '',
  assetHomeSelectedTab: {},
  assetHomeSelectedTabParams: {},
  currentAssetSymbol: '',
  marketTabData: {},
  nestedSelectedTabData: {},
  selectedDynamicTabType: '',

  buttonClicked: false,
  buttonLoadingProgress: 0,
  dropDownFilterListData: { activeKey: '', activeLabel: '', default: '', options: [] },
  filterDynamicParams: {
    isFilter: false,
    params: { queryParams: { category: '', subCategory: '' }, isHeaderFilterIncluded: false },
  },
  isListScrolling: false,
  localStateBottomSheetVisible: false,
  mfFilterSelectedCategory: {},
  mfSaveFilter: {},
  state_crypto_trade_selected_order_type_main: '',
  state_deposit_input_value_main: '',
  state_is_nested_on_PTR_disabled: true,
  state_is_time_based_loader_percentage: '',
  suggestionBtnActiveIndex: -1,
  tabularScreenOnRefreshLoading: false,
};

/**
 * The entry with the value added: lists join, and a record takes over the fields of each record in the value, so
 * that a price message changes only what it says about a coin. A value of another kind takes the entry's place.
 */
export function append(entry: unknown, value: unknown, unique = true): unknown {
  if (Array.isArray(entry) && Array.isArray(value)) {
    const joined = [...entry, ...value];
    return unique ? [...new Set(joined)] : joined;
  }
  if (!isRecord(entry) || !isRecord(value)) return value ?? entry;
  const result = { ...entry };
  for (const [name, added] of Object.entries(value)) result[name] = overlay(entry[name], added);
  return result;
}

/** A record's fields laid over those of the entry. A value of another kind takes the entry's place. */
export const overlay = (entry: unknown, value: unknown): unknown =>
  isRecord(entry) && isRecord(value) ? { ...entry, ...value } : value;
