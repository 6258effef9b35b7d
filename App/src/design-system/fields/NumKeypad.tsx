import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { hapticFeedback } from '@/core/platform/haptics';
import { useFocused } from '@/core/react/focus';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';

export interface NumKeypadProps {
  /** Gets one digit, or "cl" for the key that deletes. The owner keeps what is typed: see `typeKey`. */
  onChange?: (key: string) => unknown;
}

const DELETE = 'cl';
const rows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['', '0', DELETE],
];

/** The text after a key of the keypad: a digit joins it while there is room. */
export function typeKey(text: string, key: string, length: number): string {
  if (key === DELETE) return text.slice(0, -1);
  return text.length < length ? text + key : text;
}

/** Places where a browser's keyboard is already in use: text fields without a keypad, and open sheets. */
const TAKEN = 'input:not([readonly], [inputmode=none]), textarea, [aria-modal=true]';
const BUTTON = '[role=button]:not([aria-disabled=true])';

/** The code in a message. A number of six digits may also be an amount, such as "Rs 100000" or "100000.00". */
const CODE = /^(?=.*\p{L}).*?(?<!(?:rs|inr|₹)[.:]?\s*)\b(\d{6})\b(?!\.\d)/isu;

/**
 * The digits of a pasted text: the code in a message, or a mobile number without the country's code or a 0 before it.
 */
export const digitsIn = (text = '') =>
  CODE.exec(text)?.[1] ?? text.replace(/\D/g, '').replace(/^(91|0)(?=\d{10}$)/, '');

/** In a browser the keyboard types too, as does a paste, and Enter presses the button above the keys. */
function useKeyboard(press: (key: string) => void) {
  const isFocused = useFocused();
  const content = useRef<View>(null);
  const typed = useEffectEvent((event: KeyboardEvent) => {
    const { key } = event;
    const place = event.target as HTMLElement;
    if (event.ctrlKey || event.metaKey || event.altKey || place.closest(TAKEN)) return;
    // the field of a code would type it, too
    if (/^\d$|^Backspace$/.test(key)) event.preventDefault();
    if (/^\d$/.test(key)) press(key);
    else if (key === 'Backspace') press(DELETE);
    else if (key === 'Enter' && !place.closest(BUTTON))
      (content.current as unknown as HTMLElement | null)?.querySelector<HTMLElement>(BUTTON)?.click();
  });
  const pasted = useEffectEvent((event: ClipboardEvent) => {
    // a field that only shows the digits takes no paste itself
    if ((event.target as HTMLElement).closest('input:not([readonly]), textarea, [aria-modal=true]')) return;
    for (const digit of digitsIn(event.clipboardData?.getData('text'))) press(digit);
  });
  // a layout effect, so that not even the first key is lost
  useLayoutEffect(() => {
    const page = globalThis.document;
    if (!isFocused || !page) return undefined;
    const listen = (event: KeyboardEvent) => typed(event);
    // captures the key before a clicked field gets it, because the field would not pass it on
    const paste = (event: ClipboardEvent) => pasted(event);
    page.addEventListener('keydown', listen, true);
    page.addEventListener('paste', paste);
    return () => {
      page.removeEventListener('keydown', listen, true);
      page.removeEventListener('paste', paste);
    };
  }, [isFocused]);
  return content;
}

/** A pad of digits at the end of a page. The children stand above it. */
export const NumKeypad = widget<NumKeypadProps>(
  'NumKeypad',
  { fetched: { onChange: 'function' } },
  ({ children, onChange }) => {
    const press = (key: string) => {
      hapticFeedback('soft');
      onChange?.(key);
    };
    const content = useKeyboard(press);
    const { card } = useTheme();
    const line = { borderColor: card.black02 };
    return (
      <View>
        <View ref={content}>{children}</View>
        {rows.map((keys, row) => (
          <View key={keys[1]} style={styles.row}>
            {keys.map((key) => (
              <View
                key={key}
                style={[
                  styles.cell,
                  line,
                  row === rows.length - 1 && styles.lowest,
                  { backgroundColor: card.black1 },
                ]}
              >
                {key !== '' && (
                  <Pressable
                    role="button"
                    accessibilityLabel={key === DELETE ? 'Delete' : key}
                    testID={key === DELETE ? key : `keyPadButton ${key}`}
                    onPress={() => press(key)}
                    style={({ pressed }) => [styles.key, pressed && { opacity: 0.5 }]}
                  >
                    {/* not a header variant, which would turn each key into a heading */}
                    {key === DELETE ? <Icon name="backspace_white" /> : <Text variant="value2">{key}</Text>}
                  </Pressable>
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: space(15) },
  cell: { flex: 1, borderTopWidth: 1, borderRightWidth: 1 },
  lowest: { borderBottomWidth: 1 },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
