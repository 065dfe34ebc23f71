import type { StateService } from '@uirouter/core';
import { deviceLink } from '@/components/deviceLink';
import { inject } from '@/platform/injector';
import { INTERNET } from './mapRecords';

/** The screen of what was tapped, by the id of its node or link. */
export function openFromMap(states: StateService, id: string): void {
  if (id === '') return;
  if (id === INTERNET) {
    states.go('app.agent.network_info', { display_interface_info: false });
    return;
  }
  if (id.includes('>')) {
    states.go('app.agent.network_topology.panel', { link: id });
    return;
  }
  const device = inject('deviceService').getDevice(id);
  if (!device) return;
  const { to, params } = deviceLink(device);
  states.go(to, params);
}
