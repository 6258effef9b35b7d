import type { TypedDocumentNode } from '@apollo/client';
import { useAnswer } from '@/core/react/useAnswer';
import { factsOf, fieldOf } from '@/data/catalogue/operation';
import { type AskOptions, ask } from './ask';

interface Options<Answer, T> extends Pick<AskOptions, 'tenant' | 'isCached'> {
  /** Asks nothing yet. */
  skip?: boolean;
  /** What else the answer depends on: when it changes, the question is asked anew. */
  dependsOn?: unknown;
  /** What the component needs of the answer. Throws if that is missing. */
  read?: (answer: Answer) => T | Promise<T>;
  /** A question that has failed is asked again until it is answered, unless this is false. */
  repeats?: false;
}

/** Where the type of the variables is open, nobody knows whether they may be left out. */
const plainAsk = ask as <D extends object, V extends object>(
  operation: TypedDocumentNode<D, V>,
  variables: V,
  options: AskOptions,
) => Promise<D[keyof D]>;

/**
 * Asks the backend in a component, and again whenever the variables change. While an answer is awaited, `value` is the one
 * before and `isCurrent` is false. Before the first one it is undefined; null is an answer.
 */
export function useAsk<D extends object, V extends object, T = D[keyof D]>(
  operation: TypedDocumentNode<D, V>,
  variables: V,
  options: Options<D[keyof D], T> = {},
) {
  const { skip = false, dependsOn, read, repeats = factsOf(operation).repeatable, ...context } = options;
  const question = skip ? '' : JSON.stringify([fieldOf(operation), variables, dependsOn, context]);
  const request = async (signal: AbortSignal) => {
    const answer = await plainAsk(operation, variables, { ...context, signal });
    return read ? read(answer) : (answer as T);
  };
  return useAnswer(question, request, { repeats });
}
