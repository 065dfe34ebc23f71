import { describe, expect, it } from 'vitest';
import type { PluggedIn } from '@/domain/devices/outlets/outlets';
import type { TopologyLink } from '@/requests/devices/linkRecord';
import { connectionsOf } from './deviceConnections';
import { poeUsage } from './poeUsage';
import { radioBand } from './radioBand';

it.each([
  [6, '2.4 GHz'],
  ['14', '2.4 GHz'],
  [36, '5 GHz'],
  [165, '5 GHz'],
  ['36/40', '2.4 GHz/5 GHz'],
  [0, undefined],
  [15, undefined],
  [200, undefined],
  [undefined, undefined],
])('the channel %s belongs to %s', (channel, band) => {
  expect(radioBand(channel)).toBe(band);
});

it.each([
  [370, 185.2, 51, false],
  [370, 370, 100, true],
  [370, 0, 0, false],
])('of %d W, %d W are %d %%', (budget, consumption, percentage, isExceeded) => {
  const port = { id: '1', type: 'POE', details: { power_consumption: consumption * 1000 } };
  const other = { id: '2', type: 'ETHERNET', details: { power_consumption: 9000 } };
  const details = { max_power: budget * 1000 };
  const usage = poeUsage({ details, outlet: { 1: port, 2: other } });
  expect(usage).toEqual({ budget, consumption, percentage, isExceeded });
});

describe('what a device hangs on', () => {
  const host = (id: number, name: string, isOnline = true) => ({
    id,
    agent_id: 1,
    isDummy: false,
    enriched_name: name,
    isOnline,
    internal_type: id,
    outlet: {
      7: {
        id: '7',
        type: 'POE',
        name: 'Port 7',
        power: 'ON' as const,
        isOn: true,
        details: { if_index: 107 },
      },
    },
  });
  const hosts = [host(11, 'Core switch'), host(12, 'Lobby', false), host(13, 'Matrix')];
  const plug = (device_id: number, type: string, more: Partial<PluggedIn> = {}): PluggedIn => ({
    device_id,
    outlet_id: '1',
    outlet: { id: '1', type, name: 'Staff' },
    ...more,
  });
  const connections = (plugged: PluggedIn[], topology: TopologyLink[] = []) =>
    connectionsOf({
      plugged,
      topology,
      findHost: (id) => hosts.find((one) => one.id === id),
      isAvController: (type) => type === 13,
    });

  it('comes in one order, with the present state of the port', () => {
    const known = connections([
      plug(13, 'AV_CONTROLLER'),
      plug(11, 'AV_CONTROLLER'),
      plug(99, 'ETHERNET'),
      plug(12, 'POWER', { outlet: { id: '1', type: 'POWER', power: 'ON', isOn: true } }),
      plug(11, 'POE', { outlet_id: '7' }),
    ]);
    expect(known.map(({ kind, host, port, isOn }) => [kind, host.name, port, isOn])).toEqual([
      ['network', 'Core switch', 'Port 7', true],
      // It is away, so nobody knows whether it still gives power.
      ['power', 'Lobby', undefined, undefined],
      ['control', 'Matrix', 'Staff', undefined],
    ]);
  });

  it('follows the topology where the links tell nothing, and names each host once', () => {
    const link = (host_device_id: number, type: string, more: Partial<TopologyLink> = {}) => ({
      host_device_id,
      attached_device_id: 5,
      outlet: { type, snmp_if_index: 107 },
      ...more,
    });
    expect(connections([], [link(11, 'POE')])).toMatchObject([{ port: 'Port 7', isPoe: true }]);
    const radio = link(12, 'WIFI', { details: { channel: 36, traffic: '4 Mbps' } });
    expect(connections([plug(12, 'WIFI')], [radio])).toMatchObject([
      {
        port: 'Staff',
        radio: { band: '5 GHz', channel: 36 },
        traffic: '4 Mbps',
        host: { isDown: true },
      },
    ]);
  });
});
