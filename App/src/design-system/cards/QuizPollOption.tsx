import { useEffect, useState } from 'react';
import Animated from 'react-native-reanimated';
import { roundAmount } from '@/core/money/decimal';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { space } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { QuestionType } from '@/design-system/theme/vocabulary';

export interface QuizPollOptionProps {
  variant?: QuestionType;
  label: string;
  /** What a press reports. */
  value: unknown;
  /** In a quiz: whether this answer is right. Without it, that is not known yet. */
  isCorrect?: boolean;
  isSelected?: boolean;
  /** In a poll: the share of votes for this answer. Without it, no share is shown. */
  votePercentage?: number;
  onClick?: (value: unknown) => unknown;
}

/** One answer of a quiz or a poll. */
export const QuizPollOption = widget<QuizPollOptionProps>(
  'QuizPollOption',
  {
    required: ['label', 'value'],
    fetched: { label: 'text', value: 'text' },
    kinds: { votePercentage: 'number' },
  },
  ({ variant, value, onClick, ...props }) => {
    const Option = variant === 'poll' ? PollOption : QuizOption;
    return <Option {...props} onClick={onClick && (() => onClick(value))} />;
  },
);

type OptionProps = Omit<QuizPollOptionProps, 'value' | 'onClick' | 'variant'> & {
  testId?: string;
  onClick?: () => unknown;
};

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;
const pressed = { applyScalingFeedback: false, applyHapticFeedback: true };

const states = {
  right: { surface: 'green01', text: 'black01', icon: 'circled_tick_black', words: 'Right answer' },
  wrong: { surface: 'error', text: 'white_white', icon: 'circled_close_white', words: 'Wrong answer' },
  chosen: { surface: 'green01', text: 'black01', icon: undefined, words: 'Selected' },
  open: { surface: 'white_white', text: 'black01', icon: undefined, words: '' },
} as const;

function QuizOption({ label, isCorrect, isSelected, onClick, testId }: OptionProps) {
  const known = isCorrect === true ? 'right' : isCorrect === false ? 'wrong' : undefined;
  const { surface, text, icon, words } = states[known ?? (isSelected ? 'chosen' : 'open')];
  const chosen = isSelected && known ? 'Selected, ' : '';
  return (
    <Card
      {...row}
      {...pressed}
      color={surface}
      borderColor={surface === 'white_white' ? 'grey_grey' : surface}
      p="sm"
      gap={space(2)}
      onClick={onClick}
      accessibilityLabel={`${label} ${chosen}${words}`.trim()}
      testId={testId}
    >
      <Text weight={700} color={text} flexShrink={1}>
        {label}
      </Text>
      {icon && <Icon name={icon} size="xs" sameForLight />}
    </Card>
  );
}

function PollOption({ label, votePercentage, onClick, testId }: OptionProps) {
  const { peach_secondary07 } = useTheme().card;
  // a share that is negative or not a number counts as unknown
  const votes = typeof votePercentage === 'number' && votePercentage >= 0 ? votePercentage : undefined;
  const share = Math.min(votes ?? 0, 100);
  // starts at 0, so that the bar grows when it appears
  const [width, setWidth] = useState(0);
  useEffect(() => setWidth(share), [share]);
  const words = votes === undefined ? '' : `${roundAmount(votes, 1)}%`;
  return (
    <Card
      {...row}
      {...pressed}
      color="white_white"
      borderColor="grey_grey"
      p="sm"
      gap={space(2)}
      isOverflowHidden
      onClick={onClick}
      accessibilityLabel={`${label} ${words}`.trim()}
      testId={testId}
    >
      <Animated.View
        style={{
          position: 'absolute',
          top: 0,
          bottom: 0,
          left: 0,
          width: `${width}%`,
          borderRadius: radii.md,
          backgroundColor: fade(peach_secondary07, 50),
          transitionProperty: 'width',
          transitionDuration: 300,
        }}
      />
      <Text weight={700} color="black01" flexShrink={1}>
        {label}
      </Text>
      {!!words && (
        <Text weight={700} color="black01">
          {words}
        </Text>
      )}
    </Card>
  );
}
