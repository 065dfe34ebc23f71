/*
 * Covers which levels of a nested field are asked for and which values are sent after that. The
 * levels follow from the choices made above them, so a value counts only while its level shows and
 * still offers it.
 */
import { expect, it } from 'vitest';
import { levelsOf, toDay, valuesOf, withFirstValues } from './fieldLevels';

/**
 * Only Network with Switch leads down to a third level; Router and Power end with empty lists.
 */
const equipment = {
  label: 'equipment',
  type: 'nested_field',
  choices: [
    {
      value: 'Network',
      nested_options: [
        { value: 'Switch', nested_options: [{ value: 'Core' }] },
        { value: 'Router', nested_options: [] },
      ],
    },
    { value: 'Power', nested_options: [] },
  ],
  nested_fields: [
    { label: 'kind', level: 2 },
    { label: 'place', level: 3 },
  ],
};

it.each([
  ['nothing', {}, ['equipment']],
  ['a choice with levels below', { equipment: 'Network' }, ['equipment', 'kind']],
  ['one without', { equipment: 'Power', kind: 'Switch' }, ['equipment']],
  ['all', { equipment: 'Network', kind: 'Switch' }, ['equipment', 'kind', 'place']],
  ['what is no longer offered', { equipment: 'Network', kind: 'Hub' }, ['equipment', 'kind']],
])('after %s was chosen it asks for %o', (_what, values, expected) => {
  expect(levelsOf(equipment, values).map(({ label }) => label)).toEqual(expected);
});

// Hub is not offered below Network, so kind is dropped, and place goes with it because its level
// no longer shows.
it('asks anew for what is not offered below another choice', () => {
  const values = { equipment: 'Network', kind: 'Hub', place: 'Core' };
  expect(valuesOf([equipment], values)).toEqual({ equipment: 'Network' });
});

it('sends what it asks for, a date as a day, and what is not ticked as off', () => {
  const due = { label: 'due', type: 'custom_date' };
  const fields = [equipment, due, { label: 'urgent', type: 'custom_checkbox' }];
  const typed = { equipment: 'Power', kind: 'Switch', other: 1 };
  // Months count from 0, so this is 7 March, written with zeros as 2024-03-07.
  const today = toDay(new Date(2024, 2, 7));
  // Power has no levels below, so kind is dropped, and other belongs to no field.
  expect(valuesOf(fields, withFirstValues(fields, typed, today))).toEqual({
    equipment: 'Power',
    due: '2024-03-07',
    urgent: false,
  });
});
