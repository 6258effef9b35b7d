/*
 * Lays out one question of the feed, for quizzes and polls alike: a title, a small message card,
 * the question and the answers passed in as children. Colours, text styles and messages come from
 * the config, and a part without its config is left out or drawn with defaults. The component
 * keeps no state. Whether the user has answered shows only in the number of participants, which
 * selects the message.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Margin } from '@/design-system/basics/Margin';
import { Text, type TextProps } from '@/design-system/basics/Text';
import type { QuizPollOptionProps } from '@/design-system/cards/QuizPollOption';
import {
  VerticalGestureView,
  type VerticalGestureViewProps,
} from '@/design-system/slides/VerticalGestureView';
import { space } from '@/design-system/theme/spacing';
import type { CardColour, IconName, PaddingKey, Size } from '@/design-system/theme/vocabulary';

type Look = Pick<TextProps, 'color' | 'variant' | 'weight' | 'textAlign'>;
/**
 * One state of the message card. Each field is optional, and without an icon only the text is
 * drawn.
 */
interface Message {
  text?: string;
  icon?: IconName;
  iconSize?: Size;
}

/** How a quiz or a poll looks, and what stands around the question. */
export interface QuestionConfig {
  pageColor?: CardColour;
  /**
   * Two texts side by side, each with its own style. Without a title the whole row is left out.
   */
  title?: { title1?: Look & { text?: string }; title2?: Look & { text?: string } };
  messageCard?: {
    cardColor?: CardColour;
    px?: PaddingKey;
    py?: PaddingKey;
    /**
     * Mixes the style of the message with its two versions: general before the user has answered,
     * participated afterwards.
     */
    displayText?: Look & { general?: Message; participated?: Message };
  };
  question?: Look;
  /**
   * Not read by the page itself. The quiz and the poll spread it over each of their answers.
   */
  options?: Pick<QuizPollOptionProps, 'variant'>;
}

interface QuestionPageProps extends Pick<VerticalGestureViewProps, 'lottieRef'> {
  look?: QuestionConfig;
  question?: string;
  /** How many users have answered. `undefined` until this user has answered, too. */
  participants?: number;
  /** The answers to choose from. */
  children: ReactNode;
}

/** A question that fills a page of the feed. */
export function QuestionPage({ look = {}, question, participants, children, lottieRef }: QuestionPageProps) {
  const { title, messageCard } = look;
  // Takes the two messages out, so that words holds nothing but style and can be spread over the
  // text element.
  const { general, participated, ...words } = messageCard?.displayText ?? {};
  // The check is for undefined, so even a count of 0 would select the second message. The number
  // always comes first: 100 participants and the text "joined" give "100 joined", and without a
  // text the number stands alone.
  const message =
    participants === undefined
      ? general
      : { ...participated, text: `${participants} ${participated?.text ?? ''}` };
  return (
    <VerticalGestureView color={look.pageColor} lottieRef={lottieRef}>
      <ScrollView
        nestedScrollEnabled
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'center',
          alignItems: 'center',
          padding: space(4),
        }}
      >
        <Margin margin="xxxl" />
        <Margin margin="xxxl" />
        {title && (
          <View style={{ flexDirection: 'row', justifyContent: 'center', gap: space(1) }}>
            <Text {...title.title1}>{title.title1?.text}</Text>
            <Text {...title.title2}>{title.title2?.text}</Text>
          </View>
        )}
        {messageCard && (
          <Card
            color={messageCard.cardColor}
            px={messageCard.px ?? 'xs'}
            py={messageCard.py ?? 'xxs'}
            mt="sm"
            flexDirection="row"
            alignItems="center"
            gap={space(1)}
          >
            <Text {...words}>{message?.text}</Text>
            {message?.icon && <Icon name={message.icon} size={general?.iconSize} sameForLight />}
          </Card>
        )}
        <Margin margin="lg" />
        <Text {...look.question}>{question}</Text>
        <Margin margin="lg" />
        <View style={{ width: '100%', gap: space(3) }}>{children}</View>
      </ScrollView>
    </VerticalGestureView>
  );
}
