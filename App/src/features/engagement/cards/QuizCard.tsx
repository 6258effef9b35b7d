/*
 * Shows a quiz as a page of the feed and marks its answers after the first try. A press gives
 * haptic feedback, stores the choice, plays the confetti if it was right, and sends it. The stored
 * choice then drives both the marks and the number of participants.
 */
import { useRef } from 'react';
import { hapticFeedback } from '@/core/platform/haptics';
import { QuizPollOption } from '@/design-system/cards/QuizPollOption';
import { widget } from '@/design-system/frame/widget';
import { type QuestionConfig, QuestionPage } from './QuestionPage';
import { type AskingByte, sendAnswer } from './sendAnswer';
import { andMe, markOf, type Option, useQuestion } from './useQuestion';

export interface QuizCardProps {
  item: AskingByte & {
    meta_data?: { quiz_data?: { options?: readonly Option[]; total_views?: number | string } };
    quiz_config?: QuestionConfig;
  };
}

/** A question with a right answer, which the user learns after the first try. */
export const QuizCard = widget<QuizCardProps>('QuizCard', { required: ['item'] }, ({ item }) => {
  const { options = [], total_views } = item.meta_data?.quiz_data ?? {};
  const question = useQuestion(item.crypto_byte_content_id);
  const isAnswered = question.chosen !== undefined;
  // Filled by the page through lottieRef. It is a ref because the handle is needed only at a press
  // and must not cause a new render.
  const confetti = useRef<{ play: () => void }>(undefined);

  function choose(option: Option, place: number) {
    // An option without is_answer counts as wrong.
    const isRight = option.is_answer === true;
    hapticFeedback(isRight ? 'notificationSuccess' : 'notificationError');
    // The feedback above follows every press, but confetti and sending belong to the one answer
    // that was taken.
    if (!question.answer(place)) return;
    if (isRight) confetti.current?.play();
    void sendAnswer(item, option, question.reopen);
  }
  return (
    <QuestionPage
      look={item.quiz_config}
      question={item.heading}
      participants={isAnswered ? andMe(total_views) : undefined}
      lottieRef={(handle) => {
        confetti.current = handle;
      }}
    >
      {options.map((option, place) => (
        <QuizPollOption
          key={option.option_index}
          {...item.quiz_config?.options}
          {...markOf(option, place === question.chosen, isAnswered)}
          label={option.key}
          value={option.value}
          onClick={() => choose(option, place)}
        />
      ))}
    </QuestionPage>
  );
});
