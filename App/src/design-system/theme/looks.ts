/*
 * Names the colours of buttons, pills and badges by palette tokens. `build` in theme.ts turns
 * these tables into colours for each theme: it fills every state of a button or pill from its
 * active look, then looks up the tokens. Badges have a single look and skip the step with states.
 * The keys are also the variant names that vocabulary.ts makes types of, so renaming one changes
 * what layouts may send.
 */
import type { PerTheme, Token } from './palette';

/**
 * One token for both themes, or a pair with the dark one first, since theme.ts reads index 0 for
 * dark and 1 for light. The text of `good` is functions.positive in the dark theme and
 * typography04.09 in the light one.
 */
export type Paint = PerTheme<Token>;
/**
 * Without `border` the built look has an undefined border, not a transparent one. Text and fill
 * must be there, because theme.ts resolves both unconditionally.
 */
export interface Look {
  text: Paint;
  fill: Paint;
  border?: Paint;
}
/** `active` is the complete look. The other states only name what they change. */
export interface States {
  /**
   * theme.ts spreads the entries of each other state over this look, so a state that is left out
   * looks just like it.
   */
  active: Look;
  /**
   * No button has an inactive look of its own. The nonary pill changes the border alone and keeps
   * its active text and fill.
   */
  inactive?: Partial<Look>;
  /**
   * The critical button changes only its fill here, so its functions.error border stays while it
   * is pressed.
   */
  pressed?: Partial<Look>;
  /**
   * Laid over the active look, never over the pressed or inactive one: the tertiary button gives
   * no text, so its label stays typography05.05.
   */
  disabled?: Partial<Look>;
}

/**
 * The label colour of disabled controls whose fill is the colour of the screen. It never looks stronger than that of an
 * enabled one.
 */
const faint: Paint = 'typography01.05';

/**
 * `satisfies` checks the entries against States but keeps the exact keys, which an annotation
 * would widen to string; ButtonVariant is made of them. The contrast test reads new entries too
 * and takes the screen's black01 for a transparent fill.
 */
export const buttonLooks = {
  primary: {
    active: { text: 'typography01.01', fill: 'brand03.01', border: 'brand03.01' },
    pressed: { text: 'typography01.03', fill: 'brand03.04', border: 'brand03.04' },
    disabled: { text: 'typography01.05', fill: 'brand04.02', border: 'brand04.02' },
  },
  secondary: {
    active: { text: 'brand05.11', fill: 'transparent', border: 'brand05.11' },
    pressed: { text: 'typography05.06', border: 'typography05.06' },
    disabled: { text: faint, fill: 'brand05.02', border: 'brand04.02' },
  },
  tertiary: {
    active: { text: 'typography05.05', fill: 'brand05.12', border: 'transparent' },
    pressed: { fill: 'brand04.03' },
    disabled: { fill: 'brand04.02', border: 'brand04.02' },
  },
  quaternary: {
    active: { text: 'typography01.01', fill: 'brand05.04', border: 'brand05.01' },
    pressed: { fill: 'typography02.03' },
    disabled: { text: ['typography01.05', 'typography01.01'], fill: 'brand04.02', border: 'brand04.02' },
  },
  critical: {
    active: { text: 'typography03.05', fill: 'functions.error', border: 'functions.error' },
    pressed: { fill: 'secondary.07' },
  },
  ghost: { active: { text: 'typography04.09', fill: 'transparent', border: 'transparent' } },
  default: {
    active: { text: 'typography05.10', fill: 'brand05.01', border: 'brand05.01' },
    disabled: { text: 'typography01.05', fill: 'brand04.02', border: 'brand04.02' },
  },
  secondary_default: {
    active: { text: 'typography03.01', fill: 'transparent', border: 'brand04.07' },
    disabled: { fill: 'brand05.02', border: 'brand04.02' },
  },
} as const satisfies Record<string, States>;

