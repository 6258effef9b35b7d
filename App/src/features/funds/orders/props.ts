import type { LayoutNode } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import type { InstalmentDay } from '@/design-system/fields/DaysOfMonth';
import type { Consent } from '@/features/funds/consents';
import type { OrderChoice } from '@/features/shared/orders/OrderTypes';

/** Once, or each month. */
export interface FundOrderType extends OrderChoice {
  key: 'LUMPSUM' | 'SIP' | (string & {});
}

/** What a purchase may cost. */
interface Limits {
  minValue?: number | string;
  maxValue?: number | string;
  minValueFormatted?: string;
  maxValueFormatted?: string;
}

/** Where a purchase leads, and what that page gets besides the order. */
interface NextPage {
  /** Of a plan, the second one is the backend's name for the page. */
  page?: string | { paymentScreen?: string; dynamicPageName?: string };
  params?: AnyRecord;
}

/** The user's nominees, of whom a new folio is told. */
interface NomineeStatus {
  title?: string;
  content?: string;
  primaryButton?: string;
  secondaryButton?: string;
  isNomineeAdded?: boolean;
}

/** What both forms say of the fund. */
export interface FundFacts {
  headerTitle?: string;
  assetLogo?: string;
  schemeName?: string;
  category?: string;
  subCategory?: string;
  /** A purchase where the mode is "BUY", else a withdrawal. */
  orderDetails: { symbol?: string; mode?: string };
}

export interface BuyProps extends FundFacts {
  inputDetails: { inputTitle?: string; multipleInputValue: number | string };
  currency?: string;
  /** Begins with the least amount. */
  showDefaultValue?: boolean;
  orderTypesData?: readonly FundOrderType[];
  defaultOrderType?: string;
  orderTypeTitle?: string;
  orderTypeInputRange?: Readonly<Record<string, Limits>>;
  onClickParams?: Readonly<Record<string, NextPage>>;

  sipDetails?: { label?: string; defaultSIPDate?: number };
  sipEnabledDates?: readonly InstalmentDay[];
  installmentBottomSheetUI?: LayoutNode;

  riskCheckBox?: LayoutNode;
  schemeRiskStatus?: string;
  /** The user agrees to a fund that is riskier than they wanted. */
  riskAppetite?: boolean;
  riskAppetiteConsent?: Consent;
  /** To the documents of the fund. */
  sidKimConsent?: Consent;
  schemeReadMoreBottomSheetUI?: LayoutNode;

  /** The user has something of this fund, or at least of this house. */
  isSchemeExists?: boolean;
  isfolioExists?: boolean;
  amc_name?: string;
  bottomSheetNomineeStatus?: NomineeStatus;

  /** Payments go through the registrar of the funds, and the backend's own nodes lead on. */
  mfPaymentRTARoute?: boolean;
  tradeIntentProceedUI?: { components?: readonly LayoutNode[] };
  fromMFPortfolioDetails?: boolean;
  /** With the registrar: days, such as 2024-05-20, on which a first instalment can be paid at once. */
  sipInstallmentRange?: readonly string[];
  firstInstallment?: string;
  nextInstallment?: string;
  installmentBottomSheetDateMessage?: string;
  installmentInfoIcon?: string;
  installmentDateUI?: LayoutNode;
}

export interface RedeemProps extends FundFacts {
  inputDetails: {
    inputTitle?: string;
    multipleInputValue: number | string;
    inputRangeMin?: number | string;
    /** What the user's units are worth that can be sold. */
    inputRangeMax?: number | string;
  };
  currency?: string;
  withDrawDisclaimer?: { disclaimerHeader?: string; disclaimerText?: string };
}

/** What a user has decided to buy. */
export interface Purchase {
  form: BuyProps;
  type: string;
  amount: number;
  /** Of the month, for a plan. */
  day: number;
  /** The user has ticked the box about the risk. */
  isAware: boolean;
}
