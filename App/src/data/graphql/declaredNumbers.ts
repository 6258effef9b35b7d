import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, type TypeNode } from 'graphql';
import { parseAmount } from '@/core/money/parse';

function isNumber(type: TypeNode): boolean {
  if (type.kind === Kind.NON_NULL_TYPE) return isNumber(type.type);
  return type.kind === Kind.NAMED_TYPE && ['Int', 'Float'].includes(type.name.value);
}

/** After a reload, what a page was told is text, and layouts write some numbers as texts. The backend refuses those. */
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
