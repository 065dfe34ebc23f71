/*
 * Answers with the counters of an access point or a controller. They are worked out from the
 * device's id, its outlets and when it was last heard of, and nothing is stored, so they stand
 * still while the device is silent.
 */
import type { World } from '../core/records';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';

interface Counter {
  uid: string;
  last_value: string;
  unit: string;
}

/** What access points and their controllers count. */
export const addRoutes: AddRoutes = ({ device, world }) => {
  device.get('/variable', (c) => c.json(countersOf(c.var.device, world)));
};

/**
 * Values go out as text, numbers too, and cpu_usage becomes `cpu_usage@statistics`.
 */
const counter = (uid: string, value: number | string, unit = ''): Counter => ({
  uid: `${uid}@statistics`,
  last_value: String(value),
  unit,
});

function countersOf(device: Device, { records }: World): Counter[] {
  const radios = device.outlet.filter(({ type }) => type === 'RADIO').map(({ id }) => id);
  const isController = device.outlet.some(({ type }) => type === 'RADIO_PROPERTY');
  if (radios.length === 0 && !isController) return [];
  // Minutes up to the last contact, starting again from 0 after 500,000, which is about 347 days.
  const minutes = Math.floor(records.timeline.lastHeardOf(device) / 60_000) % 500_000;
  // Device 9 has a remainder of 2 and so receives 980,000 bytes a minute.
  const total = minutes * (900_000 + (device.id % 7) * 40_000);
  return [
    counter('cpu_usage', 12 + (device.id % 40), '%'),
    counter('ram_total_free', '262144,98304', 'KBytes'),
    counter('total_rx_B', total, 'B'),
    counter('total_tx_B', total * 3, 'B'),
    ...radios.flatMap((id, index) => [
      counter(`radio-${id}-rx_B`, Math.round(total / (index + 2)), 'B'),
      counter(`radio-${id}-tx_B`, Math.round((total * 3) / (index + 2)), 'B'),
      counter(`wlan-ath${id}-rx_pkts`, minutes * 800),
      counter(`wlan-ath${id}-tx_pkts`, minutes * 2100),
      counter(`wlan-ath${id}-rx-errors`, index * 3),
      counter(`wlan-ath${id}-tx-errors`, index * 17),
    ]),
  ];
}
