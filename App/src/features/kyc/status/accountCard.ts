import { type DataHook, type LayoutNode, type NodeAttributes, withAttributes } from '@/core/layout';
import { isRecord } from '@/core/records';
import { GET_MF_KYC_VERIFICATION_CARD } from '@/data/catalogue/kyc';
import { useAsk } from '@/data/graphql/useAsk';
import { useStore } from '@/data/store/useStore';
import { templateOf } from './template';

/** The template with the backend's values laid over it, its action included. */
function fill(template: LayoutNode, answer: NodeAttributes): LayoutNode {
  const own = template.attributes?.actions;
  const { actions } = answer;
  const params = { ...own?.onClick?.params, ...actions?.onClick?.params };
  const onClick = { ...own?.onClick, ...actions?.onClick, params };
  return withAttributes(template, {
    ...answer,
    ...((own?.onClick || actions?.onClick) && { actions: { ...own, ...actions, onClick } }),
  });
}

/** Shows how far the user's account for mutual funds is. Hidden from users to whom funds are not open. */
export const useFundAccountCard: DataHook = (node) => {
  const { isOpen, steps, is_ready_for_trade } = useStore(({ authReducer, user }) => ({
    isOpen: authReducer.authState.isMutualFundsEnabled,
    steps: user.MFKYCData.mfStatusValues,
    is_ready_for_trade: user.mfHome?.is_ready_for_trade ?? false,
  }));
  const params = { is_ready_for_trade };
  const { value } = useAsk(GET_MF_KYC_VERIFICATION_CARD, { params }, { skip: !isOpen, dependsOn: steps });
  if (!isOpen) return { itemData: null };
  if (!isRecord(value)) return undefined;
  return { itemData: { ...node, subComponents: [fill(templateOf(node), value)] } };
};
