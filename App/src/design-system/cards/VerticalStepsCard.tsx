/*
 * Draws a heading and below it a column of steps, each with a mark, a line to the next mark, and
 * texts. The card hands its styling props on to each `Step`, which picks a look by `variant` and a
 * badge by the step's status. `lineOf` colours the line from `lineStatus`, which is independent of
 * the status of the mark. Looks and badges are plain tables, so a new variant or status starts
 * there, but `Step` and `lineOf` also compare looks directly.
 */
import { View } from 'react-native';
import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import type { Token } from '@/design-system/theme/palette';
import { space } from '@/design-system/theme/spacing';
import { fade, type Theme } from '@/design-system/theme/theme';
import { textStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  CardColour,
  IconName,
  PaddingKey,
  TextColour,
  TextVariant,
} from '@/design-system/theme/vocabulary';
import { type StepLineProps, StepMark } from './StepMark';

/**
 * Also read aloud as it stands, since it is the accessibility label of the mark.
 */
type Status = 'success' | 'error' | 'pending';

export interface CardStep {
  title?: string;
  subTitle?: string;
  time?: string;
  /**
   * Without it the step has neither mark nor line, so its texts start at the left edge and
   * `lineStatus` has no effect.
   */
  status?: Status;
  /** Status of the line to the next step. */
  lineStatus?: Status;
}

export interface VerticalStepsCardProps {
  /**
   * If this is empty, the subtitle and the rule below it are left out as well.
   */
  title: string;
  /** The text above the title. If it is empty, neither of them is shown. */
  subTitle?: string;
  /**
   * Colours the title of the card only; the titles of the steps take `stepTitleColor`.
   */
  titleColor?: TextColour;
  backgroundColor?: CardColour;
  px?: PaddingKey;
  py?: PaddingKey;
  steps?: readonly CardStep[];
  /** Marks with icons, with numbers, or plain dots. */
  variant?: 'primary' | 'secondary' | 'tertiary';
  /**
   * The three icons are drawn by the primary look only; the other two show a number or a bare dot.
   */
  successIcon?: IconName;
  errorIcon?: IconName;
  pendingIcon?: IconName;
  stepTitleColor?: TextColour;
  stepTitleVariant?: TextVariant;
  stepSubTitleColor?: TextColour;
  stepSubTitleVariant?: TextVariant;
  stepTimeColor?: TextColour;
  stepTimeVariant?: TextVariant;
  /** "horizontal" puts the time at the right of the title. */
  timePosition?: 'vertical' | 'horizontal';
}

/** Diameter of the mark, and the colour of success. */
const looks = {
  primary: { size: space(6), good: 'marketIndicators.marketUp' },
  secondary: { size: space(8), good: 'brand02.01' },
  tertiary: { size: space(3.5), good: 'functions.positive' },
} as const;
/**
 * Looks are told apart by identity, so hand on the entry of `looks` itself: a copy would match
 * none of the comparisons in `Step` and `lineOf`.
 */
type Look = (typeof looks)[keyof typeof looks];
/**
 * Line height that the marks are centred on, whatever `stepTitleVariant` is chosen.
 */
const TITLE = textStyles.title2.lineHeight;

/** A column of steps, each of which has succeeded, has failed or is still to come. */
export const VerticalStepsCard = widget<VerticalStepsCardProps>(
  'VerticalStepsCard',
  { required: ['title'] },
  ({ title, subTitle = 'Current Status', steps = [], ...props }) => (
    <Card color={props.backgroundColor ?? 'black01'} px={props.px ?? 'sm'} py={props.py ?? 'lg'}>
      {!!title && !!subTitle && (
        <View style={{ gap: 2, marginBottom: space(6) }}>
          <Text variant="label2" weight={700} color="grey01_black04">
            {subTitle}
          </Text>
          <Text weight={700} color={props.titleColor}>
            {title}
          </Text>
          <Hr color="black02" mt="4b" />
        </View>
      )}
      {inOrder(steps, (step, i) => (
        <Step {...props} step={step} index={i} isLast={i === steps.length - 1} />
      ))}
    </Card>
  ),
);

/**
 * The card keeps its own title, subtitle and list. All its other props pass through, and the texts
 * of a step come from `step`.
 */
interface StepProps extends Omit<VerticalStepsCardProps, 'title' | 'subTitle' | 'steps'> {
  step: CardStep;
  index: number;
  isLast: boolean;
}

