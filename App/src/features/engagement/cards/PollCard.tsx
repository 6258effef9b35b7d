/*
 * Shows a poll as a page of the feed and turns its votes into percentages once the user has
 * chosen. The stored choice decides which state is drawn: without one, neither shares nor a number
 * of participants reach the page. A press first stores the choice and then sends it, and a failed
 * sending may open the poll again.
 */
import { parseAmount } from '@/core/money/parse';
import { QuizPollOption } from '@/design-system/cards/QuizPollOption';
import { widget } from '@/design-system/frame/widget';
import { type QuestionConfig, QuestionPage } from './QuestionPage';
import { type AskingByte, sendAnswer } from './sendAnswer';
import { andMe, type Option, useQuestion } from './useQuestion';

/**
 * The votes may come as text, so they have to be parsed before they are added up.
 */
interface PollOption extends Option {
  votes?: number | string;
}

export interface PollCardProps {
  item: AskingByte & {
    meta_data?: { poll_data?: { options?: readonly PollOption[]; total_views?: number | string } };
    poll_config?: QuestionConfig;
  };
}

/** The share of each answer in percent, the user's own vote included. */
export function sharesOf(options: readonly PollOption[], chosen: number): number[] {
  // The backend's counts lack the new vote, so the chosen answer gets one more. Votes of 3, 1 and
  // 0 with position 1 chosen become 3, 2 and 0, which gives 60, 40 and 0 percent.
  const votes = options.map((option, place) =>
    place === chosen ? andMe(option.votes) : (parseAmount(option.votes) ?? 0),
  );
  const all = votes.reduce((sum, each) => sum + each, 0);
  // Each share is rounded on its own, so the sum can miss 100: three equal answers get 33 each.
  return votes.map((each) => Math.round((100 * each) / all));
}

/** A question without a right answer. A user who has voted sees the result so far. */
export const PollCard = widget<PollCardProps>('PollCard', { required: ['item'] }, ({ item }) => {
  const { options = [], total_views } = item.meta_data?.poll_data ?? {};
  const { chosen, answer, reopen } = useQuestion(item.crypto_byte_content_id);
  // Empty while the poll is open, so that every option gets an undefined percentage.
  const shares = chosen === undefined ? [] : sharesOf(options, chosen);
  return (
    <QuestionPage
      look={item.poll_config}
      question={item.heading}
      participants={chosen === undefined ? undefined : andMe(total_views)}
    >
      {options.map((option, place) => (
        <QuizPollOption
          key={option.option_index}
          {...item.poll_config?.options}
          votePercentage={shares[place]}
          label={option.key}
          value={option.value}
          onClick={() => {
            // Only an answer that was taken is sent; later presses end here.
            if (answer(place)) void sendAnswer(item, option, reopen);
          }}
        />
      ))}
    </QuestionPage>
  );
});