/** Pills have no pressed look. The borders of quinary and senary pills are drawn on request only. */
export const pillLooks = {
  primary: {
    active: { text: 'typography03.05', fill: 'brand02.01', border: 'typography05.01' },
    disabled: { text: 'typography03.01', fill: 'brand04.03', border: 'transparent' },
  },
  secondary: {
    active: { text: 'typography05.01', fill: 'brand05.08', border: 'brand02.01' },
    inactive: { text: 'brand04.07', border: 'brand04.01' },
    disabled: { text: faint, fill: 'brand05.02', border: 'brand05.02' },
  },
  tertiary: {
    active: { text: ['typography01.04', 'typography03.05'], fill: 'typography02.04' },
    disabled: { text: faint, fill: 'brand05.02' },
  },
  quaternary: {
    active: { text: 'typography05.01', fill: 'brand05.15' },
    disabled: { text: 'typography05.09', fill: 'brand04.01' },
  },
  quinary: {
    active: { text: 'typography03.01', fill: 'brand05.02', border: 'typography03.01' },
    inactive: { text: 'typography05.16', border: 'typography01.05' },
    disabled: { text: 'typography01.05', border: 'typography01.05' },
  },
  senary: {
    active: { text: 'typography03.05', fill: 'brand02.01', border: 'typography05.01' },
    inactive: { text: 'typography05.01', fill: 'brand05.08', border: 'brand02.01' },
    disabled: { text: 'typography01.05', fill: 'brand04.02', border: 'brand04.02' },
  },
  septenary: {
    active: { text: ['typography01.03', 'typography03.05'], fill: 'typography02.04' },
    disabled: { text: faint, fill: 'brand05.02' },
  },
  octonary: {
    active: { text: 'typography03.05', fill: 'brand05.28' },
    disabled: { text: 'typography03.01', fill: 'brand04.03' },
  },
  nonary: {
    active: { text: 'typography05.20', fill: 'brand04.25', border: 'brand02.01' },
    inactive: { border: 'brand04.01' },
    disabled: { text: faint, fill: 'brand05.02', border: 'brand05.02' },
  },
  ghost: {
    active: { text: 'typography05.01', fill: 'transparent' },
    disabled: { text: ['typography01.04', 'typography01.05'] },
  },
  /** A ghost pill whose action is "critical". */
  ghostCritical: {
    active: { text: 'secondary.09', fill: 'transparent' },
    disabled: { text: ['typography01.04', 'secondary.07'] },
  },
  disabled: { active: { text: 'typography05.09', fill: 'transparent' } },
  failure: { active: { text: 'secondary.09', fill: 'brand01.10' } },
} as const satisfies Record<string, States>;

/**
 * Five badges share this look, so a change recolours them all.
 */
const good: Look = { text: ['functions.positive', 'typography04.09'], fill: 'brand04.11' };
const waiting: Look = { text: 'functions.pending', fill: 'brand04.11' };
const bad: Look = { text: 'functions.error', fill: 'brand04.11' };

/**
 * statuses.ts finds a badge by its key in capitals: "CANCELLED" leads to `Cancelled`. Of two keys
 * that differ only in capitals, the later would win there.
 */
export const badgeLooks = {
  active: good,
  completed: good,
  executed: good,
  success: good,
  upcoming: good,
  in_progress: waiting,
  locked_in: waiting,
  partially_executed: waiting,
  paused: waiting,
  pending: waiting,
  pending_cancellation: waiting,
  processing: waiting,
  Cancelled: bad,
  expired: bad,
  failed: bad,
  rejected: bad,
  timeout: bad,
  unlocked: bad,
  initiated: { text: 'typography05.01', fill: 'brand04.11' },
  cool_off: { text: ['typography05.01', 'functions.action'], fill: 'brand04.11' },
  generic: { text: 'typography05.16', fill: 'brand04.11' },
  normal: { text: 'typography03.01', fill: 'brand04.11' },
  new: { text: 'typography03.05', fill: 'functions.pending' },
  error: { text: 'typography03.05', fill: 'functions.error' },
  done: { text: 'secondary.16', fill: 'functions.positive' },
  popular: { text: 'secondary.16', fill: 'secondary.12' },
  matured: { text: 'secondary.16', fill: 'brand03.01' },
  purple: { text: 'typography01.01', fill: 'secondary.11' },
} as const satisfies Record<string, Look>;
