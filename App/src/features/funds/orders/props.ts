import type { LayoutNode } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import type { InstalmentDay } from '@/design-system/fields/DaysOfMonth';
import type { Consent } from '@/features/funds/consents';
import type { OrderChoice } from '@/features/shared/orders/OrderTypes';

/** An order that is paid once ("LUMPSUM") or each month ("SIP"). */
export interface FundOrderType extends OrderChoice {
  key: 'LUMPSUM' | 'SIP' | (string & {});
}

/** The least and the largest amount of a purchase. */
interface Limits {
  minValue?: number | string;
  maxValue?: number | string;
  minValueFormatted?: string;
  maxValueFormatted?: string;
}

/** Where a purchase leads, and what that page gets besides the order. */
interface NextPage {
  /** For a plan, `dynamicPageName` is the backend's name for the page. */
  page?: string | { paymentScreen?: string; dynamicPageName?: string };
  params?: AnyRecord;
}

/** The texts of the sheet that asks for nominees of a new folio, and whether there are any yet. */
interface NomineeStatus {
  title?: string;
  content?: string;
  primaryButton?: string;
  secondaryButton?: string;
  isNomineeAdded?: boolean;
}

/** What the forms for buying and withdrawing both get about the fund. */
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
  /** Whether the field starts with the least amount. */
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
  /** Whether the fund is riskier than the user's profile. Their consent to that is then saved with the purchase. */
  riskAppetite?: boolean;
  riskAppetiteConsent?: Consent;
  /** The user's consent to the documents of the fund. */
  sidKimConsent?: Consent;
  schemeReadMoreBottomSheetUI?: LayoutNode;

  /** Whether the user has units of this fund, and whether they have a folio with its fund house. */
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
    /** The value of the units that the user can sell. */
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
  /** The day of the month on which a plan is paid. */
  day: number;
  /** The user has ticked the box about the risk. */
  isAware: boolean;
}
