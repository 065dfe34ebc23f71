/*
 * Checks that `foundBy` names a hidden field only for words that the visible fields don't contain,
 * and stays silent for a blank search.
 */
import { expect, it } from 'vitest';
import { foundBy } from './foundBy';
import type { SiteRow } from './siteRow';

/**
 * "hotel" occurs in the keeper as well as in the organization, which is visible, so that search
 * expects no explanation.
 */
const site = {
  display_name: 'Pier 9',
  ip_address: '10.0.0.2',
  organization: 'Kestrel Hotels',
  customer: 'desk@pier.test',
  keeper: 'Ada Hotelier',
  customerTag: 'C-77',
  hw_address: '00:1B:A9:00:00:01',
} as SiteRow;

it.each([
  ['hotel', []],
  ['ada', ['Keeper: Ada Hotelier']],
  ['pier c-77', ['Customer tag: C-77']],
  ['1b:a9', ['MAC address: 00:1B:A9:00:00:01']],
  [' ', []],
])('found by "%s", it explains what its row doesn\'t show', (search, expected) => {
  expect(foundBy(site, search)).toEqual(expected);
});
