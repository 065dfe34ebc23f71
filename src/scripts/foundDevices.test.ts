import { expect, it } from 'vitest';
import { signInAs } from '../../tests/support/sampleSession';
import { devicesForScripts } from './foundDevices';

it('a device to try a script on is found by its name, though hundreds match the words', async () => {
  await signInAs('owner', { sites: 300, devices: 200 });
  const search = devicesForScripts('Printer 5', [], { isOwned: false });
  const { devices, hasMore } = await search.ask(new AbortController().signal);
  expect(hasMore).toBe(true);
  expect(devices.map(({ name }) => name)).toContain('Printer 5');
});
