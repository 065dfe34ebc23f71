/*
 * Puts a search into the hash and reads it back through the router: a "%" that can't be decoded is
 * encoded first, so "caf%C3" is read as "caf%25C3" and comes out as it was typed.
 */
import { expect, test } from 'vitest';
import { createRouter } from './router';

test.each([
  ['100%', '100%'],
  ['50%25', '50%'],
  ['caf%C3%A9', 'café'],
  ['caf%C3', 'caf%C3'],
])('a search for "%s" in the address can be read', (search, expected) => {
  location.hash = `/sites?search=${search}`;
  const { urlMatcherFactory, urlService } = createRouter();
  const { path, search: query } = urlService.parts();
  const found = urlMatcherFactory.compile('/sites?search').exec(path, query);
  expect(found?.search).toBe(expected);
});
