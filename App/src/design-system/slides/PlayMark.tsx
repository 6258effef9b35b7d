import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { space } from '@/design-system/theme/spacing';
import { fade, themes } from '@/design-system/theme/theme';
import type { Size } from '@/design-system/theme/vocabulary';

/** The play symbol in the middle of a film's picture. Its background keeps it visible on light pictures. */
export const PlayMark = ({ size }: { size: Size }) => (
  <View
    style={{
      position: 'absolute',
      top: '50%',
      left: '50%',
      transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
      padding: space(2),
      borderRadius: 100,
      backgroundColor: fade(themes.dark.card.black19, 60),
    }}
  >
    <Icon name="play_white" size={size} sameForLight />
  </View>
);
