/*
 * Checks the pure rules of the profile form: what keeps a profile from being saved, what is left
 * of the typed values after another operator is picked, which unit a new profile starts with and
 * which contact channels changed. The cases share one complete form, a range from 0 to 90, and
 * copy it with small changes, so none of them affects another.
 */
import { expect, it } from 'vitest';
import { METRIC_OPERATORS, OPERATORS } from './operators';
import {
  contactChanges,
  missingOf,
  newProfile,
  selectOperator,
  unitOfNewProfile,
} from './profileForm';

const comparison = {
  selectedOperatorIdentifier: 'RANGE',
  selectedOperands: ['0', '90'],
  operandsUnit: undefined,
};
/**
 * Of the channels, 1 is dropped, 2 stays and 3 is new.
 */
const between = {
  ...newProfile('Line nearly full'),
  comparison,
  initialContactsIds: [1, 2],
  selectedContactsIds: [2, 3],
};

// Each row has a name, the changes to the complete comparison, and the parts that should be
// reported with a pattern for their text.
it.each([
  ['all that it needs', {}, {}],
  ['one bound of two', { selectedOperands: ['0', ''] }, { condition: /compared with/ }],
  ['no comparison yet', { selectedOperatorIdentifier: undefined }, { condition: /how the value/ }],
  ['values that are no numbers', { selectedOperands: ['0', '10 %'] }, { condition: /like 80/ }],
  ['a range from above', { selectedOperands: ['90', '0'] }, { condition: /higher value/ }],
  ['blanks for a number', { selectedOperands: [' ', '0'] }, { condition: /compared with/ }],
  [
    'no number where it compares texts',
    { selectedOperatorIdentifier: 'EQUAL', selectedOperands: ['hot'] },
    {},
  ],
  ['nothing to compare with', { selectedOperatorIdentifier: 'CHANGED', selectedOperands: [] }, {}],
])('says what a profile with %s lacks', (_what, changes, expected) => {
  const edited = { ...between, comparison: { ...comparison, ...changes } };
  // missingOf returns both keys even when nothing is missing, so the undefined ones are filtered
  // out before comparing.
  const missing = Object.entries(missingOf(edited, OPERATORS));
  expect(missing.filter(([, text]) => text)).toEqual(
    Object.entries(expected).map(([part, text]) => [part, expect.stringMatching(text)]),
  );
});

it('says that nobody is told', () => {
  const { contacts } = missingOf({ ...between, selectedContactsIds: [] }, OPERATORS);
  expect(contacts).toMatch(/nobody is told/);
});

// RANGE is no key of the ip_conflict operators, so the condition counts as not chosen although its
// values are fine.
it('knows no comparison of other profiles', () => {
  expect(missingOf(between, METRIC_OPERATORS.ip_conflict ?? {}).condition).toBeDefined();
});

it('keeps as many values as the new comparison takes', () => {
  expect(selectOperator(comparison, 'EQUAL', OPERATORS).selectedOperands).toEqual(['0']);
  expect(selectOperator(comparison, 'CHANGED', OPERATORS).selectedOperands).toEqual([]);
});

it('compares in the smallest unit of the variable until somebody chooses another', () => {
  const units = ['bit/s', 'Bytes', '%'].map((unit) => unitOfNewProfile(undefined, unit));
  expect([...units, unitOfNewProfile('Mb/s', 'bit/s')]).toEqual(['b/s', 'B', '%', 'Mb/s']);
});

it('tells the service only of channels that came or went', () => {
  expect(contactChanges(between)).toEqual({ addedContactsIds: [3], removedContactsIds: [1] });
});
