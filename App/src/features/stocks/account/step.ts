import { type Choices, codeOf } from '@/content/options/choices';
import type { UsStockAnswers } from '@/data/store/usStockKyc';
import { isValidString } from '@/sdui/fields/validators';

export type Answers = Readonly<UsStockAnswers>;
export type Field = keyof UsStockAnswers;
export type TextField = Exclude<Field, 'termsOfUse'>;

interface Rule {
  field: Field;
  isFine: (answers: Answers) => boolean;
  /** What the user reads otherwise. */
  flaw: string;
}

/** One page of what the broker of US stocks asks. */
export interface Step {
  title: string;
  /** By which the service knows it. */
  id: string;
  /** In the order of the page. */
  rules: readonly Rule[];
  /** The answers as the service keeps them. */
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

/** For what is asked only after some other answers. */
export const when = (isAsked: (answers: Answers) => boolean, rule: Rule): Rule => ({
  ...rule,
  isFine: (answers) => !isAsked(answers) || rule.isFine(answers),
});
