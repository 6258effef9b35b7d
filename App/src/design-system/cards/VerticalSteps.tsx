import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { fade, type Theme } from '@/design-system/theme/theme';
import { textStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, IconName, TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { asStep } from './currentStep';
import { type StepLineProps, StepMark } from './StepMark';

export interface VerticalStep {
  title?: string;
  subTitle?: string;
  time?: string;
  titleColor?: TextColour;
  subTitleColor?: TextColour;
  dotColor?: CardColour;
  /** Address of a picture in place of the dot. */
  stepImage?: string;
  /** Draws the line to the next step in one colour, whether the step is done or not. */
  isSolidLine?: boolean;
  solidLineColor?: TextColour;
  isDashedLine?: boolean;
  dashedLineColor?: TextColour;
  /** Shows a pill beside the title. */
  hasPillData?: boolean;
  pillTitle?: string;
  pillSubTitle?: string;
  pillSubTitleIcon?: IconName;
  pillTitleColor?: TextColour;
  pillSubTitleColor?: TextColour;
  pillTextVariant?: TextVariant;
  /** Text variant of the pill's subtitle, and also of the step's. */
  pillSubTitleVariant?: TextVariant;
  pillColor?: CardColour;
  /** Width of the part with mark and texts, and width of the texts within it. The time gets the rest. */
  boxWidth?: `${number}%`;
  boxInnerWidth?: `${number}%`;
}

export interface VerticalStepsProps {
  /** A server may send the list as a record. */
  steps: readonly VerticalStep[] | Readonly<Record<string, VerticalStep>>;
  /** Counted from 0: the steps before it are done. */
  currentStep: number;
}

const MARK = space(3);
const LINE_HEIGHT = textStyles.value4.lineHeight;

/** The steps of something that takes its time, and how far it has come. */
export const VerticalSteps = widget<VerticalStepsProps>(
  'VerticalSteps',
  { required: ['steps', 'currentStep'], fetched: { steps: 'object', currentStep: 'number' } },
  ({ steps, ...props }) => {
    const theme = useTheme();
    const list = Object.values(steps);
    const current = props.currentStep;
    if (Array.isArray(steps) && current >= steps.length) return null;
    return inOrder(list, (step, i) => (
      <View {...asStep(i === current)} style={{ flexDirection: 'row', gap: space(2) }}>
        <View
          style={{
            flexDirection: 'row',
            gap: space(3),
            flex: step.boxWidth ? undefined : 1,
            width: step.boxWidth,
          }}
        >
          <StepMark
            width={MARK}
            height={LINE_HEIGHT}
            reach={step.stepImage || list[i + 1]?.stepImage ? 0 : (LINE_HEIGHT - MARK) / 2}
            line={i < list.length - 1 ? lineOf(step, Math.sign(i - current), theme) : undefined}
          >
            {step.stepImage ? (
              <Image src={step.stepImage} width={20} alt="info" sameForLight={false} />
            ) : (
              <Card
                width={MARK}
                height={MARK}
                radius="xxl"
                color={step.dotColor ?? (i <= current ? 'green01' : 'black18')}
              />
            )}
          </StepMark>
          <Texts {...step} isLast={i === list.length - 1} />
        </View>
        {!!step.time && (
          <Text variant="value4" weight={700} flexShrink={1}>
            {step.time}
          </Text>
        )}
      </View>
    ));
  },
);

/** `place` is below 0 for a step that is done, and above 0 for one to come. */
function lineOf(step: VerticalStep, place: number, { text, tokens }: Theme): StepLineProps {
  const { isDashedLine: isDashed, dashedLineColor = 'black04', solidLineColor = 'black14' } = step;
  if (step.isSolidLine || isDashed) {
    const colour = text[step.isSolidLine ? solidLineColor : dashedLineColor];
    return { colours: [colour, colour], isDashed };
  }
  const colour = tokens[place > 0 ? 'brand04.08' : 'functions.positive'];
  return { colours: [colour, place < 0 ? colour : fade(colour, '18')] };
}

const Texts = ({ title = '', subTitle = '', ...step }: VerticalStep & { isLast: boolean }) => (
  <View
    style={{
      flexShrink: 1,
      width: step.boxInnerWidth ?? '100%',
      gap: space(1),
      paddingBottom: step.isLast ? 0 : space(6),
    }}
  >
    <View
      style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: space(2) }}
    >
      <Text variant="label1" weight={700} color={step.titleColor ?? 'grey01_black04'} flexShrink={1}>
        {title}
      </Text>
      {step.hasPillData && !!step.pillTitle && <Pill {...step} />}
    </View>
    <Text variant={step.pillSubTitleVariant ?? 'tag'} color={step.subTitleColor ?? 'grey01_black04'}>
      {subTitle}
    </Text>
  </View>
);

const Pill = (step: VerticalStep) => (
  <Card color={step.pillColor ?? 'black01'} radius="xxl" px="xs" py="xxxs" flexDirection="row" gap={4}>
    <Text variant={step.pillTextVariant ?? 'label1'} color={step.pillTitleColor}>
      {step.pillTitle}
    </Text>
    <IconWithText
      icon={step.pillSubTitleIcon ?? 'market_blue'}
      iconSize="xxxs"
      iconPosition="left"
      iconSameForLight
      alignItems="center"
      spacingBetween="1/2b"
      text={step.pillSubTitle}
      textVariant={step.pillSubTitleVariant ?? 'tag'}
      textColor={step.pillSubTitleColor ?? 'marketUp'}
    />
  </Card>
);
