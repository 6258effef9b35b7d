import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { Token } from '@/design-system/theme/palette';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, Radius, TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { Choice } from './Choice';

export interface UserRatingCardProps {
  /** The score, which the owner keeps; 0 for none yet. */
  value: number;
  onChange: (score: number) => unknown;
  totalRating?: number;
  /** The highest score that counts as low, and the highest that counts as middling. */
  low?: number;
  medium?: number;
  /** Uses one colour for all scores, instead of red, orange and green. */
  isBrandColor?: boolean;
  textColor?: TextColour;
  textVariant?: TextVariant;
  borderColor?: CardColour;
  radius?: Radius;
}

/** The most scores that are drawn: more would not fit on any screen. */
const MOST = 100;

/** Scores side by side, of which one is chosen. */
export const UserRatingCard = widget<UserRatingCardProps>(
  'UserRatingCard',
  {
    required: ['value', 'onChange'],
    fetched: { value: 'number', onChange: 'function' },
    kinds: { totalRating: 'number', low: 'number', medium: 'number' },
  },
  ({ value, onChange, low = 5, medium = 8, ...props }) => {
    const totalRating = Math.min(props.totalRating ?? 10, MOST);
    const { textColor = 'grey04', textVariant = 'label1', radius = 'xs' } = props;
    const { borderColor = 'white_secondary15' } = props;
    const { card, theme, tokens } = useTheme();
    const fillOf = (score: number): Token => {
      if (score !== value) return theme === 'light' ? 'brand05.05' : 'transparent';
      if (props.isBrandColor) return 'brand02.01';
      if (score <= low) return 'marketIndicators.marketDown';
      return score <= medium ? 'functions.pending' : 'functions.positive';
    };
    // dark text on orange and green, because they are bright
    const chosen = props.isBrandColor || value <= low ? 'white_white' : 'black01';
    return (
      <Card
        testId={props.testId}
        height={space(10)}
        flexDirection="row"
        radius={radius}
        borderColor={borderColor}
        isOverflowHidden
      >
        {Array.from({ length: totalRating }, (_, i) => i + 1).map((score) => (
          <View
            key={score}
            style={{
              flex: 1,
              // cuts off the touch area where the next score begins
              overflow: 'hidden',
              backgroundColor: tokens[fillOf(score)],
              borderRightWidth: score < totalRating ? 1 : 0,
              borderColor: card[borderColor],
            }}
          >
            <Choice
              role="radio"
              isSelected={score === value}
              onClick={() => onChange(score)}
              style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}
            >
              <Text variant={textVariant} weight={700} color={score === value ? chosen : textColor}>
                {score}
              </Text>
            </Choice>
          </View>
        ))}
      </Card>
    );
  },
);
