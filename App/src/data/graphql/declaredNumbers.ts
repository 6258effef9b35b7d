import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, type TypeNode } from 'graphql';
import { parseAmount } from '@/core/money/parse';

function isNumber(type: TypeNode): boolean {
  if (type.kind === Kind.NON_NULL_TYPE) return isNumber(type.type);
  return type.kind === Kind.NAMED_TYPE && ['Int', 'Float'].includes(type.name.value);
}

/**
 * Turns texts into numbers where an operation declares a number. Layouts write some numbers as text, and after a reload
 * the parameters of a page are text: the backend would refuse them.
 */
export const declaredNumbers = new ApolloLink((operation, forward) => {
  const definition = getMainDefinition(operation.query);
  const declared = definition.kind === Kind.OPERATION_DEFINITION ? definition.variableDefinitions : undefined;
  for (const { type, variable } of declared ?? []) {
    const name = variable.name.value;
    const value: unknown = operation.variables[name];
    if (typeof value === 'string' && isNumber(type))
      operation.variables = { ...operation.variables, [name]: parseAmount(value) ?? value };
  }
  return forward(operation);
});
