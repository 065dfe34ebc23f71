import { type GraphQLError, parse, validate } from 'graphql';
import { expect, it } from 'vitest';
import { areas } from '../../../sample-service/core/areas';
import { openDoors } from '../../../sample-service/search/schema';

const sources = import.meta.glob<string>('../../**/*.{ts,tsx}', {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** Documents are constants, so they can be found as they stand in the code. */
const documents = Object.entries(sources)
  .filter(([path]) => !path.includes('.test.'))
  .flatMap(([path, code]) =>
    [...code.matchAll(/`\s*((?:query|mutation)\s+(\w+)[^`]*)`/g)].map(
      ([, text = '', name = '']): [string, string] => [`${name} in ${path}`, text],
    ),
  );

const doors = Object.values(openDoors(areas.schema));

it.each(documents)('the service understands %s', (_name, text) => {
  const document = parse(text);
  const errors = doors.map(({ schema }) => validate(schema, document));
  const fewest = errors.reduce((a, b) => (a.length <= b.length ? a : b));
  expect(fewest.map(({ message }: GraphQLError) => message)).toEqual([]);
});
