import { StyleSheet, View } from 'react-native';
import { failure, success } from '@/content/animations/outcomes';
import { Animation } from '@/core/platform/Animation';
import { useFirstPlay } from '@/core/react/useFirstPlay';
import { Button } from '@/design-system/basics/Button';
import { Message } from '@/design-system/basics/Message';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { useTheme } from '@/design-system/theme/useTheme';

/** The title of a check that has succeeded. With any other title, the animation shows a failure. */
export const SUCCESS = 'Success';

interface CheckResultProps {
  title: string;
  words: string;
  onDone: () => unknown;
}

/** The screen with the result of a check: first an animation, then the words. */
export function CheckResult({ title, words, onDone }: CheckResultProps) {
  const { isPlaying, end } = useFirstPlay();
  return (
    <View style={{ flex: 1, backgroundColor: useTheme().screen.black01 }}>
      <BackGuard onBackHandler={onDone} />
      <Animation
        source={title === SUCCESS ? success : failure}
        autoPlay
        loop={false}
        speed={2}
        resizeMode="contain"
        onEnd={end}
        style={styles.sign}
      />
      {!isPlaying && (
        <View style={styles.panel}>
          <Message picture={null} title={title} words={words} isHeading />
          <Button title="Done" isButtonFluid onClick={onDone} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sign: { position: 'absolute', top: 0, right: 0, bottom: 160, left: 0 },
  panel: { position: 'absolute', right: 16, bottom: 16, left: 16, gap: 32 },
});
