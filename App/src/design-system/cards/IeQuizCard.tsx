import { useState } from 'react';
import { View } from 'react-native';
import { hapticFeedback } from '@/core/platform/haptics';
import { isSame } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { GenericBadge, type GenericBadgeProps } from '@/design-system/basics/GenericBadge';
import { GridBackground } from '@/design-system/basics/GridBackground';
import type { IconProps } from '@/design-system/basics/Icon';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Pills, type PillsProps } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, IconName } from '@/design-system/theme/vocabulary';
import { type QuizAnswer, QuizAnswerTile } from './QuizAnswerTile';

export interface IeQuizCardProps {
  /** Those without a picture are not shown. */
  assetData: readonly QuizAnswer[];
  title?: string;
  subTitle?: string;
  bottomBarLogo?: IconName;
  bottomBarTitle?: string;
  ctaLabel?: string;
  ctaProps?: PillsProps;
  /** Gets the chosen answer. */
  onCTAClick?: (answer: QuizAnswer) => unknown;
  onCardClick?: (index: number) => unknown;
  backgroundColor?: CardColour;
  tickIcon?: IconProps['name'];
  greenTickIconProps?: IconProps;
  attemptedBadgeProps?: Partial<GenericBadgeProps>;
  /** Path of a list in the store: the answers that the user has tried before. */
  attemptedStateKey?: string;
  initialIndex?: number;
}

const NONE = -1;
const nothing: readonly unknown[] = [];

/** Asks a question about assets. It looks the same in both themes, except for its button. */
export const IeQuizCard = widget<IeQuizCardProps>(
  'IeQuizCard',
  {
    isUsable: ({ assetData }) => Array.isArray(assetData) && assetData.some((answer) => answer?.src),
    fetched: { assetData: 'object', title: 'text', ctaLabel: 'text' },
  },
  ({ assetData, title, subTitle, backgroundColor = 'blue_secondary01', initialIndex = NONE, ...props }) => {
    const { theme } = useTheme();
    const [chosen, choose] = useState(initialIndex);
    const attempted = useLive<unknown>(props.attemptedStateKey, nothing);
    const wasTried = ({ isAttempted, id }: QuizAnswer, index: number) =>
      isAttempted || (Array.isArray(attempted) && attempted.some((tried) => isSame(tried, id ?? index)));
    const press = (answer: QuizAnswer, index: number) => {
      if (index === chosen) return choose(NONE);
      answer.onClick?.();
      props.onCardClick?.(index);
      hapticFeedback('impactLight');
      choose(index);
    };
    const answer = assetData[chosen];
    return (
      <Card
        theme="dark"
        color={backgroundColor}
        radius="xl"
        isOverflowHidden
        isHorizontallyExpanded
        testId={props.testId}
      >
        <GridBackground>
          {!!title && (
            <Text variant="header3" weight={800} color="yellow01" textAlign="center" mt="8b" mx="4b">
              {title}
            </Text>
          )}
          {!!subTitle && (
            <Text variant="value4" weight={700} textAlign="center" mt="2b" mx="4b">
              {subTitle}
            </Text>
          )}
          <View
            style={{
              flexDirection: 'row',
              flexWrap: 'wrap',
              justifyContent: 'center',
              columnGap: 16,
              // for the badges that stand over the upper edges
              rowGap: 24,
              paddingTop: space(8),
              paddingHorizontal: 16,
            }}
          >
            {inOrder(
              assetData,
              (each, i) =>
                !!each?.src && (
                  <QuizAnswerTile
                    answer={each}
                    state={i === chosen ? 'chosen' : answer ? 'other' : 'open'}
                    badge={
                      wasTried(each, i) && (
                        <GenericBadge
                          title="Attempted"
                          backgroundColor="error"
                          color="white"
                          radius="xs"
                          {...props.attemptedBadgeProps}
                        />
                      )
                    }
                    tick={{ name: props.tickIcon ?? 'game_green_tick', ...props.greenTickIconProps }}
                    onClick={() => press(each, i)}
                  />
                ),
            )}
          </View>
        </GridBackground>
        <View style={{ paddingHorizontal: 16, paddingTop: space(8), paddingBottom: 32, gap: 24 }}>
          {!!(props.bottomBarTitle || props.bottomBarLogo) && (
            <Card color="action" p="xs" alignItems="center">
              <IconWithText
                icon={props.bottomBarLogo}
                iconPosition="left"
                iconSize="xs"
                text={props.bottomBarTitle}
                textVariant="label2"
                textWeight={700}
                alignItems="center"
                spacingBetween="2b"
              />
            </Card>
          )}
          <Pills
            theme={theme}
            variant="quinary"
            isActive={answer !== undefined}
            isDisabled={!answer}
            icon={answer ? 'right_arrow_white' : 'right_arrow_grey'}
            iconPosition="right"
            iconSize="xxs"
            {...props.ctaProps}
            label={props.ctaLabel}
            onClick={() => {
              choose(NONE);
              return answer && props.onCTAClick?.(answer);
            }}
          />
        </View>
      </Card>
    );
  },
);
