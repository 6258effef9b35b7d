/*
 * Asks for the quiz of the day and lets the user try it on the home page. The outer widget fetches
 * and passes the first record on; the inner component holds the choice and draws the answers,
 * marked by the same helper as in the feed's quiz. A button below leads to the learn page with
 * this quiz's id.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { APP_NAME } from '@/core/config/appName';
import { recordsIn } from '@/core/records';
import { HOME_QUIZ } from '@/data/catalogue/engagement';
import { useAsk } from '@/data/graphql/useAsk';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { QuizPollOption } from '@/design-system/cards/QuizPollOption';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { runAction } from '@/sdui/kit/runAction';
import type { QuizCardProps } from './QuizCard';
import { andMe, markOf } from './useQuestion';

type Quiz = QuizCardProps['item'];

/**
 * Serves both as the button's label and as the text reported with its event, so a new wording
 * changes the event too.
 */
const ANOTHER = 'Ask Me Another One';
/**
 * The click isn't logged here: the event's details travel with the navigation's params. The
 * default type stands in for a missing byte_type only when it is undefined, not when it is null.
 */
const askAnother = ({ crypto_byte_id, byte_type = 'quiz' }: Quiz) =>
  runAction('goToPage', {
    page: 'LEARN',
    params: {
      articleId: crypto_byte_id,
      byteType: byte_type,
      eventDetails: {
        component_name: 'Home Ask Me Another Button',
        event_name: 'Clicked',
        event_properties: { buttonText: { value: ANOTHER, type: 'all' } },
      },
    },
  });

/** The quiz of the day, for a page that the server describes. All that the layout says goes to its card. */
export const HomeQuiz = widget<CardProps>('HomeQuiz', {}, (props) => {
  const { value } = useAsk(HOME_QUIZ, {});
  // Only the first record is used. An empty result leaves quiz undefined, and the widget draws
  // nothing.
  const [quiz] = recordsIn<Quiz>(value);
  return quiz ? <Question {...props} quiz={quiz} /> : null;
});

/**
 * A component of its own, so that the state of the choice exists only while there is a quiz. The
 * layout's card props are spread after the defaults for alignment and gap, and therefore win over
 * them.
 */
function Question({ quiz, ...card }: CardProps & { quiz: Quiz }) {
  // Each level may be absent: the card then shows its heading without answers, and the count
  // starts from zero. With total_views of 99 the user reads "100 Participated" after choosing.
  const { options = [], total_views } = quiz.meta_data?.quiz_data ?? {};
  // kept here alone: nothing is sent, and the feed still asks the question
  const [chosen, choose] = useState<number>();
  // Compared with undefined, because 0 is the position of the first answer. For the same reason a
  // press keeps the earlier choice with ?? below: after 0 has been chosen, a press on 2 sets 0
  // again.
  const isOpen = chosen === undefined;
  return (
    <Card alignItems="center" gap={space(4)} {...card}>
      <View style={{ flexDirection: 'row', gap: space(1) }}>
        <Text variant="title2" weight={700}>
          {APP_NAME}
        </Text>
        <Text variant="title2" weight={700} color="green11">
          Quiz
        </Text>
      </View>
      <Card
        color="yellow_secondary12"
        px="xs"
        py="xxs"
        flexDirection="row"
        alignItems="center"
        gap={space(1)}
      >
        <Text variant="label2" weight={700} color="black01">
          {isOpen ? 'Daily Trivia' : `${andMe(total_views)} Participated`}
        </Text>
        <Icon name={isOpen ? 'rewards_black' : 'user_black'} size="xs" sameForLight />
      </Card>
      <Text variant="header3" weight={700} color="white" textAlign="center">
        {quiz.heading}
      </Text>
      <View style={{ width: '100%', gap: space(3) }}>
        {options.map((option, place) => (
          <QuizPollOption
            key={option.option_index}
            {...markOf(option, place === chosen, !isOpen)}
            variant="quiz"
            label={option.key}
            value={option.value}
            onClick={() => choose(chosen ?? place)}
          />
        ))}
      </View>
      <Pills label={ANOTHER} variant="quinary" isBorder size="md" onClick={() => askAnother(quiz)} />
    </Card>
  );
}
