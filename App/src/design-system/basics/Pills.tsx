/*
 * Draws a small pill that serves as a button, as one of several choices or as a plain label. The
 * variant and state select the colours, the size selects padding and type, and both meet in one
 * surface style. Presses go through usePress, whose busy state feeds back into the loading look.
 * Without onClick and onDisabledClick, the same surface and content are drawn in a plain View that
 * cannot be pressed.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, Platform, Pressable, type TextProps, View, type ViewStyle } from 'react-native';
import { own } from '@/core/records';
import { TouchArea } from '@/design-system/frame/TouchArea';
import { useLive } from '@/design-system/frame/useLive';
import { usePress } from '@/design-system/frame/usePress';
import { type ThemeName, widget } from '@/design-system/frame/widget';
import { pillSizes, radii } from '@/design-system/theme/sizes';
import { type Margins, marginStyle, space } from '@/design-system/theme/spacing';
import type { Theme } from '@/design-system/theme/theme';
import { labelStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  BadgeVariant,
  IconName,
  PillAction,
  PillIconPosition,
  PillSize,
  PillVariant,
  Radius,
  Size,
} from '@/design-system/theme/vocabulary';
import { Badge } from './Badge';
import { ControlContent } from './ControlContent';
import { Icon } from './Icon';
import { Label } from './Label';
import { Shimmer, type ShimmerProps } from './Shimmer';

export interface PillsProps extends Margins {
  label?: string;
  icon?: IconName;
  iconSrc?: string;
  iconSize?: Size;
  iconSameForLight?: boolean;
  iconPosition?: PillIconPosition;
  /**
   * Setting this takes the button role away from the pill itself, because the icon then has a
   * press of its own.
   */
  onIconClick?: () => unknown;
  /** Drawn in front of the icon. */
  rendererNearIcon?: () => ReactNode;
  variant?: PillVariant;
  /** A store path: the variant found there is drawn instead. */
  variantStateKey?: string;
  /**
   * Has an effect only on the ghost variant, where critical selects a separate set of colours.
   */
  action?: PillAction;
  size?: PillSize;
  /** Whether the pill is the chosen one of several. Only some variants look different when it is not. */
  isActive?: boolean;
  /** Whether a screen reader calls it chosen, where that differs from `isActive`. */
  isChosen?: boolean;
  isDisabled?: boolean;
  /** Draws the border of a quinary or senary pill. */
  isBorder?: boolean;
  isFluid?: boolean;
  /**
   * When false, a ghost pill loses its border and its default padding; px and py still apply.
   */
  hasGhostPadding?: boolean;
  borderRadius?: Radius;
  /** In place of the variant's fill, except on a primary pill. */
  pillBgColor?: Partial<Record<ThemeName, string>>;
  /**
   * Wins over the full width of isFluid.
   */
  width?: DimensionValue;
  /**
   * A value of 0 counts as not given, so the padding then comes from the size.
   */
  px?: number;
  py?: number;
  badgeLabel?: string;
  badgeVariant?: BadgeVariant;
  badgePosition?: 'top' | 'bottom';
  onClick?: (label: string) => unknown;
  /**
   * Called in place of onClick while the pill is disabled, and without the label.
   */
  onDisabledClick?: () => unknown;
  hasClickFeedback?: boolean;
  /** While loading, a spinner in place of the shimmer. */
  showActivityIndicator?: boolean;
  /**
   * Used only while the shimmer shows and there is no label; a label gives the pill its size by
   * itself.
   */
  shimmerWidth?: number;
  shimmerHeight?: number;
  shimmerColor?: ShimmerProps['colors'];
  labelProps?: TextProps & { weight?: unknown };
  textAccessLabel?: string;
}

const cover: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, height: 'auto' };

/** The border of quinary and senary pills is drawn on request only. */
function lookOf(looks: Theme['pill'], variant: PillVariant, props: PillsProps) {
  const isCritical = variant === 'ghost' && props.action === 'critical';
  // The variant can come from the store, so an unknown name falls back to the primary look.
  const states = isCritical ? looks.ghostCritical : (own(looks, variant) ?? looks.primary);
  // Disabled wins over inactive, and an unset isActive counts as active, so a pill that is not a
  // choice needs no flag.
  const look = states[props.isDisabled ? 'disabled' : props.isActive === false ? 'inactive' : 'active'];
  // Other variants show whatever border their look has. The result is a transparent colour rather
  // than no border, so the pill keeps its size when the border comes or goes.
  const isBordered = props.isBorder || (variant !== 'quinary' && variant !== 'senary');
  return { ...look, border: (isBordered && look.border) || 'transparent' };
}

