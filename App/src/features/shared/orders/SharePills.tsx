import { View } from 'react-native';
import { Grid } from '@/design-system/basics/Grid';
import { Pills } from '@/design-system/basics/Pills';
import type { Share } from './useAmount';

interface SharePillsProps {
  shares: readonly Share[];
  /** Label of the pill whose value is in the field. */
  chosen?: string;
  onPick: (share: Share) => void;
}

/** Pills with amounts or prices that the user can pick instead of typing one. */
export const SharePills = ({ shares, chosen, onPick }: SharePillsProps) =>
  shares.length > 0 && (
    // takes back the half gap that the grid has around it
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
