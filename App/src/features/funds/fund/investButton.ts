import { type ActionDescriptor, type DataHook, withAttributes } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { entries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { mayInvest, onceInvestorIsKnown } from '@/features/funds/account/investor';
import { runAction } from '@/sdui/kit/runAction';

/** The parameters for the next page, without those that only the press itself needs. */
const destination = ({ value: _, callback: __, ...params }: AnyRecord) => params;

/** What a press does: it opens the order for the fund, or first the sheet that tells what the user lacks for it. */
function pressOf(click: ActionDescriptor): ActionDescriptor {
  const { mfHome, riskProfileMutualFunds, MFKYCData } = store.getState().user;
  const params: AnyRecord = click.params ?? {};
  const next = { ...click, params: destination(params) };
  const isRiskClear = riskProfileMutualFunds || entries().disableMFRiskProfile === true;
  if (mayInvest() && isRiskClear) return { ...next, name: 'goToPage' };

  const { eventDetails, schemeRiskStatus = '', value, callback } = params;
  const sheet = {
    eventDetails,
    currentBottomSheet: 'mutualFundBottomSheet',
    queryParams: {
      bottomSheetData: 'mutualFundAssetBottomSheet',
      showRiskProfileBottomSheet: false,
      kycDetails: {
        is_kyc_complete: mfHome?.is_kyc_complete ?? false,
        is_ready_for_trade: mayInvest(),
        riskProfileMutualFunds,
        schemeRiskStatus,
        ...MFKYCData,
      },
      buttonOnClick: { ...next, name: 'handleMFKycStatusBottomSheetNavigation' },
    },
  };
  const afterTerms = {
    functionName: 'handleMFToggleBottomSheet',
    callbackParams: { page: 'TRADE', params: sheet },
  };
  return {
    ...click,
    params: {
      ...params,
      value: { ...(isRecord(value) && value), assetTos_trade_btnCLick_callBack: afterTerms },
      callback: { ...(isRecord(callback) && callback), params: { params: sheet } },
    },
  };
}

/** A button that leads to an order for the fund, or first to the sheet that tells what the user lacks for it. */
export const useInvestButton: DataHook = (node) => {
  const { actions } = node.attributes ?? {};
  const press = () =>
    onceInvestorIsKnown(() => {
      const action = pressOf(actions?.onClick ?? {});
      return runAction(action.name, action);
    });
  return { itemData: withAttributes(node, { actions: { ...actions, onClick: { name: press } } }) };
};
