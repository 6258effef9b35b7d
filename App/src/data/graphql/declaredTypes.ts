import { ApolloLink } from '@apollo/client';
import { Kind, type TypeNode } from 'graphql';
import { parseAmount } from '@/core/money/parse';
import { own } from '@/core/records';
import { remembered } from '@/core/remembered';
import { handleError } from '@/core/telemetry/errors';
import { factsOf, operationIn } from '@/data/catalogue/operation';

const number = (value: unknown) => (typeof value === 'string' ? (parseAmount(value) ?? value) : value);
const text = (value: unknown) => (typeof value === 'number' ? String(value) : value);
const converters: Record<string, (value: unknown) => unknown> = { Int: number, Float: number, String: text };

function converterFor(type: TypeNode) {
  if (type.kind === Kind.NON_NULL_TYPE) return converterFor(type.type);
  return type.kind === Kind.NAMED_TYPE ? own(converters, type.name.value) : undefined;
}

const reportOnce = remembered((fault) => handleError(new Error(fault)), 500);

/** Tells the developer of variables that the backend will not see. */
function reportUndeclared({ operationName, query, variables }: ApolloLink.Operation, declared: string[]) {
  const known = new Set([...declared, ...(factsOf(query).besides ?? [])]);
  for (const [name, value] of Object.entries(variables))
    if (value !== undefined && !known.has(name))
      reportOnce(`${operationName} does not declare the variable ${name}, so the backend does not get it`);
}

/**
 * Sends numbers and texts as the operation declares them, or the backend would refuse it. Layouts write some numbers as
 * text and some identifiers as numbers, and after a reload all parameters of a page are text.
 */
export const declaredTypes = new ApolloLink((operation, forward) => {
  const { variableDefinitions: declared = [] } = operationIn(operation.query);
  if (__DEV__)
    reportUndeclared(
      operation,
      declared.map(({ variable }) => variable.name.value),
    );
  const fit = declared.flatMap(({ type, variable: { name } }) => {
    const value: unknown = operation.variables[name.value];
    const sent = converterFor(type)?.(value) ?? value;
    return sent === value ? [] : [[name.value, sent]];
  });
  if (fit.length) operation.variables = { ...operation.variables, ...Object.fromEntries(fit) };
  return forward(operation);
});
