/*
 * Checks the pure functions that edit a search form against a small catalogue of four fields. The
 * functions return forms rather than change the one given, so the tests share one filled form and
 * chain results from it. Fields are compared by identity, which is why the same constants serve in
 * both form and catalogue.
 */
import { expect, it } from 'vitest';
import type { Catalogue } from './advancedSearch';
import {
  addNewField,
  changeField,
  filtersOf,
  freeFields,
  removeField,
  type SearchForm,
  startForm,
} from './searchForm';

const important = { id: 'VITAL', label: 'Important' };
const field = (name: string) => ({ name, label: name, initial: '' });
const [name, room, zone] = [field('name'), field('location'), field('zone')];
const importance = { ...field('importance'), initial: important };
/**
 * The limit is one below the number of fields, so a form can be full while importance is still
 * free.
 */
const catalogue: Catalogue = { fields: [name, room, zone, importance], search_field_limit: 3 };

const filled: SearchForm = [
  { field: name, value: 'gate' },
  { field: room, value: 'Lobby' },
];
const read = (form: SearchForm) => form.map(({ field, value }) => [field.name, value]);

it('swaps a field in its place; what it held is gone for good', () => {
  const swapped = changeField(filled, name, zone);
  expect(read(swapped)).toEqual([
    ['zone', ''],
    ['location', 'Lobby'],
  ]);
  // Coming back to name starts from its initial value, not from "gate".
  expect(read(changeField(swapped, zone, name))[0]).toEqual(['name', '']);
  expect(read(changeField(filled, name, importance))[0]).toEqual(['importance', important]);
});

it('adds the first free field until the form is full', () => {
  const full = addNewField(filled, catalogue);
  expect(read(full).at(-1)).toEqual(['zone', '']);
  // A full form comes back as the same object, hence toBe.
  expect(addNewField(full, catalogue)).toBe(full);
  // With name removed, location and zone remain; name is the first free field again but is added
  // last.
  const shorter = removeField(full, name, catalogue);
  expect(read(addNewField(shorter, catalogue)).at(-1)).toEqual(['name', '']);
  expect(freeFields(full, catalogue)).toEqual([importance]);
});

it('always leaves a field to fill in, and searches only for what is', () => {
  const last = removeField(filled, name, catalogue);
  expect(read(removeField(last, room, catalogue))).toEqual([['name', '']]);
  expect(filtersOf([...filled, { field: zone, value: '  ' }]).map(({ value }) => value)).toEqual([
    'gate',
    'Lobby',
  ]);
  expect(startForm(filtersOf(filled), catalogue)).toEqual(filled);
});
