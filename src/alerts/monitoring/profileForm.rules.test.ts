import { expect, it } from 'vitest';
import { METRIC_OPERATORS, OPERATORS } from './operators';
import {
  contactChanges,
  isComplete,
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
  ['all that it needs', {}, true],
  ['one bound of two', { selectedOperands: { 1: '0', 2: '' } }, false],
  ['no comparison yet', { selectedOperatorIdentifier: undefined, selectedOperands: {} }, false],
  [
    'nothing to compare with',
    { selectedOperatorIdentifier: 'CHANGED', selectedOperands: {} },
    true,
  ],
  ['no name', { monitoringProfileName: '' }, false],
  ['nobody to tell', { selectedContactsIds: [] }, false],
  ['a comparison of other profiles', { operators: METRIC_OPERATORS.ip_conflict }, false],
])('a profile with %s can be saved: %s %s', (_what, changes, expected) => {
  expect(isComplete({ ...between, operators: OPERATORS, ...changes } as never)).toBe(expected);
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
