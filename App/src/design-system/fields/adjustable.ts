import type { AccessibilityProps } from 'react-native';

interface Adjustable {
  label: string | undefined;
  min: number;
  max: number;
  now: number;
  /** The value in words. */
  text?: string;
  /** How much an arrow key changes the value. */
  step: number;
  /** The key that increases the value, besides the right arrow. */
  next: 'ArrowUp' | 'ArrowDown';
  onValue: (value: number) => void;
}

/** Properties of a view whose value the arrow keys and a screen reader change, besides a finger. */
export function adjustable({ label, min, max, now, text, step, next, onValue }: Adjustable) {
  const by = (steps: number) => {
    const value = Math.min(max, Math.max(min, now + steps * step));
    if (value !== now) onValue(value);
  };
  const up = next === 'ArrowUp' ? 1 : -1;
  const keys: Record<string, number> = {
    ArrowRight: 1,
    ArrowLeft: -1,
    ArrowUp: up,
    ArrowDown: -up,
    PageUp: 5 * up,
    PageDown: -5 * up,
    Home: Number.NEGATIVE_INFINITY,
    End: Number.POSITIVE_INFINITY,
  };
  const properties: AccessibilityProps & { tabIndex: 0 } = {
    accessible: true,
    tabIndex: 0,
    // screen readers on phones can only adjust sliders
    role: 'slider',
    accessibilityLabel: label,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': now,
    'aria-valuetext': text,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => by(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
  return {
    ...properties,
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const steps = keys[event.key];
      if (steps === undefined) return;
      event.preventDefault();
      by(steps);
    },
  };
}
