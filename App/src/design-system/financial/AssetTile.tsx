import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import type { CardColour, TextColour } from '@/design-system/theme/vocabulary';

export interface AssetTileProps {
  /** Address of an icon. */
  icon?: string;
  label?: string;
  labelColor?: TextColour;
  description?: string;
  descColor?: TextColour;
  color?: CardColour;
  /** The least height: a long description makes the tile higher. */
  height?: number | string;
  onClick?: (tile: { label?: string }) => unknown;
}

/** A tile that describes one class of assets. */
export const AssetTile = widget<AssetTileProps>('AssetTile', {}, ({ icon, label, onClick, ...tile }) => (
  <Card
    color={tile.color ?? 'lime_secondary05'}
    minHeight={styleValue(tile.height) ?? 152}
    py="md"
    px="sm"
    gap={16}
    role={onClick && 'button'}
    onClick={onClick && (() => onClick({ label }))}
  >
    <Card minHeight={48} gap={8} flexDirection="row" alignItems="center">
      {!!icon && <Icon src={icon} size="xl" sameForLight />}
      <Text variant="title2" weight={700} color={tile.labelColor ?? 'black01'} flexShrink={1}>
        {label ?? ''}
      </Text>
    </Card>
    <Text variant="label2" weight={700} color={(tile.descColor ?? 'black04') || 'grey09'}>
      {tile.description ?? ''}
    </Text>
  </Card>
));
