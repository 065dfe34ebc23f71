/*
 * Passes requests about Cresnet nodes on to their handler, with the id of the site that is open at
 * the time of the call.
 */
import { inject } from '@/platform/injector';
import { agentCresnetNodeHandler } from '@/requests/sites/siteLinkHandlers';

declare module '@/platform/injector' {
  interface Services {
    cresnetDeviceService: typeof cresnetDeviceService;
  }
}

const siteId = (): number => {
  const site = inject('agentService').getCurrentAgent();
  if (!site) throw new Error('No site is open');
  return site.id;
};

/** What hangs on the Cresnet controllers of the open site. */
export const cresnetDeviceService = {
  // Without an open site this throws at once instead of returning a rejected promise.
  getCresnetDevices: () => agentCresnetNodeHandler.getNodes(siteId()),
  rebootCresnetDevice: (controllerId: number, address: string) =>
    agentCresnetNodeHandler.rebootController(siteId(), controllerId, address),
};
