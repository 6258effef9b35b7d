import { own } from '@/core/records';
import { functions } from './functions';
import { difference, looselyEqual, member, numberOf, operand, plus, product, quotient } from './values';

/** Gives the value of a name. */
export type Scope = (name: string) => unknown;
/** A parsed expression: a small tree of functions. */
export type Expression = (scope: Scope) => unknown;

// Limits for the length and the depth of an expression, so that no text can use up the stack.
const MOST_CHARACTERS = 4000;
const MOST_LEVELS = 50;

const TOKENS =
  /(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?|[a-z_$][\w$]*|"(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*'|[=!]==?|[<>]=|&&|\|\||\?\?|\S/gis;
const isNumber = (token: string) => /^\.?\d/.test(token);
const isText = (token: string) => token.length > 1 && /^["']/.test(token);
export const isName = (token: string) => /^[a-z_$][\w$]*$/i.test(token);

const WORDS = { true: true, false: false, null: null, NaN: Number.NaN, Infinity: Number.POSITIVE_INFINITY };
const ESCAPES = { n: '\n', t: '\t' };

interface Operator {
  /** The higher, the tighter it binds. */
  level: number;
  join: (left: Expression, right: Expression) => Expression;
}
const both = (level: number, compute: (left: unknown, right: unknown) => unknown): Operator => ({
  level,
  join: (left, right) => (scope) => compute(left(scope), right(scope)),
});

const operators: Readonly<Record<string, Operator>> = {
  '??': { level: 1, join: (left, right) => (scope) => left(scope) ?? right(scope) },
  '||': { level: 2, join: (left, right) => (scope) => left(scope) || right(scope) },
  '&&': { level: 3, join: (left, right) => (scope) => left(scope) && right(scope) },
  '===': both(4, (left, right) => left === right),
  '!==': both(4, (left, right) => left !== right),
  '==': both(4, looselyEqual),
  '!=': both(4, (left, right) => !looselyEqual(left, right)),
  '<': both(5, (left, right) => operand(left) < operand(right)),
  '<=': both(5, (left, right) => operand(left) <= operand(right)),
  '>': both(5, (left, right) => operand(left) > operand(right)),
  '>=': both(5, (left, right) => operand(left) >= operand(right)),
  '+': both(6, plus),
  '-': both(6, difference),
  '*': both(7, product),
  '/': both(7, quotient),
  '%': both(7, (left, right) => numberOf(left) % numberOf(right)),
};

const prefixes: Readonly<Record<string, (value: unknown) => unknown>> = {
  '!': (value) => !value,
  '-': (value) => -numberOf(value),
  '+': numberOf,
};

class Parser {
  readonly #tokens: readonly string[];
  #at = 0;
  #levels = 0;

  constructor(tokens: readonly string[]) {
    this.#tokens = tokens;
  }

  whole(): Expression {
    const expression = this.#expression();
    return this.#at < this.#tokens.length ? this.#unexpected() : expression;
  }

  #unexpected(): never {
    throw new Error(`unexpected ${this.#tokens[this.#at] ?? 'end'} in an expression`);
  }

  #take(token: string): boolean {
    const found = this.#tokens[this.#at] === token;
    if (found) this.#at++;
    return found;
  }

  #expect(token: string) {
    if (!this.#take(token)) this.#unexpected();
  }

  #name(): string {
    const token = this.#tokens[this.#at] ?? '';
    if (!isName(token)) this.#unexpected();
    this.#at++;
    return token;
  }

  #expression(): Expression {
    const condition = this.#operation(1);
    if (!this.#take('?')) return condition;
    const chosen = this.#expression();
    this.#expect(':');
    const other = this.#expression();
    return (scope) => (condition(scope) ? chosen(scope) : other(scope));
  }

  /** Operators from this level up; those of one level group to the left. */
  #operation(level: number): Expression {
    let left = this.#prefixed();
    for (;;) {
      const operator = own(operators, this.#tokens[this.#at]);
      if (!operator || operator.level < level) return left;
      this.#at++;
      left = operator.join(left, this.#operation(operator.level + 1));
    }
  }

  #prefixed(): Expression {
    if (++this.#levels > MOST_LEVELS) throw new Error('an expression is nested too deeply');
    const apply = own(prefixes, this.#tokens[this.#at]);
    if (apply) this.#at++;
    const value = apply ? this.#prefixed() : this.#suffixed();
    this.#levels--;
    return apply ? (scope) => apply(value(scope)) : value;
  }

  #suffixed(): Expression {
    let value = this.#primary();
    for (;;) {
      const owner = value;
      if (this.#take('.')) {
        const name = this.#name();
        value = (scope) => member(owner(scope), name);
      } else if (this.#take('[')) {
        const key = this.#expression();
        this.#expect(']');
        value = (scope) => member(owner(scope), key(scope));
      } else return value;
    }
  }

  #primary(): Expression {
    const token = this.#tokens[this.#at] ?? '';
    if (this.#take('(')) {
      const inner = this.#expression();
      this.#expect(')');
      return inner;
    }
    if (isNumber(token) || isText(token)) {
      this.#at++;
      const value = isNumber(token)
        ? Number(token)
        : token.slice(1, -1).replace(/\\(.)/gs, (_, escaped: string) => own(ESCAPES, escaped) ?? escaped);
      return () => value;
    }
    const name = this.#name();
    if (Object.hasOwn(WORDS, name)) {
      const value = own<unknown>(WORDS, name);
      return () => value;
    }
    if (this.#tokens[this.#at] === '(') return this.#call(name);
    if ((name === 'Math' || name === 'Number') && this.#take('.')) return this.#call(this.#name());
    return (scope) => scope(name);
  }

  #call(name: string): Expression {
    const apply = own(functions, name);
    if (!apply) throw new Error(`an expression calls ${name}, which is no function`);
    const values: Expression[] = [];
    this.#expect('(');
    if (!this.#take(')')) {
      do values.push(this.#expression());
      while (this.#take(','));
      this.#expect(')');
    }
    return (scope) => apply(...values.map((value) => value(scope)));
  }
}

/** Reads the text of an expression, which is data and never code. Throws when the text is no expression. */
export function parse(text: string): Expression {
  if (text.length > MOST_CHARACTERS) throw new Error('an expression is too long');
  const tokens = text.match(TOKENS);
  return tokens ? new Parser(tokens).whole() : () => undefined;
}
