import { type Choices, codeOf } from '@/content/options/choices';
import type { UsStockAnswers } from '@/data/store/usStockKyc';
import { isValidString } from '@/sdui/fields/validators';

export type Answers = Readonly<UsStockAnswers>;
export type Field = keyof UsStockAnswers;
export type TextField = Exclude<Field, 'termsOfUse'>;

interface Rule {
  field: Field;
  isFine: (answers: Answers) => boolean;
  /** The error message for an answer that is not fine. */
  flaw: string;
}

/** One page of what the broker of US stocks asks. */
export interface Step {
  title: string;
  /** The name by which the service knows the page. */
  id: string;
  /** In the order of the questions. */
  rules: readonly Rule[];
  /** Turns the answers into what the service keeps. */
  write: (answers: Answers) => object;
}

export const given = (field: Field, flaw: string): Rule => ({
  field,
  isFine: (answers) => isValidString(answers[field]),
  flaw,
});

export const chosen = (field: TextField, choices: Choices, flaw: string): Rule => ({
  field,
  isFine: (answers) => codeOf(choices, answers[field]) !== undefined,
  flaw,
});

/** A rule for a question that is asked only after certain other answers. */
export const when = (isAsked: (answers: Answers) => boolean, rule: Rule): Rule => ({
  ...rule,
  isFine: (answers) => !isAsked(answers) || rule.isFine(answers),
});
