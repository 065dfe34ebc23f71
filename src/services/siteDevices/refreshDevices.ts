import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import type { Renewable } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import { takeInDevices } from '../takeInDevices';
import type { createControllerPolls } from './controllerPolls';
import type { DeviceData } from './deviceData';
import { findOwnDevice } from './ownDevice';
import { createPoll } from './poll';
import { readLinks, readTopology } from './readLinks';

const REFRESH_INTERVAL = 30_000;
/** Links and topology change seldom and cost the service much. */
const REFRESHES_PER_LINK_LOAD = 4;

/** Keeps the open site's devices as the service knows them. */
export function createDeviceRefresh(
  data: DeviceData,
  lifetime: Renewable,
  controllerPolls: ReturnType<typeof createControllerPolls>,
) {
  let refreshes = 0;
  let latestTaken = -1;
  let latestWithLinks = -REFRESHES_PER_LINK_LOAD;

  const poll = createPoll(
    REFRESH_INTERVAL,
    () => {
      if (!data.is_user_interacting) void getDevices();
    },
    lifetime,
  );

  /** Also settles when the request has failed: the devices stay as they were. */
  async function getDevices(): Promise<void> {
    if (data.is_user_interacting) throw new Error('User is interacting');
    const siteId = inject('agentService').getCurrentAgentID();
    if (siteId === undefined) throw new Error('Agent undefined');

    const { signal } = lifetime;
    const turn = refreshes++;
    // After one that failed or was dropped the next refresh reads them: nothing is plugged in without.
    const isWithLinks = turn - latestWithLinks >= REFRESHES_PER_LINK_LOAD;
    const expected = new Set(data.devices.map(({ id }) => id));
    data.loading = true;
    data.error = false;
    poll.start();
    if (isWithLinks) {
      readTopology(data, siteId, signal).catch((error) =>
        logFailure('error retrieving the network topology', error),
      );
    }
    try {
      const [records, links] = await Promise.all([
        deviceHandler.getDevices(siteId, signal),
        isWithLinks ? readLinks(siteId, signal) : undefined,
        waitForTypes(),
      ]);
      inject('errorService').clear();
      // Reading thousands of records took a while: whoever pressed a key meanwhile comes first.
      await globalThis.scheduler?.yield();
      // Another site is open, a newer answer was faster, or an edit would be overwritten.
      if (signal.aborted || turn < latestTaken || data.is_user_interacting) return;
      latestTaken = turn;
      if (isWithLinks) latestWithLinks = turn;
      takeInDevices(records, { expected, links });
      controllerPolls.follow();
      data.devicesUpdateCounter.counter++;
      findOwnDevice(data, signal).catch((error) =>
        logFailure('Could not find out which device this is', error),
      );
      rootScope.$broadcast('DeviceListUpdatedEvent');
    } catch (error) {
      if (signal.aborted) return;
      data.error = true;
      logFailure('device service, get devices error: ', error);
    } finally {
      if (!signal.aborted) data.loading = false;
    }
  }

  return {
    getDevices,
    stop: poll.stop,
    /** The next refresh is a site's first one. */
    restart(): void {
      refreshes = 0;
      latestTaken = -1;
      latestWithLinks = -REFRESHES_PER_LINK_LOAD;
    },
  };
}

/** Right after a sign-in they may still be on their way; without them every device is generic. */
async function waitForTypes(): Promise<void> {
  const { data, getUserTypes } = inject('userTypeService');
  await Promise.allSettled([
    inject('internalTypeService').getInternalTypes(),
    data.user_types_array.length === 0 && getUserTypes(),
  ]);
}
