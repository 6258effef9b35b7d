import { View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { own } from '@/core/records';
import { Box, type BoxProps } from '@/design-system/basics/Box';
import { ParagraphWithLinks } from '@/design-system/basics/ParagraphWithLinks';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { textStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import type { MarginKey, TextColour, TextVariant, Weight } from '@/design-system/theme/vocabulary';
import { Choice } from './Choice';

export interface CheckBoxProps {
  isSelected?: boolean;
  /** Gets the new value; the caller keeps it. */
  onClick?: (isSelected: boolean) => unknown;
  disabled?: boolean;
  label?: string;
  labelVariant?: TextVariant;
  labelColor?: TextColour;
  labelWeight?: Weight;
  /** The label contains links. Then the user ticks the box by pressing the box itself, not the label. */
  hasLinks?: boolean;
  labelLinkColor?: TextColour;
  onLinkClick?: (address: string) => void;
  labelMarginTop?: MarginKey;
  alignItems?: ViewStyle['alignItems'];
  /** Puts the box at the very top instead of centring it on the first line. */
  removeTopPadding?: boolean;
  width?: BoxProps['width'];
}

const SIDE = 20;

/** Drawn here and not loaded: what a user agrees to must be seen without a connection too. */
function Tick({ isSelected }: { isSelected: boolean }) {
  const { tokens } = useTheme();
  const color = tokens[isSelected ? 'brand02.01' : 'typography01.05'];
  return (
    <Svg
      width={SIDE}
      height={SIDE}
      viewBox="0 0 20 20"
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path
        d="M5 1h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4V5a4 4 0 0 1 4-4z"
        fill={isSelected ? color : 'none'}
        stroke={color}
        strokeWidth={1.5}
      />
      {isSelected && <Path d="M5.5 10.3 8.7 13.5 14.5 7" stroke="#FFFFFF" strokeWidth={2} />}
    </Svg>
  );
}

/** A box to tick, with a label that ticks it as well. */
export const CheckBox = widget<CheckBoxProps>(
  'CheckBox',
  {},
  ({ isSelected = false, onClick, label, labelVariant = 'title2', disabled, ...props }) => {
    const { hasLinks, alignItems = 'flex-start', removeTopPadding, accessibilityLabel } = props;
    const { lineHeight: line } = own(textStyles, labelVariant) ?? textStyles.title2;
    // box and first line are centred on each other, whichever is taller
    const drop = removeTopPadding ? 0 : (line - SIDE) / 2;
    const lower = { paddingTop: Math.max(0, -drop) };
    const look = { variant: labelVariant, color: props.labelColor, weight: props.labelWeight };
    const row: ViewStyle = { flexDirection: 'row', alignItems, gap: space(2), opacity: disabled ? 0.5 : 1 };
    const choice = {
      role: 'checkbox',
      isSelected,
      disabled,
      onClick: onClick && (() => onClick(!isSelected)),
      testId: props.testId,
    } as const;
    const tick = (
      <View style={{ marginTop: Math.max(0, drop) }}>
        <Tick isSelected={isSelected} />
      </View>
    );
    if (hasLinks && label) {
      return (
        <Box width={props.width} style={row}>
          <Choice {...choice} accessibilityLabel={accessibilityLabel ?? label.replace(/<[^>]*>/g, '')}>
            {tick}
          </Choice>
          <Box flexShrink={1} style={lower}>
            <ParagraphWithLinks {...look} linkColor={props.labelLinkColor} onClick={props.onLinkClick}>
              {label}
            </ParagraphWithLinks>
          </Box>
        </Box>
      );
    }
    return (
      <Box width={props.width}>
        <Choice {...choice} accessibilityLabel={accessibilityLabel} style={row}>
          {tick}
          {!!label && (
            <Box mt={props.labelMarginTop} flexShrink={1} style={lower}>
              <Text {...look}>{label}</Text>
            </Box>
          )}
        </Choice>
      </Box>
    );
  },
);
