import { entryPath } from '@/core/entries';
import { type DataHook, withAttributes } from '@/core/layout';

const CHIP = 'assetChip_learn_main';

/** Lets the chips of coins inside a card follow how their coin moves today. */
export const liveChips: DataHook = (card) => ({
  itemData: {
    ...card,
    subComponents: card.subComponents?.map((chip) => {
      const coin = chip?.attributes?.displayText;
      if (chip?.componentIdentifier !== CHIP || typeof coin !== 'string') return chip;
      const percentageStateKey = entryPath(`allCoins.${coin.toLowerCase()}.change_day`);
      return withAttributes(chip, { percentageStateKey });
    }),
  },
});