/** A small button, or one choice among several. */
export const Pills = widget<PillsProps>(
  'Pills',
  {
    anyOf: ['label', 'icon', 'iconSrc'],
    kinds: { px: 'number', py: 'number' },
    checkWhileLoading: false,
  },
  ({ label = '', variant = 'primary', size = 'md', ...props }) => {
    const { icon, iconSrc, isDisabled, isFluid, onClick, onDisabledClick, onIconClick } = props;
    // A disabled pill with onDisabledClick can still be pressed. Without that callback the handler
    // is undefined, which also disables the Pressable below.
    const handler = isDisabled
      ? onDisabledClick && (() => onDisabledClick())
      : onClick && (() => onClick(label));
    const { press, isBusy, isHeldBack } = usePress(handler, {
      says: label,
      disabled: props.isLoading,
      haptic: onClick && props.hasClickFeedback !== false ? 'soft' : undefined,
    });
    // Joins the caller's flag with a press still in progress; either one blocks the Pressable and
    // marks it as busy.
    const isLoading = props.isLoading || isBusy;

    const { pill, text: colours, theme } = useTheme();
    // The variant from the store decides the look, while the prop stays the fallback.
    const drawn = useLive(props.variantStateKey, variant);
    const { text, fill, border } = lookOf(pill, drawn, props);
    const { horizontal, vertical, gap, label: labelSize } = own(pillSizes, size) ?? pillSizes.md;
    const isBare = drawn === 'ghost' && props.hasGhostPadding === false;
    // Only the caller's flag brings the shimmer. A pill that is busy from its own press keeps its
    // fill and shows a spinner.
    const isSkeleton = props.isLoading === true && !props.showActivityIndicator;
    const corner = own(radii, props.borderRadius) ?? radii.md;
    // The order of the spreads matters, since later ones win: a given width replaces the 100% of a
    // fluid pill, and the transparent skeleton colours must come last to cover fill and border. A
    // fluid pill uses space(1) at its sides whatever its size.
    const surface: ViewStyle = {
      ...marginStyle(props),
      ...(isFluid ? { width: '100%' } : { alignSelf: 'center', maxWidth: '100%' }),
      ...(props.width ? { width: props.width } : undefined),
      paddingHorizontal: props.px || (isBare ? 0 : space(isFluid ? 1 : horizontal)),
      paddingVertical: props.py || (isBare ? 0 : space(vertical)),
      borderRadius: corner,
      borderWidth: isBare ? 0 : 1,
      borderColor: border,
      backgroundColor: (variant !== 'primary' && props.pillBgColor?.[theme]) || fill,
      ...(isSkeleton && { borderColor: 'transparent', backgroundColor: 'transparent' }),
      ...(isSkeleton && !label && { width: props.shimmerWidth ?? 100, height: props.shimmerHeight }),
    };
    // The double negation keeps an empty icon name from ending up as a bare string among the
    // content. The icon is tinted like the label only when the pill is disabled.
    const picture = !!(icon || iconSrc) && (
      <>
        {props.rendererNearIcon?.()}
        <Icon
          name={icon}
          src={iconSrc}
          size={props.iconSize ?? 'xs'}
          tint={isDisabled ? text : undefined}
          // a white label means a fill that is dark in the light theme too
          sameForLight={props.iconSameForLight || text === colours.white_white}
          isPadding
          onClick={onIconClick}
        />
      </>
    );
    // The negative offset lets the badge hang over the edge of the pill. A position other than top
    // or bottom yields undefined, and then no badge is drawn.
    const edge = own(
      { top: { top: -space(2.5) }, bottom: { bottom: -space(2.5) } },
      props.badgePosition ?? 'bottom',
    );
    const content = (
      <>
        {isSkeleton && <Shimmer colors={props.shimmerColor} style={[cover, { borderRadius: corner }]} />}
        <ControlContent
          icon={picture}
          label={
            !!label && (
              <Label
                size={labelStyles[labelSize]}
                color={text}
                accessibilityLabel={props.textAccessLabel}
                {...props.labelProps}
                weight={props.labelProps?.weight ?? 700}
              >
                {label}
              </Label>
            )
          }
          isReversed={props.iconPosition === 'right'}
          gap={space(gap)}
          lineHeight={labelStyles[labelSize].lineHeight}
          isLoading={isLoading}
          spinner={isSkeleton ? undefined : text}
        />
        {!!props.badgeLabel && edge && (
          <View style={{ position: 'absolute', left: 0, right: 0, pointerEvents: 'none', ...edge }}>
            <Badge variant={props.badgeVariant ?? 'new'}>{props.badgeLabel}</Badge>
          </View>
        )}
      </>
    );
    // A disabled pill with onClick still goes on to the Pressable, where it is announced as a
    // button that cannot be pressed.
    if (!onClick && !onDisabledClick)
      return (
        <View testID={props.testId} style={surface}>
          {content}
        </View>
      );
    // a button must not hold another one
    const role = onIconClick ? undefined : 'button';
    // for screen readers, a chosen pill is "pressed" in a browser and "selected" on a phone
    const chosen = {
      [Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: props.isChosen ?? props.isActive,
    };
    // With onIconClick the whole is not one accessible element, so that the icon inside can be
    // reached separately.
    return (
      <Pressable
        {...chosen}
        accessible={role !== undefined}
        role={role}
        accessibilityLabel={props.accessibilityLabel}
        aria-busy={isLoading}
        testID={props.testId}
        disabled={isLoading || !handler}
        onPress={press}
        style={({ pressed }) => [surface, (pressed || isHeldBack) && { opacity: 0.7 }]}
      >
        <TouchArea />
        {content}
      </Pressable>
    );
  },
);
