import { View } from 'react-native';
import { Grid } from '@/design-system/basics/Grid';
import { Pills } from '@/design-system/basics/Pills';
import type { Share } from './useAmount';

interface SharePillsProps {
  shares: readonly Share[];
  /** The label of the one that the field shows. */
  chosen?: string;
  onPick: (share: Share) => void;
}

/** Amounts or prices to pick in place of typing one. */
export const SharePills = ({ shares, chosen, onPick }: SharePillsProps) =>
  shares.length > 0 && (
    // the grid has half a gap around it
    <View style={{ marginHorizontal: -2 }}>
      <Grid numColumns={3} horizontalGap={4} verticalGap={8}>
        {shares.map((share) => (
          <Pills
            key={share.label}
            label={share.label}
            size="md"
            variant="secondary"
            isFluid
            isActive={share.label === chosen}
            onClick={() => onPick(share)}
          />
        ))}
      </Grid>
    </View>
  );
