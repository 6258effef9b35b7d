import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { type AnyRecord, isRecord, mapRecord, own } from '@/core/records';
import { GET_PROFILE_BOTTOMSHEET_MUTUAL_FUNDS } from '@/data/catalogue/funds';
import { useAsk } from '@/data/graphql/useAsk';
import { closeBottomSheet } from '@/data/store/sheets';
import { useStore } from '@/data/store/useStore';
import { tryAgain } from '@/sdui/kit/tryAgain';

declare module '@/core/layout' {
  interface LayoutNode {
    /** Which of the two sheets about the user's profile it is: "riskProfile" or "pendingKyc". */
    name?: string;
  }
}

const SHEETS = {
  riskProfile: 'riskProfileProfileBottomSheet',
  pendingKyc: 'pendingKYCProfileBottomSheet',
};

/** The values of the answer, by the placeholders that stand for them in the layout's texts. */
const wordsOf = (answer: Readonly<AnyRecord>): AnyRecord => ({
  $USER_RISK_PROFILE: answer.userRiskProfile,
  $USER_RISK_DESCRIPTION: answer.curatingFundsDescription,
  $USER_RISK_TEXT_COLOR: answer.userRiskProfileTextColor,
});

function filled(part: unknown, words: AnyRecord): unknown {
  if (typeof part === 'string')
    return part.replace(/\$USER_RISK_(PROFILE|DESCRIPTION|TEXT_COLOR)/g, (name) =>
      String(own(words, name) ?? ''),
    );
  if (Array.isArray(part)) return part.map((each) => filled(each, words));
  return isRecord(part) ? mapRecord(part, (each) => filled(each, words)) : part;
}

const outline: readonly LayoutNode[] = [20, 100].map((height) => ({
  type: 'shimmer',
  attributes: { style: { width: '100%', height, marginTop: 10, borderRadius: 12 } },
}));

/** A sheet that tells the risk profile of the user, or what they lack to have one. */
export const useProfileSheet: DataHook = (node) => {
  const sheet = own(SHEETS, node.name);
  const isVisible = useStore(({ bottomSheet }) => !!sheet && bottomSheet.currentBottomSheet === sheet);
  const isProfile = node.name === 'riskProfile';
  const { value, isCurrent, hasFailed, retry } = useAsk(
    GET_PROFILE_BOTTOMSHEET_MUTUAL_FUNDS,
    { params: { bottomSheet: node.name } },
    { skip: !isVisible || !isProfile },
  );
  const shown = withAttributes(node, { isVisible, onClose: closeBottomSheet });
  if (!isProfile || !isVisible) return { itemData: shown };
  if (hasFailed) return { itemData: { ...shown, subComponents: [tryAgain(retry)] } };
  if (!isCurrent) return { itemData: { ...shown, subComponents: outline } };
  const words = wordsOf(isRecord(value) ? value : {});
  return { itemData: filled(shown, words) as LayoutNode };
};
