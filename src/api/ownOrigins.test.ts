/*
 * Checks which of three destinations an address belongs to, after a pivot, a cell and two trusted
 * hosts are set up.
 */
import { beforeAll, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import '../../tests/support/sampleSession';
import { destinationOf } from './ownOrigins';

beforeAll(() => {
  // The entry with a dot matches as an ending, dot included: eu.tarvex.test fits, eviltarvex.test
  // does not. relay.test has to match whole, so sub.relay.test stays foreign.
  settings.TRUSTED_HOSTS = ['relay.test', '.tarvex.test'];
  inject('configService').setPivotUrlAndPort('https', 'pivot.test', '');
  // Names the user-api host alone, yet the rows expect variable-api and billing-api beside it to
  // count as cell too.
  inject('configService').setCellUrl('https://user-api.cell.test/user-api/v1/');
});

// Only a cell is told the session's token.
it.each([
  ['https://pivot.test/portal-api/v1/user/a', 'pivot'],
  ['https://user-api.cell.test/user-api/v1/user/7', 'cell'],
  ['https://variable-api.cell.test/variable-api/v1/user/7', 'cell'],
  ['https://billing-api.cell.test/billing-api/v1/user/7', 'cell'],
  ['https://other.cell.test/user-api/v1/user/7', 'foreign'],
  ['http://user-api.cell.test/user-api/v1/user/7', 'foreign'],
  ['https://relay.test/a', 'cell'],
  ['https://sub.relay.test/a', 'foreign'],
  ['https://eu.tarvex.test/a', 'cell'],
  ['https://eviltarvex.test/a', 'foreign'],
  ['http://eu.tarvex.test/a', 'foreign'],
])('%s belongs to a %s', (url, destination) => {
  expect(destinationOf(url)).toBe(destination);
});
