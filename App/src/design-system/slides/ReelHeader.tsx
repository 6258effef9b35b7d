/*
 * Draws the bar that lies over the pages: a shade, then a back arrow and heading at the left, a
 * link at the right and a share button that hangs below. Apart from the shade, these parts appear
 * only if their props are set, so the caller picks the layout by what it passes. The outer view
 * takes no touches itself, only its children can. Nothing is kept in state: a press goes straight
 * to the handler in the props, which gets no arguments.
 */
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { Drawing } from '@/design-system/basics/Drawing';
import { Gradient } from '@/design-system/basics/Gradient';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { Touchable } from '@/design-system/basics/Touchable';
import { Header } from '@/design-system/screens/Header';
import { space } from '@/design-system/theme/spacing';
import type {
  IconName,
  PaddingKey,
  Size,
  TextColour,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';

export interface ReelHeaderProps {
  heading?: string;
  headingTextVariant?: TextVariant;
  headingTextColor?: TextColour;
  headingTextWeight?: Weight;
  isBackIconEnabled?: boolean;
  /**
   * If this is missing while the arrow is enabled, the arrow is still drawn and a press on it does
   * nothing.
   */
  handleBackIcon?: () => unknown;
  /** Text of a link at the right. */
  secondHeading?: string;
  secondHeadingTextVariant?: TextVariant;
  secondHeadingTextColor?: TextColour;
  secondHeadingTextWeight?: Weight;
  /**
   * Drawn inside the link, so it needs `secondHeading` as well. An empty string counts as no icon.
   */
  headerIconSrc?: string;
  headerIconSize?: Size;
  /** Makes the link look like a tape that comes out of the edge of the screen. */
  hasTapeBackground?: boolean;
  /**
   * Without it the link keeps its text but is given no click handler.
   */
  onDiscoverClick?: () => unknown;
  /**
   * Decides whether the share button exists: `shareIcon` and `shareIconSrc` have no effect without
   * it.
   */
  onShareIconClick?: () => unknown;
  shareIcon?: IconName;
  shareIconSrc?: string;
  headerPt?: PaddingKey;
  headerPb?: PaddingKey;
  headerPl?: PaddingKey;
  headerPr?: PaddingKey;
}

/**
 * The last two digits are the opacity: 80 in hex is 128 of 255, about half. The tape and its two
 * fillets must have the same colour, or the seam between them would show. The fillets begin
 * exactly where the tape ends, because two half-transparent areas look darker where they overlap.
 */
const GROUND = '#12131980';

/** A dark shade behind the header, which keeps its white text legible on any page. */
const SHADE = ['#000000A6', '#0000008C', '#00000000'];

/** The header on top of the pages. It has the same colours in both themes. */
export function ReelHeader(props: ReelHeaderProps) {
  const { hasTapeBackground, headerIconSrc } = props;
  return (
    <View style={{ pointerEvents: 'box-none' }}>
      <Gradient colours={SHADE} locations={[0, 0.6, 1]} style={{ bottom: -space(6) }} />
      <Header
        theme="dark"
        px="zero"
        pt={props.headerPt}
        pb={props.headerPb}
        pl={props.headerPl}
        pr={props.headerPr}
      >
        <View style={styles.left}>
          {props.isBackIconEnabled && (
            <Icon
              name="left_arrow_white"
              size="sm"
              accessibilityLabel="Back"
              isPadding
              onClick={() => props.handleBackIcon?.()}
            />
          )}
          {!!props.heading && (
            <Text
              variant={props.headingTextVariant}
              color={props.headingTextColor}
              weight={props.headingTextWeight}
            >
              {props.heading}
            </Text>
          )}
        </View>
        {!!props.secondHeading && (
          <Touchable
            onClick={props.onDiscoverClick && (() => props.onDiscoverClick?.())}
            accessibilityLabel={props.secondHeading}
          >
            <View style={[styles.tab, hasTapeBackground && styles.tape]}>
              {hasTapeBackground && (
                <>
                  <Fillet path="M13 0V14H0A13 14 0 0 0 13 0" place={{ bottom: '100%' }} />
                  <Fillet path="M13 14V0H0A13 14 0 0 1 13 14" place={{ top: '100%' }} />
                </>
              )}
              {!!headerIconSrc && <Icon src={headerIconSrc} name="learn_blue" size={props.headerIconSize} />}
              <Text
                variant={props.secondHeadingTextVariant}
                color={props.secondHeadingTextColor}
                weight={props.secondHeadingTextWeight}
              >
                {props.secondHeading}
              </Text>
            </View>
          </Touchable>
        )}
      </Header>
      {props.onShareIconClick && (
        <View style={styles.share}>
          <Touchable onClick={() => props.onShareIconClick?.()} accessibilityLabel="Share">
            <View style={styles.disc}>
              <Icon name={props.shareIcon ?? 'share_blue'} src={props.shareIconSrc} sameForLight />
            </View>
          </Touchable>
        </View>
      )}
    </View>
  );
}

/** Rounds the corner between the tape and the edge of the screen. */
const Fillet = ({ path, place }: { path: string; place: object }) => (
  <View style={[{ position: 'absolute', right: 0 }, place]}>
    <Drawing width={13} height={14} viewBox="0 0 13 14">
      <Path d={path} fill={GROUND} />
    </Drawing>
  </View>
);

/**
 * `share` is placed absolutely with a negative bottom, so it hangs below the header without adding
 * to its height. `tape` rounds only its left corners, as its right side runs into the edge of the
 * screen.
 */
const styles = StyleSheet.create({
  left: { flexDirection: 'row', alignItems: 'center', gap: space(2), paddingLeft: space(4) },
  tab: { flexDirection: 'row', alignItems: 'center', gap: space(1), padding: space(4) },
  tape: { backgroundColor: GROUND, borderTopLeftRadius: 24, borderBottomLeftRadius: 24 },
  share: { position: 'absolute', right: space(2), bottom: -space(7) },
  disc: {
    width: space(12),
    height: space(12),
    borderRadius: space(6),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: GROUND,
  },
});
