/*
 * Checks how the conditions of a rule are listed, replaced and removed. All cases start from the
 * same rule of three groups and compare the whole result, so that a change in the order of groups
 * fails as well.
 */
import { expect, it } from 'vitest';
import { columnsIn, removeField, removeValue, updateField } from './editedRule';

const status = { field: 'status', values: ['ONLINE'] };
const types = { field: 'type.id', values: [3, 4, 5] };
/**
 * A text looked for in two fields: one group with two conditions, which are alternatives to each
 * other.
 */
const make = (text: string) => ['vendor', 'model'].map((field) => ({ field, values: [text] }));
/**
 * Groups must all hold, while one condition is enough within a group. These read: online, and
 * Cisco as vendor or model, and one of three types.
 */
const rule = [[status], make('Cisco'), [types]];

// The columns are given in another order than the rule has. `make` is found twice, by `vendor` and
// by `model`, but may be named only once.
it('names each column once, in the order in which it was added', () => {
  const columns = [
    { id: 'type', ruleFields: ['type.id'] },
    { id: 'make', ruleFields: ['vendor', 'model'] },
    { id: 'status', ruleFields: ['status'] },
  ];
  expect(columnsIn(rule, columns).map(({ id }) => id)).toEqual(['status', 'make', 'type']);
});

// In the last case `status` comes first and takes the whole new group to its place. When `type.id`
// is reached nothing is left to place, so its old group goes and the Cisco one moves up to second.
it.each([
  ['in its place', ['vendor', 'model'], [make('Aruba')], [[status], make('Aruba'), [types]]],
  [
    'without a field that it leaves out',
    ['vendor', 'model'],
    [[{ field: 'model', values: ['X'] }]],
    [[status], [{ field: 'model', values: ['X'] }], [types]],
  ],
  [
    'at the end when it is new',
    ['name'],
    [[{ field: 'name', values: ['a'] }]],
    [...rule, [{ field: 'name', values: ['a'] }]],
  ],
  [
    'beside its alternatives when it says one more',
    ['type.id', 'subtype'],
    [[{ field: 'subtype', values: [1] }, types]],
    [[status], make('Cisco'), [{ field: 'subtype', values: [1] }, types]],
  ],
  [
    'together, though what it said before stood apart',
    ['status', 'type.id'],
    [[status, types]],
    [[status, types], make('Cisco')],
  ],
])('a changed column stands %s', (_what, fields, next, expected) => {
  expect(updateField(rule, fields, next)).toEqual(expected);
});

// Taking 4 from 3, 4 and 5 leaves the condition with two values. Taking the only value leaves no
// condition, and the empty group goes with it. Without a `value`, the whole condition is removed.
it.each([
  [
    'one of several',
    { filterIds: ['type.id'], value: 4 },
    [[status], make('Cisco'), [{ ...types, values: [3, 5] }]],
  ],
  [
    'the last one, with its group',
    { filterIds: ['status'], value: 'ONLINE' },
    [make('Cisco'), [types]],
  ],
  [
    'a text, in all the fields that it is looked for',
    { filterIds: ['vendor', 'model'], value: 'Cisco' },
    [[status], [types]],
  ],
  ['what stands for a whole condition', { filterIds: ['type.id'] }, [[status], make('Cisco')]],
])('removes %s', (_what, value, expected) => {
  expect(removeValue(rule, value)).toEqual(expected);
});

// Removal goes by field and doesn't look at the values.
it('a removed column leaves nothing in the rule, also of values that nobody can name', () => {
  expect(removeField(rule, ['type.id'])).toEqual([[status], make('Cisco')]);
});
