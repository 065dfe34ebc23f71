/*
 * Checks the rules for texts and the rating of passwords as plain functions, without drawing a
 * field. Each table row holds an input, its rules and the expected answer.
 */
import { expect, it } from 'vitest';
import { type FieldRules, fieldProblem } from './fieldProblem';
import { passwordStrength } from './passwordRating';

/**
 * Two different texts, so that a row also shows which check failed: length or content.
 */
const messages = { fieldErrorMessage: 'wrong', fieldLengthErrorMessage: 'length' };
it.each<[string, FieldRules, string | undefined]>([
  ['anna.keller@alder.example', { fieldType: 'email' }, undefined],
  ['"anna keller"@[10.0.4.1]', { fieldType: 'email' }, undefined],
  ['anna keller@alder.example', { fieldType: 'email' }, 'wrong'],
  ['anna@alder.e', { fieldType: 'email' }, 'wrong'],
  ['anna@alder', { fieldType: 'email', fieldRegex: '.+' }, undefined],
  ['', { fieldMinLength: 3 }, undefined],
  ['ab', { fieldMinLength: 3 }, 'length'],
  ['a'.repeat(255), {}, undefined],
  ['a'.repeat(256), {}, 'length'],
  ['70000', { fieldType: 'number', fieldMaxValue: 65535 }, 'wrong'],
  ['port 80', { fieldRegex: String.raw`\d+` }, 'wrong'],
  ['gateway', { checkValidityCallback: (text) => text !== 'gateway' }, 'wrong'],
])('finds in "%s" with %o: %s', (value, rules, problem) => {
  expect(fieldProblem(value, { ...messages, ...rules })).toBe(problem);
});

// `Riverside2026` would reach 13 + 2 * 3 = 19 and be strong, but the listed word makes it weak
// whatever its case. `riverbank7` gets 10 + 2 * 2 = 14, below the 18 that strong needs.
it.each([
  ['short1!', [], 'WEAK'],
  ['correct horse battery', [], 'STRONG'],
  ['Riverside2026', ['riverside'], 'WEAK'],
  ['riverbank7', [], 'FAIR'],
])('calls the password %s with %o: %s', (password, weak, strength) => {
  expect(passwordStrength(password, weak)).toBe(strength);
});
