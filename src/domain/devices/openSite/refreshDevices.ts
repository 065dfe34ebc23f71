import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import type { Renewable } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import { beforeAsking, isWrittenSince } from '../../core/acceptedWrites';
import type { createControllerPolls } from './controllerPolls';
import type { DeviceData } from './deviceData';
import { findOwnDevice } from './ownDevice';
import { createPoll } from './poll';
import { readLinks, readTopology } from './readLinks';
import { takeInDevices } from './takeInDevices';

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
  /** The refresh that reads the links and the topology as well. */
  let nextWithLinks = 0;

  const poll = createPoll(
    REFRESH_INTERVAL,
    () => {
      if (data.editors.size === 0) void getDevices();
    },
    lifetime,
  );

  /** Also settles when the request has failed: the devices stay as they were. */
  async function getDevices(): Promise<void> {
    if (data.editors.size > 0) throw new Error('User is interacting');
    const siteId = inject('agentService').getCurrentAgentID();
    if (siteId === undefined) throw new Error('Agent undefined');

    const { signal } = lifetime;
    const turn = refreshes++;
    const isWithLinks = turn >= nextWithLinks;
    if (isWithLinks) nextWithLinks = turn + REFRESHES_PER_LINK_LOAD;
    // Without them nothing seems to be plugged in, so what is missing comes with the next refresh.
    const missLinks = () => {
      if (!signal.aborted) nextWithLinks = 0;
    };
    const asked = beforeAsking();
    data.loading = true;
    poll.start();
    if (isWithLinks) {
      readTopology(data, siteId, signal).catch((error) => {
        logFailure('error retrieving the network topology', error);
        missLinks();
      });
    }
    let hasLinks = false;
    try {
      const [records, links] = await Promise.all([
        deviceHandler.getDevices(siteId, signal),
        isWithLinks ? readLinks(siteId, signal) : undefined,
        waitForTypes(),
      ]);
      inject('errorService').clear();
      data.error = false;
      // Reading thousands of records took a while: whoever pressed a key meanwhile comes first.
      await globalThis.scheduler?.yield();
      // Another site is open, a newer answer was faster, or an edit would be overwritten.
      if (signal.aborted || turn < latestTaken || data.editors.size > 0) return;
      latestTaken = turn;
      // What was plugged in elsewhere meanwhile is told by newer links.
      hasLinks = Boolean(links) && !isWrittenSince(asked, `links of site ${siteId}`);
      takeInDevices(records, { asked, isComplete: true, links: hasLinks ? links : undefined });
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
      if (isWithLinks && !hasLinks) missLinks();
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
      nextWithLinks = 0;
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
