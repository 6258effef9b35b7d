import { remembered } from '@/core/remembered';
import { type Expression, isName, parse, type Scope } from './parse';

const parsedOnce = remembered((text): Expression => {
  try {
    return parse(text);
  } catch (error) {
    return () => {
      throw error;
    };
  }
}, 1000);

/**
 * The value of an expression. `valueFor` gives the value of a name in it; with `names`, only those may be used.
 * Throws when the text is no expression or cannot be computed.
 */
export function evaluate(text: string, valueFor: Scope, names?: readonly string[]): unknown {
  const expression = parsedOnce(text);
  if (!names) return expression(valueFor);
  const odd = names.find((name) => !isName(name));
  if (odd !== undefined) throw new Error(`an expression cannot use the name ${odd}`);
  return expression((name) => {
    if (!names.includes(name)) throw new Error(`an expression uses ${name}, which has no value`);
    return valueFor(name);
  });
}
