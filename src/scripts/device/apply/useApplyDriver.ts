/*
 * Adds a script to a device or removes it, depending on whether an association is handed in.
 * Adding first asks for the script's parameters, then for what it needs, and only then stores it;
 * removing asks for confirmation first. Both ways resolve with whether something was changed, and
 * that decides whether the count is told and the caller informed.
 */
import '../../scripts.texts';
import { useState } from 'react';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { useLifetime } from '@/platform/lifetime';
import { driverParametersApi } from '@/requests/scripts/driverRequests';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { addScript, askWhatItNeeds, type Setup } from '../../associations/addScript';
import type { DriverAssociation } from '../../associations/driverAssociation';
import { confirmRemoval, removeScript } from '../../associations/removeScript';
import { deviceReadings } from '../readings/deviceReadings';
import { scriptsOnDevice } from '../scriptsOnDevice';
import { type ScriptPlace, tellScriptCount } from '../tellScriptCount';

/** Adds scripts to one device, and takes them away: one at a time. */
export function useApplyDriver(place: ScriptPlace, onAdded: () => void) {
  // Is aborted when the screen that uses this hook goes away.
  const screen = useLifetime();
  const [changingId, setChangingId] = useState<number>();

  async function toggle(driver: CustomDriver, association?: DriverAssociation): Promise<void> {
    // A second press is ignored until the first is done. The id also lets the list mark the row
    // that is changing.
    if (changingId !== undefined) return;
    setChangingId(driver.id);
    const isChanged = association
      ? await takeAway(driver, association)
      : await apply(driver, place.deviceId, screen);
    // Told even if the screen has gone meanwhile, because the change itself has been made. What
    // follows concerns only the screen and is skipped then.
    if (isChanged) tellScriptCount(place);
    if (screen.aborted) return;
    setChangingId(undefined);
    if (isChanged && !association) onAdded();
  }

  return { changingId, toggle };
}

/**
 * Resolves with false when the removal is not confirmed, and no request is sent in that case.
 */
async function takeAway({ name }: CustomDriver, association: DriverAssociation): Promise<boolean> {
  const device = inject('deviceService').getDevice(association.device_id);
  if (!(await confirmRemoval(name, device?.enriched_name))) return false;
  return write(() => removeScript(association), { failed: 'SCRIPTS.NOT_REMOVED' });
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
  // Stays undefined if the screen goes away or the questions end without a setup.
  let setup: Setup | undefined;
  const isAsked = await write(
    async () => {
      const { data } = await driverParametersApi.getDriverParameters(driver.id);
      // Keeps a window from opening for a screen that was left while the parameters were loading.
      if (screen.aborted) return;
      setup = await askWhatItNeeds(driver, target, data.parameters ?? []);
    },
    { failed: 'SCRIPTS.NOT_ADDED_HERE' },
  );
  // Covers both a failed request and a setup that was never given; neither adds anything.
  if (!isAsked || !setup) return false;
  // A constant keeps its narrowed type inside the callback, which a `let` does not.
  const given = setup;
  return write(() => addScript(driver.id, target, given, screen), {
    failed: 'SCRIPTS.NOT_ADDED_HERE',
    renews: [deviceReadings, scriptsOnDevice],
  });
}
