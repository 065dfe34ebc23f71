/*
 * Checks the addresses that follow from the settings and from the cell. The settings are one
 * shared object, so they are copied at the start and put back after each test.
 */
import { afterEach, expect, it } from 'vitest';
import { settings } from '@/platform/settings';
import '../../tests/support/sampleSession';
import { createConfigService } from './configService';

const asDeployed = { ...settings };
afterEach(() => {
  Object.assign(settings, asDeployed);
});

it.each([
  ['https', 'pivot.test', '', 'https://pivot.test/portal-api/v1/', 'https://pivot.test/'],
  [
    'https',
    'pivot.test',
    '8443',
    'https://pivot.test:8443/portal-api/v1/',
    'https://pivot.test:8443/',
  ],
  ['', '', '', '/portal-api/v1/', 'http://localhost/'],
])('finds the pivot with %s, %s, %s', (protocol, host, port, pivotUrl, fullUrl) => {
  // Has to come before the service is created, which reads the settings once. With all three
  // empty, the pivot address is relative and the full one comes from the page.
  Object.assign(settings, {
    TARVEX_ENGINE_PROTOCOL: protocol,
    TARVEX_ENGINE_HOST: host,
    TARVEX_ENGINE_PORT: port,
  });
  const config = createConfigService();
  expect([config.getPivotUrl(), config.getFullUrl()]).toEqual([pivotUrl, fullUrl]);

  config.setPivotUrlAndPort('http', 'other.test', '81');
  expect(config.getRegistryApiUrl()).toBe('http://other.test:81/registry-api/v1/');
  // Without a host this returns to the configured address, undoing the "other.test" set above.
  config.setPivotUrl();
  expect(config.getPivotUrl()).toBe(pivotUrl);
});

it('derives the sibling APIs from the cell', () => {
  const config = createConfigService();
  expect(config.getKeyApiUrl()).toBe('');
  config.setCellUrl('https://user-api.cell.test/user-api/v1/');
  expect(config.getKeyApiUrl()).toBe('https://key-api.cell.test/key-api/v1/');
});
