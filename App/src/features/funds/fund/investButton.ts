import { type ActionDescriptor, type DataHook, withAttributes } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';

/** The parameters for the next page, without those that only the press itself needs. */
const destination = ({ value: _, callback: __, ...params }: AnyRecord) => params;

/** A button that leads to an order for the fund, or first to the sheet that tells what the user lacks for it. */
export const useInvestButton: DataHook = (node) => {
  const {
    is_ready_for_trade = false,
    is_kyc_complete = false,
    ...user
  } = useStore(({ user }, entry) => ({
    is_ready_for_trade: user.mfHome?.is_ready_for_trade ?? undefined,
    is_kyc_complete: user.mfHome?.is_kyc_complete ?? undefined,
    riskProfileMutualFunds: user.riskProfileMutualFunds,
    account: user.MFKYCData,
    needsNoProfile: entry('disableMFRiskProfile') === true,
  }));
  const { actions } = node.attributes ?? {};
  const click: ActionDescriptor = actions?.onClick ?? {};
  const params: AnyRecord = click.params ?? {};
  const withClick = (onClick: ActionDescriptor) => ({
    itemData: withAttributes(node, { actions: { ...actions, onClick } }),
  });

  const { riskProfileMutualFunds, needsNoProfile, account } = user;
  const next = { ...click, params: destination(params) };
  if (is_ready_for_trade === true && (riskProfileMutualFunds || needsNoProfile))
    return withClick({ ...next, name: 'goToPage' });

  const { eventDetails, schemeRiskStatus = '', value, callback } = params;
  const sheet = {
    eventDetails,
    currentBottomSheet: 'mutualFundBottomSheet',
    queryParams: {
      bottomSheetData: 'mutualFundAssetBottomSheet',
      showRiskProfileBottomSheet: false,
      kycDetails: {
        is_kyc_complete,
        is_ready_for_trade,
        riskProfileMutualFunds,
        schemeRiskStatus,
        ...account,
      },
      buttonOnClick: { ...next, name: 'handleMFKycStatusBottomSheetNavigation' },
    },
  };
  const afterTerms = {
    functionName: 'handleMFToggleBottomSheet',
    callbackParams: { page: 'TRADE', params: sheet },
  };
  return withClick({
    ...click,
    params: {
      ...params,
      value: { ...(isRecord(value) && value), assetTos_trade_btnCLick_callBack: afterTerms },
      callback: { ...(isRecord(callback) && callback), params: { params: sheet } },
    },
  });
};
