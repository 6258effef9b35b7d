/*
 * Draws a tile of fixed height for one asset class and decides from the data what it says. A net
 * worth other than zero is shown with its change, an interest rate is shown with an arrow button,
 * and a tile with neither gets the button alone, labelled if a label is given. Net worth and rate
 * can appear together, so the two conditions are checked separately for each part of the row.
 */
import { View } from 'react-native';
import { readChange } from '@/core/money/change';
import { parseAmount } from '@/core/money/parse';
import { Card } from '@/design-system/basics/Card';
import { cardSkeleton } from '@/design-system/basics/cardSkeleton';
import { Icon } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type {
  AssetGridSpacing,
  CardColour,
  IconName,
  Orientation,
  TextColour,
} from '@/design-system/theme/vocabulary';
import { ChangeChip } from './kit/ChangeChip';
import { isLong, money } from './kit/figures';

export interface AssetGridCardProps {
  title: string;
  /** What the user holds of this class. */
  netWorth?: string | number;
  /**
   * Without it, the net worth is shown with no currency.
   */
  currency?: string;
  /** A rate on offer. */
  interestRate?: string;
  /**
   * Only shown together with a net worth; a tile with just a rate ignores it.
   */
  percentageChange?: string | number;
  hideIcon?: boolean;
  /**
   * Only used if there is neither a holding nor a rate.
   */
  CTALabel?: string;
  /** Whether the value and its change are below or beside each other. */
  alignment?: Orientation;
  spacing?: AssetGridSpacing;
  backgroundColor?: CardColour;
  textColor?: TextColour;
  backgroundImage?: IconName;
  backgroundImageURL?: string;
  onClick?: () => unknown;
  assetGridTitleAccessLabel?: string;
  netWorthAccessLabel?: string;
  /**
   * If it is missing, the button is announced by its label, or by the tile's title if it has none.
   */
  pillsCTAAccessLabel?: string;
}

/**
 * Shared with the skeleton, so the tile keeps its height when loading ends.
 */
const HEIGHT = 140;

/** A tile for one asset class: what the user holds of it, the interest that it offers, or a button to start. */
export const AssetGridCard = widget<AssetGridCardProps>(
  'AssetGridCard',
  { required: ['title'], skeleton: cardSkeleton(HEIGHT) },
  ({ title, netWorth, interestRate, textColor = 'black01', onClick, ...props }) => {
    // Anything but "horizontal" stacks the figures. It also moves the picture: in a stacked tile
    // it hangs 16 and 20 over the right and bottom edges, where the card cuts it off, and in a row
    // it lies fully inside on the right.
    const isRow = props.alignment === 'horizontal';
    // The first check rules out a missing value, an empty text and the number 0. The second is for
    // texts such as "0.00", which count as true although the amount is zero.
    const isHolding = Boolean(netWorth) && parseAmount(netWorth) !== 0;
    // Next to a rate the button is a bare arrow. For example, a net worth of 0 with "Explore"
    // gives a labelled button, but adding a rate of "7.5%" would remove the label.
    const label = isHolding || interestRate ? undefined : props.CTALabel;
    const pill = (
      <View style={{ flexDirection: 'row' }}>
        <Pills
          // tiles have one colour for both themes
          theme="dark"
          label={label}
          icon="right_arrow_black"
          iconPosition="right"
          size="lg"
          variant="tertiary"
          accessibilityLabel={props.pillsCTAAccessLabel ?? label ?? title}
          onClick={onClick}
        />
      </View>
    );
    // Used for the net worth and for the rate. The length is judged on the finished text with its
    // currency, so the symbol counts when the text variant is chosen.
    const figure = (text: string) => (
      <Text
        variant={isLong(text) ? 'value3' : 'value2'}
        weight={800}
        color={textColor}
        accessibilityLabel={props.netWorthAccessLabel}
      >
        {text}
      </Text>
    );
    return (
      <Card
        color={props.backgroundColor ?? 'green08'}
        height={HEIGHT}
        p="sm"
        justifyContent="space-between"
        isOverflowHidden
        onClick={onClick}
      >
        {(props.backgroundImage || props.backgroundImageURL) && (
          <View
            style={[{ position: 'absolute' }, isRow ? { right: 16, top: 30 } : { right: -16, bottom: -20 }]}
          >
            <Icon src={props.backgroundImageURL} name={props.backgroundImage} size="xxxl" />
          </View>
        )}
        <Text
          variant="title1"
          weight={700}
          color={textColor}
          numberOfLines={1}
          accessibilityLabel={props.assetGridTitleAccessLabel}
        >
          {title}
        </Text>
        {isHolding || interestRate ? (
          <View
            style={{
              flexDirection: isRow ? 'row' : 'column',
              alignItems: isRow ? 'center' : 'flex-start',
              gap: isRow ? 12 : 4,
            }}
          >
            {isHolding && figure(money(netWorth, props.currency ?? ''))}
            {!!interestRate && figure(interestRate)}
            {isHolding && (
              <ChangeChip change={readChange(props.percentageChange)} hideIcon={props.hideIcon} />
            )}
            {!!interestRate && pill}
          </View>
        ) : (
          pill
        )}
      </Card>
    );
  },
);
