import type { Device } from '../devices/devices.records';
import { portsOf } from './portTraffic';

/** The service tells a stack as one device with the ports of all its switches. */
const STACK = 20_019;
const PORTS_OF_A_MEMBER = 12;

export const deviceFields = (device: Device): object => {
  for (const [place, port] of device.id === STACK ? portsOf(device).entries() : []) {
    const member = Math.floor(place / PORTS_OF_A_MEMBER) + 1;
    port.name = `Port ${member}/${(place % PORTS_OF_A_MEMBER) + 1}`;
    if (port.details) port.details.stack_index = member;
  }
  return {};
};
