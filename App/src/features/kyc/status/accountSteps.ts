import { useEffect } from 'react';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { useOnReturn } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { isRecord, readPath } from '@/core/records';
import { GET_FD_KYC_VERIFICATION_PAGE, GET_MF_KYC_VERIFICATION_PAGE_V2 } from '@/data/catalogue/kyc';
import { ask } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { templateOf } from './template';

const placeholder: LayoutNode = {
  type: 'shimmer',
  attributes: { style: { height: 90, width: 90, borderRadius: 8 } },
};

/** The card that tells how many of the steps are done: first the figure, then words. */
function fillCard(card: LayoutNode, progress: unknown): LayoutNode {
  if (!isRecord(progress) || !card.subComponents?.length) return card;
  if (progress.loading) return { ...card, subComponents: [placeholder] };
  const texts = [`${progress.completedPercentage}%`, progress.completedPercentageLabel ?? ''];
  const filled = card.subComponents
    .slice(0, texts.length)
    .map((node, i) => withAttributes(node, { text: undefined, children: texts[i] }));
  return { ...card, subComponents: filled };
}

function fillList(list: LayoutNode, steps: unknown): LayoutNode {
  if (!Array.isArray(steps) || !steps.length) return list;
  const template = templateOf(list);
  return { ...list, subComponents: steps.filter(isRecord).map((step) => withAttributes(template, step)) };
}

/**
 * Feeds the list of steps to an account, and the card above it. Both nodes name the same hook: the list asks the
 * backend, and writes into an entry what the card shows.
 */
function useSteps(node: LayoutNode, entryName: string, question: string, request: () => Promise<unknown>) {
  const isCard = node.componentIdentifier === `${entryName}_card_main`;
  const shown = useStore((_, entry) => (isCard ? entry(entryName) : undefined));
  const { value, isCurrent, hasFailed, retry } = useAnswer(
    isCard ? '' : question,
    async () => {
      const answer = await request();
      if (!isRecord(answer)) throw new Error('the backend does not tell the steps to the account');
      return answer;
    },
    { repeats: true },
  );
  useOnReturn(() => question && !isCard && retry());

  // an earlier answer stays if loading it again has failed
  const isMissing = hasFailed && !isCurrent;
  const loading = question !== '' && !isCurrent && !hasFailed;
  const completedPercentage = readPath(value, 'completedPercentage') ?? 0;
  const completedPercentageLabel = readPath(value, 'completedPercentageLabel');
  useEffect(() => {
    if (isCard) return;
    // without an answer nobody knows how much is done
    const progress = isMissing ? undefined : { completedPercentage, completedPercentageLabel, loading };
    setEntries({ [entryName]: progress });
  }, [isCard, entryName, isMissing, completedPercentage, completedPercentageLabel, loading]);

  if (isCard) return { itemData: fillCard(node, shown) };
  if (isMissing) return { itemData: { ...node, subComponents: [tryAgain(retry)] } };
  return { itemData: loading ? node : fillList(node, readPath(value, 'steps')) };
}

export const useFundAccountSteps: DataHook = (node) => {
  const { isOpen, steps, ...params } = useStore(({ authReducer, user }, entry) => ({
    isOpen: authReducer.authState.isMutualFundsEnabled,
    steps: user.MFKYCData.mfStatusValues,
    is_ready_for_trade: user.mfHome?.is_ready_for_trade ?? false,
    riskProfileStatus: user.riskProfileMutualFunds,
    disableMFRiskProfile: entry('disableMFRiskProfile'),
  }));
  return useSteps(node, 'mf_kyc_percentage', isOpen ? JSON.stringify([steps, params]) : '', () =>
    ask(GET_MF_KYC_VERIFICATION_PAGE_V2, { params }),
  );
};

export const useDepositAccountSteps: DataHook = (node) => {
  const isOpen = useStore(({ authReducer }) => authReducer.authState.isFixedDepositEnabled);
  return useSteps(node, 'fd_kyc_percentage', isOpen ? 'steps' : '', () =>
    ask(GET_FD_KYC_VERIFICATION_PAGE, { params: {} }),
  );
};
