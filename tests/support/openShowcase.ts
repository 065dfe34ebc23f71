import { screen } from '@testing-library/react';
import { expect } from 'vitest';
import { inject } from '@/platform/injector';
import type { Device } from '../../sample-service/devices/devices.records';
import { openApplication, waitForScripts } from './openApplication';

const SITE = 107_001;

/** The site that has a device of every kind, with all of them online whatever the clock says. */
export async function openShowcase() {
  const options = { sites: 1, devices: 160, isCalm: true };
  const service = await openApplication('owner', `/site/${SITE}/devices`, options);
  const devices = service.records.devices.of(SITE);
  for (const device of devices.values()) device.status = 'ONLINE';
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });

  function deviceNamed(name: string): Device {
    const device = [...devices.values()].find((one) => one.name === name);
    if (!device) throw new Error(`There is no ${name}`);
    return device;
  }
  return {
    service,
    links: service.records.links.get(SITE),
    deviceNamed,
    /** Reads the devices again, and opens the screen of one with its cards. */
    async open(name: string): Promise<Device> {
      await inject('agentService').loadCurrentAgentResourcesProView({
        stateParams: { agentId: SITE },
      });
      const device = deviceNamed(name);
      location.hash = `#/site/${SITE}/device/${device.id}`;
      await waitForScripts(() => {
        screen.getByRole('heading', { name, level: 1 });
        expect(document.querySelector('[data-section]')).toBeTruthy();
      });
      return device;
    },
  };
}
