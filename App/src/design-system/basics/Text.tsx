import { Children, isValidElement, type ReactNode } from 'react';
import { ActivityIndicator, Text as NativeText } from 'react-native';
import { type FrameProps, type ThemeName, widget } from '@/design-system/frame/widget';
import { madeOnce } from '@/design-system/theme/madeOnce';
import { type Margins, marginStyle } from '@/design-system/theme/spacing';
import { type TextLook, textStyle } from '@/design-system/theme/textStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextAlign } from '@/design-system/theme/vocabulary';
import { InsideText, Link } from './Link';
import { Shimmer } from './Shimmer';
import { Touchable } from './Touchable';

export interface TextProps extends TextLook, Margins {
  textAlign?: TextAlign;
  isStrikeThrough?: boolean;
  numberOfLines?: number;
  ellipsizeMode?: 'tail' | 'clip';
  opac?: number;
  flexShrink?: number;
  /** "h1" to "h6" make a text a heading of this level. Others follow from its look. */
  renderAs?: string;
  isAccessible?: boolean;
  onClick?: (event?: unknown) => void;
  addHitSlop?: boolean;
  /** `wrap` together with `isReadMore` cuts a long text and adds a "Read More" link, which calls `onClick`. */
  wrap?: boolean;
  isReadMore?: boolean;
  maxCharacter?: number;
  /** While loading, a spinner in place of the shimmer. */
  showActivityIndicator?: boolean;
  shimmerWidth?: number;
  shimmerHeight?: number;
}

/** The properties of a text that is part of a larger widget. `children` is the text itself. */
export type TextRecord = TextProps & FrameProps;

/** The first characters of a text. One that takes two code units, as most emoji do, is never split. */
export const cutText = (text: string, length: number) =>
  text.length > length ? [...text].slice(0, length).join('') : text;

/**
 * The level at which screen readers list a text as a heading, if any. Amounts, initials and numbers often have the look
 * of one, too.
 */
function headingLevel(children: ReactNode, variant: string, renderAs?: string) {
  if (renderAs) return Number(/^h([1-6])$/.exec(renderAs)?.[1]);
  const beginsWithWord =
    /^header/.test(variant) && /^\p{L} ?[\p{L}\p{M}]/u.test(String(Children.toArray(children)[0]));
  return beginsWithWord ? 2 : undefined;
}

/** The complete style of a text, made once for each combination of names and flags. */
function styleOf(look: TextLook, theme: ThemeName, props: TextProps) {
  const { textAlign, isStrikeThrough, opac, flexShrink, m, mx, my, mt, mr, mb, ml } = props;
  const place = `${textAlign} ${isStrikeThrough} ${opac} ${flexShrink} ${m} ${mx} ${my} ${mt} ${mr} ${mb} ${ml}`;
  return madeOnce(`${theme} ${look.variant} ${look.weight} ${look.color} ${place}`, () => ({
    ...textStyle(look, theme),
    ...marginStyle(props),
    textAlign,
    textDecorationLine: isStrikeThrough ? 'line-through' : undefined,
    opacity: opac || undefined,
    flexShrink: flexShrink || undefined,
  }));
}

/** Every text of the app: labels, values, paragraphs and headings. */
export const Text = widget<TextProps>(
  'Text',
  {
    required: ['children'],
    fetched: { children: 'any' },
    kinds: { opac: 'number', maxCharacter: 'number' },
    skeleton: ({ showActivityIndicator, shimmerWidth = 80, shimmerHeight = 12 }) =>
      showActivityIndicator ? (
        <ActivityIndicator />
      ) : (
        <Shimmer style={{ width: shimmerWidth, height: shimmerHeight, borderRadius: 8 }} />
      ),
  },
  ({ children, variant = 'title2', weight = 400, color = 'white', onClick, ...props }) => {
    const { theme } = useTheme();
    if (children === '') return null;
    const level = headingLevel(children, variant, props.renderAs);
    const text = (
      <NativeText
        {...(!!level && { role: 'heading', 'aria-level': level })}
        allowFontScaling={false}
        accessible={props.isAccessible}
        accessibilityLabel={props.accessibilityLabel}
        numberOfLines={props.numberOfLines}
        ellipsizeMode={props.ellipsizeMode}
        testID={props.testId}
        style={styleOf({ variant, weight, color }, theme, props)}
      >
        {props.wrap && props.isReadMore ? (
          <Excerpt text={String(children)} length={props.maxCharacter} onClick={onClick} />
        ) : typeof children === 'object' ? (
          <InsideText value={true}>{children}</InsideText>
        ) : (
          children
        )}
      </NativeText>
    );
    if (!onClick) return text;
    // a button must not hold links
    const mayHoldLinks = (props.wrap && props.isReadMore) || Children.toArray(children).some(isValidElement);
    return (
      <Touchable
        role={mayHoldLinks ? undefined : 'button'}
        onClick={onClick}
        applyScalingFeedback={false}
        isPadding={props.addHitSlop}
        style={{ flexShrink: props.flexShrink || undefined }}
      >
        {text}
      </Touchable>
    );
  },
);

function Excerpt({ text, length = 220, onClick }: { text: string; length?: number; onClick?: () => void }) {
  const shown = cutText(text, length);
  return (
    <>
      {shown === text ? `${text} ` : `${shown.trim()}... `}
      <Link variant="value4" weight={400} color="blue01" onClick={onClick}>
        Read More
      </Link>
    </>
  );
}
