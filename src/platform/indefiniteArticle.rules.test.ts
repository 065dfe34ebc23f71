/*
 * Each row is the expected result; its own article is cut off to get the input.
 */
import { expect, it } from 'vitest';
import { indefiniteArticle } from './indefiniteArticle';

it.each([
  'An hour clock',
  'A user',
  'An FBI agent',
  'An SNMP sensor',
  'An USB',
  'A Ubiquiti device',
  'A unicorn',
  'A European',
  'An yttrium',
  'An Apple device',
  'A device',
])('%s', (named) => {
  expect(indefiniteArticle(named.replace(/^An? /, ''))).toBe(named);
});
