import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { Animation } from '@/core/platform/Animation';
import type { useFirstPlay } from '@/core/react/useFirstPlay';
import { Icon } from '@/design-system/basics/Icon';
import { Spoken } from '@/design-system/basics/Spoken';
import { CustomViewHOC } from '@/design-system/screens/CustomViewHOC';
import { useTheme } from '@/design-system/theme/useTheme';
import { headlineOf } from '@/sdui/page/headline';

interface ResultScreenProps {
  /** The animation. It fills the screen, and ends in a picture that leaves room for the words. */
  sign: object;
  play: ReturnType<typeof useFirstPlay>;
  /** Background colour behind the words. Without it, the colour of the screen. */
  ground?: string;
  onClose: () => unknown;
  /** What the page says about the result. Its headline is read out. */
  nodes?: readonly LayoutNode[];
  /** These nodes as they are drawn. */
  children: ReactNode;
}

/** Shows how an order has ended: first an animation, then the words. */
export function ResultScreen({ sign, play, ground, onClose, nodes, children }: ResultScreenProps) {
  const { screen } = useTheme();
  return (
    <CustomViewHOC removeLinearGrad onBackHandler={onClose}>
      <View style={{ flex: 1, overflow: 'hidden', backgroundColor: screen.black01 }}>
        <Animation
          source={sign}
          autoPlay
          loop={false}
          speed={2}
          resizeMode="cover"
          onEnd={play.end}
          style={styles.sign}
        />
        <Spoken words={!play.isPlaying && headlineOf(nodes)} style={styles.words}>
          {!play.isPlaying && (
            <View style={{ flex: 1, backgroundColor: ground ?? screen.black01 }}>{children}</View>
          )}
        </Spoken>
        {!play.isPlaying && (
          <View style={styles.close}>
            <Icon name="close_white" isPadding accessibilityLabel="Close" onClick={() => onClose()} />
          </View>
        )}
      </View>
    </CustomViewHOC>
  );
}

const styles = StyleSheet.create({
  sign: { position: 'absolute', top: -40, right: 0, bottom: -60, left: 0 },
  words: { position: 'absolute', right: 0, bottom: 16, left: 0, height: '70%' },
  close: { position: 'absolute', top: 16, left: 16 },
});
