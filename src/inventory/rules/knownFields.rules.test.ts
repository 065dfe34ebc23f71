/*
 * Checks the field names in the column definitions against the GraphQL schema of the sample
 * service, by walking each dotted path from its root type.
 */
import { type GraphQLObjectType, getNamedType, isObjectType } from 'graphql';
import { expect, it } from 'vitest';
import { areas } from '../../../sample-service/core/areas';
import { openDoors } from '../../../sample-service/search/schema';
import { deviceColumns } from '../devices/deviceColumns';
import { siteColumns } from '../sites/siteColumns';

const { schema } = openDoors(areas.schema).search;

function isKnown(type: string, path: string): boolean {
  let at: unknown = schema.getType(type);
  for (const name of path.split('.')) {
    // A path that goes on below a scalar ends here too, since only object types are asked for
    // their fields.
    const field = isObjectType(at) && (at as GraphQLObjectType).getFields()[name];
    if (!field) return false;
    at = getNamedType(field.type);
  }
  return true;
}

/** A wrong name finds nothing and sorts nothing, without a word. */
it.each([
  ['Agent', [...siteColumns(), ...siteColumns({ isCorporate: true })]],
  ['Device', deviceColumns],
])('%s: the service has all fields that columns filter and sort by', (type, columns) => {
  // A column without sortFields sorts by its id, and a leading minus is no part of the name:
  // "-name" is looked up as "name".
  const fields = columns.flatMap(({ id, ruleFields, sort, sortFields = [id] }) => [
    ...ruleFields,
    ...(sort === false ? [] : sortFields.map((field) => field.replace(/^-/, ''))),
  ]);
  expect(fields.filter((field) => !isKnown(type, field))).toEqual([]);
});