/**
 * Centres the mark on the first line of the title, whichever is taller. A mark of 14 beside a line
 * of 24 gets a box of 24 and a `reach` of 5, and the texts are not moved. A mark of 32 gets a box
 * of 32 and a `reach` of 0, and the texts move down by 4 instead.
 */
function Step({ step, index, isLast, variant = 'primary', ...props }: StepProps) {
  const { tokens } = useTheme();
  // An unknown variant falls back to the primary look, with icons.
  const look = own(looks, variant) ?? looks.primary;
  // The success badge has no `fill`, so that it takes `look.good` and its colour changes with the
  // variant. Error and pending look the same in all variants.
  const badge = own(badges, step.status);
  // Built once and placed either below the subtitle or at the right, so both positions share one
  // style.
  const time = (
    <Text
      variant={props.stepTimeVariant ?? 'label2'}
      weight={700}
      color={props.stepTimeColor ?? 'grey01_black04'}
    >
      {step.time ?? ''}
    </Text>
  );
  // Any other value, also a missing one, puts the time below the subtitle.
  const isBeside = props.timePosition === 'horizontal';
  return (
    <View style={{ flexDirection: 'row', gap: space(2) }}>
      {step.status && (
        <StepMark
          width={look.size}
          height={Math.max(look.size, TITLE)}
          reach={Math.max(0, (TITLE - look.size) / 2)}
          line={isLast ? undefined : lineOf(step.lineStatus === 'success', look, index, tokens)}
        >
          <View
            accessible
            role="img"
            accessibilityLabel={step.status}
            style={{
              width: look.size,
              height: look.size,
              borderRadius: look.size,
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: badge && tokens[badge.fill ?? look.good],
            }}
          >
            {variant === 'secondary' && (
              <Text weight={700} color={badge?.text}>
                {index + 1}
              </Text>
            )}
            {look === looks.primary && badge && (
              <Icon name={iconOf(step.status, props)} size="xs" sameForLight />
            )}
          </View>
        </StepMark>
      )}
      <View style={{ flex: 1, paddingTop: Math.max(0, (look.size - TITLE) / 2) }}>
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: space(2) }}>
          <View style={{ flexShrink: 1, gap: space(1) }}>
            <Text
              variant={props.stepTitleVariant}
              weight={700}
              color={props.stepTitleColor ?? 'grey01_black04'}
            >
              {step.title ?? ''}
            </Text>
            <Text
              variant={props.stepSubTitleVariant ?? 'label2'}
              weight={700}
              color={props.stepSubTitleColor ?? 'grey01_black04'}
            >
              {step.subTitle ?? ''}
            </Text>
            {!isBeside && time}
          </View>
          {isBeside && <View style={{ flexShrink: 0 }}>{time}</View>}
        </View>
        {!isLast && <Hr color="black02" my="4b" />}
      </View>
    </View>
  );
}

/** A server may send another status: that badge has no colour, for nobody knows whether it is good news. */
const badges: Record<Status, { fill?: Token; text: TextColour }> = {
  success: { text: 'white_white' },
  error: { fill: 'functions.error', text: 'white_white' },
  pending: { fill: 'brand04.08', text: 'black01' },
};

/**
 * Knows the three statuses only and gives undefined for another one, so `Step` checks for a badge
 * before it calls this.
 */
const iconOf = (status: Status, props: Partial<VerticalStepsCardProps>) =>
  ({
    success: props.successIcon ?? 'circled_tick_white',
    error: props.errorIcon ?? 'circled_close_white',
    pending: props.pendingIcon ?? 'time_grey',
  })[status];

/**
 * `isDone` is true for a `lineStatus` of "success" only: "error", "pending" and a missing one all
 * get the colour of a line that is not done. The last step never gets here, as no line follows it.
 */
function lineOf(isDone: boolean, look: Look, index: number, tokens: Theme['tokens']): StepLineProps {
  if (look !== looks.tertiary) {
    const colour = tokens[isDone ? look.good : 'brand04.03'];
    // Equal colours at both ends give an even line; only the secondary look has it dashed.
    return { colours: [colour, colour], isDashed: look === looks.secondary };
  }
  // These are the fills of the success and pending badges, so a line that matches its mark in
  // status has its colour too.
  const colour = tokens[isDone ? look.good : 'brand04.08'];
  // A done line keeps its full colour to the end only after the first step. With index 1 it fades
  // like a line that is not done.
  return { colours: [colour, isDone && index === 0 ? colour : fade(colour, '18')], fadesFrom: 0.4, width: 2 };
}
