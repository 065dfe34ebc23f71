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

const comparison = {
  selectedOperatorIdentifier: 'RANGE',
  selectedOperands: { 1: '0', 2: '90' },
  operandsUnit: undefined,
};
const between = {
  ...newProfile('Line nearly full'),
  comparison,
  initialContactsIds: [1, 2],
  selectedContactsIds: [2, 3],
};

it.each([
  ['all that it needs', {}, {}],
  ['one bound of two', { selectedOperands: { 1: '0', 2: '' } }, { condition: /compared with/ }],
  ['no comparison yet', { selectedOperatorIdentifier: undefined }, { condition: /how the value/ }],
  [
    'values that are no numbers',
    { selectedOperands: { 1: '0', 2: '10,5' } },
    { condition: /like 80/ },
  ],
  ['a range from above', { selectedOperands: { 1: '90', 2: '0' } }, { condition: /higher value/ }],
  ['blanks for a number', { selectedOperands: { 1: ' ', 2: '0' } }, { condition: /compared with/ }],
  [
    'no number where it compares texts',
    { selectedOperatorIdentifier: 'EQUAL', selectedOperands: { 1: 'hot' } },
    {},
  ],
  ['nothing to compare with', { selectedOperatorIdentifier: 'CHANGED', selectedOperands: {} }, {}],
])('says what a profile with %s lacks', (_what, changes, expected) => {
  const edited = { ...between, comparison: { ...comparison, ...changes } };
  const missing = Object.entries(missingOf(edited, OPERATORS));
  expect(missing.filter(([, text]) => text)).toEqual(
    Object.entries(expected).map(([part, text]) => [part, expect.stringMatching(text)]),
  );
});

it('says that nobody is told', () => {
  const { contacts } = missingOf({ ...between, selectedContactsIds: [] }, OPERATORS);
  expect(contacts).toMatch(/nobody is told/);
});

it('knows no comparison of other profiles', () => {
  expect(missingOf(between, METRIC_OPERATORS.ip_conflict ?? {}).condition).toBeDefined();
});

it('keeps as many values as the new comparison takes', () => {
  expect(operandsOf(selectOperator(comparison, 'EQUAL', OPERATORS))).toEqual(['0']);
  expect(operandsOf(selectOperator(comparison, 'CHANGED', OPERATORS))).toEqual([]);
});

it('compares in the smallest unit of the variable until somebody chooses another', () => {
  const units = ['bit/s', 'Bytes', '%'].map((unit) => unitOfNewProfile(undefined, unit));
  expect([...units, unitOfNewProfile('Mb/s', 'bit/s')]).toEqual(['b/s', 'B', '%', 'Mb/s']);
});

it('tells the service only of channels that came or went', () => {
  expect(contactChanges(between)).toEqual({ addedContactsIds: [3], removedContactsIds: [1] });
});
