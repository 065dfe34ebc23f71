import { expect, it } from 'vitest';
import { METRIC_OPERATORS, OPERATORS } from './operators';
import {
  contactChanges,
  missingOf,
  newProfile,
  operandsOf,
  selectOperator,
  unitOfNewProfile,
} from './profileForm';

const between = {
  ...newProfile('Line nearly full'),
  selectedOperatorIdentifier: 'RANGE',
  selectedOperands: { 1: '0', 2: '90' },
  initialContactsIds: [1, 2],
  selectedContactsIds: [2, 3],
};

it.each([
  ['all that it needs', {}, {}],
  ['one bound of two', { selectedOperands: { 1: '0', 2: '' } }, { condition: /compared with/ }],
  ['no comparison yet', { selectedOperatorIdentifier: undefined }, { condition: /how the value/ }],
  ['nothing to compare with', { selectedOperatorIdentifier: 'CHANGED', selectedOperands: {} }, {}],
  ['nobody to tell', { selectedContactsIds: [] }, { contacts: /nobody is told/ }],
])('says what a profile with %s lacks', (_what, changes, expected) => {
  const missing = Object.entries(missingOf({ ...between, ...changes }, OPERATORS));
  expect(missing.filter(([, text]) => text)).toEqual(
    Object.entries(expected).map(([part, text]) => [part, expect.stringMatching(text)]),
  );
});

it('knows no comparison of other profiles', () => {
  expect(missingOf(between, METRIC_OPERATORS.ip_conflict ?? {}).condition).toBeDefined();
});

it('keeps as many values as the new comparison takes', () => {
  expect(operandsOf(selectOperator(between, 'EQUAL', OPERATORS))).toEqual(['0']);
  expect(operandsOf(selectOperator(between, 'CHANGED', OPERATORS))).toEqual([]);
});

it('compares in the smallest unit of the variable until somebody chooses another', () => {
  const units = ['bit/s', 'Bytes', '%'].map((unit) => unitOfNewProfile(undefined, unit));
  expect([...units, unitOfNewProfile('Mb/s', 'bit/s')]).toEqual(['b/s', 'B', '%', 'Mb/s']);
});

it('tells the service only of channels that came or went', () => {
  expect(contactChanges(between)).toEqual({ addedContactsIds: [3], removedContactsIds: [1] });
});
