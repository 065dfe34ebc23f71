import '../../scripts.texts';
import { useState } from 'react';
import { isFailure } from '@/api/failure';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { useLifetime } from '@/platform/lifetime';
import { driverParametersApi } from '@/requests/scripts/driverRequests';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { addScript, askWhatItNeeds, type Setup } from '../../associations/addScript';
import type { DriverAssociation } from '../../associations/driverAssociation';
import { confirmRemoval, removeScript } from '../../associations/removeScript';
import { askForCredentials } from '../../setup/askForCredentials';
import { deviceReadings } from '../readings/deviceReadings';
import { scriptsOnDevice } from '../scriptsOnDevice';

/** Adds scripts to one device, and takes them away: one at a time. */
export function useApplyDriver(deviceId: number, onAdded: () => void) {
  const screen = useLifetime();
  const [changingId, setChangingId] = useState<number>();

  async function toggle(driver: CustomDriver, association?: DriverAssociation): Promise<void> {
    if (changingId !== undefined) return;
    setChangingId(driver.id);
    const isAdded = association
      ? await takeAway(association)
      : await apply(driver, deviceId, screen);
    if (screen.aborted) return;
    setChangingId(undefined);
    if (isAdded) onAdded();
  }

  return { changingId, toggle };
}

async function takeAway(association: DriverAssociation): Promise<false> {
  if (await confirmRemoval()) {
    await write(() => removeScript(association), { failed: 'SCRIPTS.NOT_REMOVED' });
  }
  return false;
}

/** Resolves with whether the script runs on the device now. */
async function apply(
  driver: CustomDriver,
  deviceId: number,
  screen: AbortSignal,
): Promise<boolean> {
  const device = inject('deviceService').getDevice(deviceId);
  if (!device) return false;
  const { agent_id, device_access_keys = [] } = device;
  const target = { id: deviceId, agent_id, device_access_keys };
  let setup: Setup | undefined;
  const isAsked = await write(
    async () => {
      const { data } = await driverParametersApi.getDriverParameters(driver.id);
      if (screen.aborted) return;
      setup = await askWhatItNeeds(driver, target, data.parameters ?? []);
    },
    { failed: 'SCRIPTS.NOT_ADDED_HERE' },
  );
  if (!isAsked) return false;

  // A password that the device refuses is asked for again; the other values stay.
  while (setup) {
    const given = setup;
    let isRefused = false;
    const isAdded = await write(() => addScript(driver.id, target, given), {
      failed: 'SCRIPTS.NOT_ADDED_HERE',
      renews: [deviceReadings, scriptsOnDevice],
      explains(error) {
        isRefused = isFailure(error) && error.code === 'AUTHENTICATION_ERROR';
        return false;
      },
    });
    if (!isRefused || screen.aborted) return isAdded;
    const credentials = await askForCredentials();
    setup = credentials && { ...given, credentials };
  }
  return false;
}
