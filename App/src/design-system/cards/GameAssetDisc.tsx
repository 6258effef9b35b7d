import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { PressableView } from '@/design-system/frame/PressableView';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour } from '@/design-system/theme/vocabulary';

export interface GameAsset {
  name: string;
  logoSrc: string;
  /** Any other properties: the layout gets them back with the chosen asset. */
  [own: string]: unknown;
}

interface GameAssetDiscProps extends Pick<GameAsset, 'name' | 'logoSrc'> {
  /** "other": the user has chosen another one. */
  state: 'open' | 'chosen' | 'other';
  nameColour: CardColour;
  onClick: () => unknown;
}

const DISC = 70;
const LOGO = 35;

/** An asset to choose. */
export function GameAssetDisc({ name, logoSrc, state, nameColour, onClick }: GameAssetDiscProps) {
  const { card } = useTheme();
  const isChosen = state === 'chosen';
  return (
    <PressableView
      accessibilityLabel={isChosen ? `${name}, Selected` : name}
      onClick={onClick}
      style={{ width: 100, alignItems: 'center', gap: 4 }}
    >
      <View
        style={{
          width: DISC,
          height: DISC,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: DISC / 2,
          borderWidth: 2,
          borderColor: isChosen ? card.green01 : card.black13,
          backgroundColor: card.white_white,
          overflow: 'hidden',
          // otherwise a mouse in a browser would drag the picture itself
          pointerEvents: 'none',
        }}
      >
        <Picture addresses={[logoSrc]} resizeMode="contain" style={{ width: LOGO, height: LOGO }} />
        {state === 'other' && (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: fade(card.black01, 80) }]} />
        )}
      </View>
      <Card color={nameColour} radius="xs" px="xxs">
        <Text
          variant="label2"
          weight={700}
          textAlign="center"
          numberOfLines={2}
          color={state === 'other' ? 'grey01_black04' : undefined}
        >
          {name}
        </Text>
      </Card>
    </PressableView>
  );
}
