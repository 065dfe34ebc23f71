import { store } from '@/domain/core/store';

/**
 * What lies beyond the open site's own network is offered where its account and its collector allow it.
 * Cards name one of these as their `isShown`.
 */
const items = () => store.getState().device_list.items;

export const showsSubnets = (): boolean => Boolean(items().privateSubnetScan);
export const showsOutsideHosts = (): boolean => Boolean(items().externalHostnameIp);
export const showsCloudControllers = (): boolean => Boolean(items().devicesExternalServices);
