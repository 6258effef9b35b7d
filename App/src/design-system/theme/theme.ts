import type { ThemeName } from '@/design-system/frame/widget';
import { cardColours, gradients, screenColours, textColours } from './colours';
import { each } from './each';
import { badgeLooks, buttonLooks, type Look, type Paint, pillLooks, type States } from './looks';
import { type PerTheme, palette } from './palette';

function build(theme: ThemeName) {
  const side = theme === 'light' ? 1 : 0;
  const tokens = each(palette, (value: PerTheme<string>) =>
    typeof value === 'string' ? value : value[side],
  );
  const colour = (paint: Paint) => tokens[typeof paint === 'string' ? paint : paint[side]];
  const look = ({ text, fill, border }: Look) => ({
    text: colour(text),
    fill: colour(fill),
    border: border && colour(border),
  });
  /** Of several states "disabled" wins over "pressed", and that over the others. */
  const states = ({ active, inactive, pressed, disabled }: States) => ({
    active: look(active),
    inactive: look({ ...active, ...inactive }),
    pressed: look({ ...active, ...pressed }),
    disabled: look({ ...active, ...disabled }),
  });
  return Object.freeze({
    theme,
    /** The palette itself, for the few widgets that name its steps: "brand04.02". */
    tokens,
    card: each(cardColours, colour),
    text: each(textColours, colour),
    screen: each(screenColours, colour),
    button: each(buttonLooks, states),
    pill: each(pillLooks, states),
    badge: each(badgeLooks, look),
    gradient: each(gradients, ({ stops, light }: { stops: string[]; light?: string[] }) =>
      side && light ? light : stops,
    ),
    shimmer: [tokens['brand05.02'], tokens['brand04.02'], tokens['brand04.01']] as const,
  });
}
export type Theme = ReturnType<typeof build>;

const built: Partial<Record<ThemeName, Theme>> = {};

/**
 * Every name resolved to a colour; a name that a table lacks finds nothing, whatever a server sends. A theme is
 * built when something is first drawn in it.
 */
export const themes: Readonly<Record<ThemeName, Theme>> = {
  get dark() {
    built.dark ??= build('dark');
    return built.dark;
  },
  get light() {
    built.light ??= build('light');
    return built.light;
  },
};

/** A colour made see-through: by a percentage, or by two hex digits as layouts send them. */
export function fade(colour: string, alpha: number | string): string {
  const digits =
    typeof alpha === 'string'
      ? alpha
      : Math.round((alpha * 255) / 100)
          .toString(16)
          .padStart(2, '0');
  return /^#\w{6}$/.test(colour) && /^[\da-f]{2}$/i.test(digits) ? colour + digits : colour;
}
