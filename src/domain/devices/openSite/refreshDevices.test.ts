/*
 * Checks that opening a site right after the first sign-in still gives devices their type's icon
 * and finds the controllers, although the metadata comes late.
 */
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { serveSample } from '../../../../tests/support/sampleSession';

it('waits for the types of devices when a site is opened right after the first sign-in', async () => {
  const service = serveSample({ sites: 1, devices: 140 });
  // Holds the metadata back by 50 ms, so the device list would overtake it if the refresh didn't
  // wait for the types.
  service.records.failures.push({ path: '/metadata/', delay: 50 });
  await inject('userService').login('owner@sample.test', 'sample');
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({
    stateParams: { agentId: 107_001 },
  });

  const { devices, zigbeeController } = inject('deviceService').data;
  expect(devices[0]).toMatchObject({ name: 'Main Gateway', icon: 'icon-router' });
  expect(zigbeeController?.map(({ name }) => name)).toEqual(['Room Sensors Gateway']);
});
