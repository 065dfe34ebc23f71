import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { ServiceName } from './cloudConnection';

const MAKERS: [RegExp, ServiceName][] = [
  [/meraki/i, 'cisco-meraki'],
  [/ubiquiti|unifi/i, 'unifi'],
];

/** Which cloud a device stands for on the network of the site; most stand for none. */
export function serviceOfDevice({ internal_type, enriched_vendor }: Device) {
  if (!inject('internalTypeService').isCloudController(internal_type)) return undefined;
  return MAKERS.find(([maker]) => maker.test(enriched_vendor.name))?.[1];
}
