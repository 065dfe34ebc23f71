/*
 * Checks that a change to a report document touches one field of one section and keeps everything
 * else. The rows of the table run a change on a document that also holds a second section and an
 * extra field, then compare the whole result. A separate test covers the order that is filled in
 * for device sections before a report is saved or sent.
 */
import { expect, it } from 'vitest';
import {
  type DocumentChange,
  filterSection,
  includeSection,
  type ReportDocument,
  sortSection,
  withShownOrder,
} from './reportDocument';

const speed = {
  name: 'speed_tests',
  active: true,
  sort: { attribute: 'date', order: 'descending' },
};
/**
 * The operators have to agree with withFilter, which picks 'contains' for the attribute 'name' and
 * 'eq' for others.
 */
const zone = { attribute: 'details.zone', value: 'Yard', operator: 'eq' };
const name = (value: string) => ({ attribute: 'name', value, operator: 'contains' });
/**
 * The version is not part of ReportDocument, hence the cast. A change that built a new document
 * instead of spreading the old one would lose it and fail here.
 */
const withDevices = (devices: object): ReportDocument =>
  ({ sections: [speed, { name: 'important_devices', ...devices }], version: 3 }) as ReportDocument;

it.each<[string, object, DocumentChange, object]>([
  ['takes a section in', {}, includeSection('important_devices', true), { active: true }],
  [
    'sorts it',
    { active: true },
    sortSection('important_devices', 'name', true),
    { active: true, sort: { attribute: 'name', order: 'descending' } },
  ],
  [
    'replaces the filter of one kind in its place',
    { filter: [name('old'), zone] },
    filterSection('important_devices', 'name', 'new'),
    { filter: [name('new'), zone] },
  ],
  [
    'adds a filter where there was none',
    {},
    filterSection('important_devices', 'details.zone', 'Yard'),
    { filter: [zone] },
  ],
  [
    'takes one away',
    { filter: [name('old'), zone] },
    filterSection('important_devices', 'name'),
    { filter: [zone] },
  ],
])('%s, and leaves the rest of the report as it is', (_, before, change, after) => {
  expect(change(withDevices(before))).toEqual(withDevices(after));
});

it('sends devices in the order that is shown, and leaves alone what has none', () => {
  const shown = { attribute: 'ip_addresses', order: 'ascending' };
  const chosen = { attribute: 'name', order: 'descending' };
  // Parsed JSON is untyped, so a null can stand among the sections. It and a section without
  // options have to come through untouched.
  const other = JSON.parse('[null, { "name": "wan" }]');
  const sent = (sections: object[]) => withShownOrder({ sections } as ReportDocument).sections;
  expect(
    sent([{ name: 'important_devices' }, { name: 'unimportant_devices', sort: chosen }, ...other]),
  ).toEqual([
    { name: 'important_devices', sort: shown },
    { name: 'unimportant_devices', sort: chosen },
    ...other,
  ]);
});
