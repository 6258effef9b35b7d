import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, Text, View, type ViewProps } from 'react-native';

interface SpokenProps extends ViewProps {
  /** What a screen reader says when it comes or changes. */
  words?: string | false;
  /** When this changes, the same words are said again. */
  again?: unknown;
  /** A browser says the words even if this part comes together with them, and at once. */
  isAlert?: boolean;
  /** How the words look. Without it they are only heard. */
  children?: ReactNode;
}

const IS_BROWSER = Platform.OS === 'web';

/**
 * Words that a screen reader says at once, wherever the user is. A browser reads what changes in here, so this part must
 * be on the page before its words, unless it is an alert. Phones are told what to say: iPhones know no such parts,
 * and Android keeps silent about one that appears together with its words.
 */
export function Spoken({ words = '', again, isAlert = false, children, ...view }: SpokenProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is said again has the same words
  useEffect(() => {
    // an iPhone drops what comes while it speaks, unless it may wait
    if (words) AccessibilityInfo.announceForAccessibilityWithOptions?.(words, { queue: true });
  }, [words, again]);
  const region =
    IS_BROWSER && (isAlert ? ({ role: 'alert' } as const) : ({ 'aria-live': 'polite' } as const));
  return (
    <View {...view} {...region}>
      {children ?? (IS_BROWSER && !!words && <Text style={styles.unseen}>{words}</Text>)}
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
