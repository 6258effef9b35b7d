import {
  GraphQLBoolean,
  GraphQLFloat,
  GraphQLInt,
  GraphQLScalarType,
  GraphQLSchema,
  GraphQLString,
  getVariableValues,
  type OperationDefinitionNode,
} from 'graphql';
import { isRecord } from '@/core/records';
import { Refusal } from './area';

const record = (name: string) =>
  new GraphQLScalarType({
    name,
    parseValue(value) {
      if (!isRecord(value)) throw new Error(`${name} is a record`);
      return value;
    },
  });

/** The types that variables can have. A schema made from text would lack those that none of its fields use. */
const schema = new GraphQLSchema({
  types: [
    GraphQLBoolean,
    GraphQLFloat,
    GraphQLInt,
    GraphQLString,
    new GraphQLScalarType({ name: 'JSON' }),
    ...['AssetIdObj', 'AssetLayoutV6Params', 'ValidateAddressInput', 'WalletPageLayoutV4Params', 'fees'].map(
      record,
    ),
  ],
});

/** Why the variables are not what the operation declares, if they are not. More variables than declared are no fault. */
export function refusalOf(operation: OperationDefinitionNode, variables: Record<string, unknown>) {
  const { errors } = getVariableValues(schema, operation.variableDefinitions ?? [], variables);
  return errors && new Refusal(400, errors.map(({ message }) => message).join(' '));
}
