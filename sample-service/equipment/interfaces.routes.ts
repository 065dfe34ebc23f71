/*
 * Answers with one entry for each network port of a device, worked out anew at each request from
 * the links, the status of the attached devices and the timeline.
 */
import type { AddRoutes } from '../core/routes';
import { attachedTo } from './links.records';

/** The ports of a switch, as it tells them over SNMP. */
export const addRoutes: AddRoutes = ({ device, world }) => {
  const { devices, links, timeline } = world.records;

  device.get('/interface', (c) => {
    const { agent_id, outlet } = c.var.device;
    const isUp = (id: number) => devices.of(agent_id).get(id)?.status === 'ONLINE';
    const ports = outlet.filter(({ type }) => type === 'POE' || type === 'ETHERNET');
    return c.json(
      ports.map((port) => {
        // A port is up as soon as one of these is online. With nothing plugged in it is down and
        // its traffic is 0.
        const plugged = attachedTo(links.get(agent_id), port);
        // Adds up the attached devices; one without a value at this time counts as 0.
        const traffic = (name: string) =>
          plugged.reduce(
            (sum, id) =>
              sum +
              (timeline.valueOf({ id, agent_id }, { name, low: 2, high: 90, rhythm: 'WORK' }) ?? 0),
            0,
          );
        return {
          if_index: port.details?.if_index,
          port_number: `1/0/${port.id}`,
          name: port.name,
          admin_status: 'up',
          operational_status: plugged.some(isUp) ? 'up' : 'down',
          high_speed: 1000,
          in_octets: traffic('in'),
          out_octets: traffic('out'),
        };
      }),
    );
  });
};
