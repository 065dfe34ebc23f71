import { screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { cutOffWork } from '@/api/cutOffWork';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { openApplication } from '../../../tests/support/openApplication';
import { deleteDevices } from './deleteDevices';

const SITE = 107_001;

it('what the end of a session has cut off is told at the next sign-in', async () => {
  const { records } = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 20,
  });
  await screen.findByRole('checkbox', { name: 'Core Switch' });
  const { devices } = inject('deviceService').data;
  const stored = records.devices.of(SITE);
  const { size } = stored;
  vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(true);
  const deletion = deleteDevices([...devices], vi.fn());
  await vi.waitFor(() => expect(stored.size).toBeLessThan(size));
  sessionLifetime.end();
  await deletion;
  expect(cutOffWork()).toEqual([expect.stringMatching(/^\d+ devices were not deleted/)]);
});
