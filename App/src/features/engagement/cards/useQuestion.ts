import { parseAmount } from '@/core/money/parse';
import { type AnyRecord, own } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

/** One answer to choose, of a quiz or a poll. */
export interface Option {
  key: string;
  value: string | number;
  /** The backend's number for this answer. */
  option_index: number;
  /** Of a quiz: whether it is right. */
  is_answer?: boolean;
}

/**
 * Where the store and the device keep the position of each chosen answer, by the question's id. The backend takes only
 * one answer, so an answered question must not look open after a restart.
 */
const ANSWERS = 'learnAnswers';
const answersIn = (entry: unknown) => (entry ?? Storage.readJson(ANSWERS) ?? {}) as AnyRecord;

/** A question that can be answered once. */
export function useQuestion(id: number) {
  const name = String(id);
  const chosen = useStore((_, entry) => own(answersIn(entry(ANSWERS)), name)) as number | undefined;
  const keep = (place: number | undefined) => {
    const answers = { ...answersIn(entries()[ANSWERS]), [name]: place };
    setEntries({ [ANSWERS]: answers });
    Storage.writeJson(ANSWERS, answers);
  };
  return {
    /** The position of the chosen answer; `undefined` while the question is open. */
    chosen,
    /**
     * Takes the answer, unless there is one already: a second press may come before the first one is visible. Returns
     * whether it was taken.
     */
    answer(place: number) {
      const isOpen = own(answersIn(entries()[ANSWERS]), name) === undefined;
      if (isOpen) keep(place);
      return isOpen;
    },
    /** Opens the question again, for an answer that has not reached the backend. */
    reopen: () => keep(undefined),
  };
}

/** How a quiz shows an answer: marked once the user has chosen one. */
export function markOf(option: Option, isSelected: boolean, isAnswered: boolean) {
  const isRight = option.is_answer === true;
  return { isSelected, isCorrect: isAnswered && (isSelected || isRight) ? isRight : undefined };
}

/** A count of the backend, and this user. */
export const andMe = (count: unknown) => (parseAmount(count) ?? 0) + 1;
