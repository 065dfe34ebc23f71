/*
 * Opens a sample site as its owner, then lists its Cresnet controllers and restarts a node through
 * the service.
 */
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../../tests/support/sampleSession';

it('lists what hangs on the controllers of the open site, and restarts one of it', async () => {
  await signInAs('owner', { sites: 1, devices: 140 });
  // The service throws while no site is open, so the sites are loaded and one is opened first.
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({
    stateParams: { agentId: 107_001 },
  });
  const { getCresnetDevices, rebootCresnetDevice } = inject('cresnetDeviceService');
  const [controller] = await getCresnetDevices();
  if (!controller) throw new Error('The site has no controller');
  expect(controller.nodes.length).toBeGreaterThan(0);
  await rebootCresnetDevice(controller.controller_id, '03');
  // An unknown controller must end in a rejection.
  await expect(rebootCresnetDevice(1, '03')).rejects.toMatchObject({ status: 404 });
});
