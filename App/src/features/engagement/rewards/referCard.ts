import { useCallback } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useAnswer } from '@/core/react/useAnswer';
import { isRecord } from '@/core/records';
import { remoteParameter } from '@/data/cloud/remoteParameters';

const builtIn = {
  title: 'Refer & Earn ₹400 BTC',
  subtitle:
    "Get ₹50 BTC when your friend completes Bank verification. Also, you'll earn ₹200 when they buy their first crypto worth more than ₹1000, or ₹350 when their first buy is worth more than ₹5000",
};

async function loadTexts(): Promise<typeof builtIn> {
  const texts: unknown = JSON.parse((await remoteParameter('referral_screen_text')) || '{}');
  const { rewardsTitle, rewardsSubtitle } = isRecord(texts) ? texts : {};
  return {
    title: String(rewardsTitle ?? builtIn.title),
    subtitle: String(rewardsSubtitle ?? builtIn.subtitle),
  };
}

const saying = (text: string) => (node: LayoutNode) =>
  node.type === 'text' ? { ...node, attributes: { ...node.attributes, text } } : node;

function withTexts(card: LayoutNode, { title, subtitle }: typeof builtIn): LayoutNode {
  const [head, ...others] = card.subComponents ?? [];
  if (!head) return card;
  const titled = { ...head, subComponents: head.subComponents?.map(saying(title)) };
  return { ...card, subComponents: [titled, ...others].map(saying(subtitle)) };
}

/**
 * Puts the texts of the current offer for friends into the card that stands in the first part of the page, because the
 * offer changes more often than the page. Until they have loaded, the card keeps its own.
 */
export function useReferCard() {
  const { value: texts } = useAnswer('referral texts', loadTexts, { repeats: true });
  return useCallback(
    ([first, ...others]: readonly LayoutNode[]): readonly LayoutNode[] => {
      if (!first) return others;
      const subComponents = first.subComponents?.map((node) =>
        texts && node?.attributes?.testId === 'refer_card' ? withTexts(node, texts) : node,
      );
      return [{ ...first, subComponents }, ...others];
    },
    [texts],
  );
}
