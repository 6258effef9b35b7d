import { View } from 'react-native';
import { ChangeFigure } from '@/design-system/basics/ChangeFigure';
import { widget } from '@/design-system/frame/widget';
import { changeOf } from './changeOf';

export interface IEAssetChipProps {
  percentChange?: number | string;
}

/** Today's change of a share or a contract, at the right edge. */
export const IEAssetChip = widget<IEAssetChipProps>('IEAssetChip', {}, ({ percentChange }) => (
  <View style={{ alignItems: 'flex-end' }}>
    <ChangeFigure variant="value4" weight={700} iconSize="xxxs" change={changeOf(percentChange)} />
  </View>
));
