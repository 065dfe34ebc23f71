import { useEffect } from 'react';
import { failureText, isGivenUp, logFailure } from '@/api/failure';
import { tellRefusal } from '@/api/write';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { DeviceLoadedAction } from '@/domain/core/presentation/presentationActions';
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { takeInDevices } from '@/domain/devices/openSite/takeInDevices';
import { createDeviceDtoFromServiceToEntity } from '@/domain/devices/store/deviceState';
import { deviceActions } from '@/domain/devices/store/devicesSlice';
import { ONE_MINUTE } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { runEvery } from '@/platform/lifetime';
import { fetchDeviceMergedInterfaces } from '@/requests/devices/deviceQuestions';
import { translate } from './detail.texts';

/** Between two refreshes of the whole list: who looks at one device wants to see it react. */
const EVERY = 10_000;
const PORTS_EVERY = ONE_MINUTE;

/**
 * Reads a device and what it hangs on at once, and the device and its ports again and again for as long
 * as somebody looks at it. What can't be read stays as it was.
 */
export function useDeviceReload(deviceId: number): void {
  useEffect(() => {
    const screen = new AbortController();
    const find = () => inject('deviceService').getDevice(deviceId);
    const device = find();
    // Entered by hand: there is nothing to find out.
    if (!device || device.isDummy) return;
    load(device).catch((error) => {
      // Another site may be opened while the device still shows beside a list.
      if (screen.signal.aborted || isGivenUp(error) || isEdited()) return;
      logFailure('The device was not read', error);
      // What was known shows all the same, so nobody is held up.
      tellRefusal(
        translate('DEVICE.DETAILS.NOT_READ', { device: device.enriched_name }),
        failureText(error),
      );
    });
    void readSurroundings(device);
    runEvery(PORTS_EVERY, () => void readPorts(deviceId), screen.signal);
    runEvery(
      EVERY,
      () =>
        void find()
          ?.refresh()
          .catch(() => {}),
      screen.signal,
    );
    return () => screen.abort();
  }, [deviceId]);
}

/** Then nothing is read on purpose. */
const isEdited = () => inject('deviceService').data.editors.size > 0;

async function load(device: Device): Promise<void> {
  await Promise.all([device.refresh(), device.protocol === 'CLUSTER' && readParts(device.id)]);
  store.dispatch(deviceActions.loadedOne(createDeviceDtoFromServiceToEntity(device)));
  store.dispatch(DeviceLoadedAction(device));
}

async function readParts(id: number): Promise<void> {
  const asked = beforeAsking();
  try {
    const parts = await fetchDeviceMergedInterfaces(id);
    if (parts) takeInDevices([parts], { asked, isPartial: true });
  } catch (error) {
    // The screen can do without the list of the parts.
    logFailure('The parts of a merged device were not read', error);
  }
}

/** What powers, connects and controls it; without that the rest of the screen is as good. */
async function readSurroundings(device: Device): Promise<void> {
  const { data, getNetworkTopology } = inject('deviceService');
  void device.buildDeviceCapability();
  void readPorts(device.id);
  if (!data.attached_network_map[device.id]) {
    await getNetworkTopology(device.agent_id).catch((error) =>
      logFailure('The topology was not read', error),
    );
  }
  await device.buildAttachedDeviceNetworkMap();
}

const readPorts = (deviceId: number) =>
  inject('interfacesService')
    .generateDeviceInterfacesList(deviceId)
    .catch((error) => logFailure('The ports were not read', error));
