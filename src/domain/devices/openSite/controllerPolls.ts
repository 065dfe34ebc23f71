/*
 * Keeps the nodes of a site's controllers current by polling for them while the site has such
 * controllers. Both kinds share one recipe, which joins a request with the function that takes its
 * answer into the shared data. After each refresh of the devices, follow looks for controllers
 * among them and switches each poll on or off.
 */
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import type { Renewable } from '@/platform/lifetime';
import { agentCresnetNodeHandler, agentZigbeeNodeHandler } from '@/requests/sites/siteLinkHandlers';
import { describeZigbeeNetworks, takeInCresnetNodes, takeInZigbeeNodes } from './controllerNodes';
import type { DeviceData } from './deviceData';
import { createPoll } from './poll';

const NODE_INTERVAL = 60_000;

/** Reads what hangs on a site's Zigbee and Cresnet controllers, for as long as it has such. */
export function createControllerPolls(data: DeviceData, lifetime: Renewable) {
  const pollOf = <Nodes>(
    kind: keyof DeviceData['nodesNews'],
    ask: (siteId: number, lifetime: AbortSignal) => Promise<Nodes>,
    takeIn: (data: DeviceData, nodes: Nodes) => void,
  ) => {
    /** The counter also grows after a failure: screens stop waiting then. */
    const read = async () => {
      // Held from before the request, so that the checks below concern this reading even if the
      // lifetime has another signal by then.
      const { signal } = lifetime;
      const siteId = inject('agentService').getCurrentAgentID();
      if (siteId === undefined) return;
      try {
        const nodes = await ask(siteId, signal);
        // The data object is emptied and reused, so a late answer must not be written into it.
        if (signal.aborted) return;
        takeIn(data, nodes);
        data.nodesNews[kind] = 'READ';
      } catch (error) {
        // Only nodes that were read before can be outdated; after a failed first reading the state
        // stays NOT_READ.
        if (!signal.aborted && data.nodesNews[kind] === 'READ') data.nodesNews[kind] = 'OUTDATED';
        throw error;
      } finally {
        // The name is put together from the kind, zigbee giving zigbeeDevicesUpdateCounter, so the
        // counters in DeviceData must keep this pattern.
        if (!signal.aborted) data[`${kind}DevicesUpdateCounter`].counter++;
      }
    };
    // Nobody awaits a polled reading, so its failure is logged here; direct callers of read get
    // the error themselves.
    const refresh = () =>
      void read().catch((error) => logFailure('Could not read the nodes of a controller', error));
    const poll = createPoll(NODE_INTERVAL, refresh, lifetime);
    return {
      read,
      follow(isWanted: boolean): void {
        if (!isWanted) poll.stop();
        else if (poll.start()) refresh();
      },
      stop: poll.stop,
    };
  };

  const zigbee = pollOf('zigbee', agentZigbeeNodeHandler.getNodes, takeInZigbeeNodes);
  const cresnet = pollOf('cresnet', agentCresnetNodeHandler.getNodes, takeInCresnetNodes);

  return {
    readZigbeeNodes: zigbee.read,
    readCresnetNodes: cresnet.read,
    /** After each refresh of the devices: controllers come and go with them. */
    follow(): void {
      const types = inject('internalTypeService');
      const zigbeeControllers = data.devices.filter((device) => device.is_zigbee_controller);
      const cresnetControllers = data.devices.filter(({ internal_type }) =>
        types.hasCresnetCapability(internal_type),
      );
      data.zigbeeController = zigbeeControllers.length > 0 ? zigbeeControllers : null;
      data.cresnetController = cresnetControllers.length > 0 ? cresnetControllers : null;
      zigbee.follow(zigbeeControllers.length > 0);
      cresnet.follow(cresnetControllers.length > 0);
      // A controller's name or sign-in state may have changed although its nodes were not read
      // again.
      describeZigbeeNetworks(data);
    },
    stop(): void {
      zigbee.stop();
      cresnet.stop();
    },
  };
}
