import { expect, it } from 'vitest';
import type { DeviceVariable } from '@/requests/devices/deviceMonitoringHandlers';
import { accessPointStatistics } from './accessPointStatistics';

const read = (...variables: [uid: string, last_value: string, unit?: string][]) =>
  accessPointStatistics(
    variables.map(([uid, last_value, unit]) => ({ uid, last_value, ...(unit && { unit }) })),
  );

it.each<[string, Parameters<typeof read>[0], object]>([
  ['the processor', ['cpu_load@os', '12'], { cpu: '12' }],
  [
    'memory in kilobytes',
    ['ram', '1000,250', 'KBytes'],
    { ram: { total: 1_000_000, available: 250_000, usedPerc: '75' } },
  ],
  [
    'memory in bytes',
    ['ram', '1000,250'],
    { ram: { total: 1000, available: 250, usedPerc: '75' } },
  ],
  [
    'no share of no memory',
    ['ram', '0,0'],
    { ram: { total: 0, available: 0, usedPerc: undefined } },
  ],
  ['what was received in all', ['total_rx_B', '7'], { total: { rx: 7 } }],
  ['no total of bits', ['total_rx_b', '7'], { total: {} }],
  ['the bytes of a radio', ['radio-WIFI0-tx_B', '9'], { radios: { wifi0: { tx: 9 } } }],
  ['no bytes at all', ['radio-0-rx_B', '0'], { radios: { 0: { rx: undefined } } }],
  ['packets', ['wlan-ath0-rx_pkts', '5'], { wlan: { ath0: { rx_packets: '5' } } }],
  ['errors', ['wlan-ath0-tx-errors', '2'], { wlan: { ath0: { tx_packets_errors: '2' } } }],
  ['no interface without a counter', ['wlan-ath0', '2'], { wlan: {} }],
])('tells %s', (_, variable, expected) => {
  expect(read(variable)).toMatchObject(expected);
});

it('goes on after a broken variable', () => {
  const broken = [null, {}] as unknown as DeviceVariable[];
  expect(accessPointStatistics([...broken, { uid: 'cpu', last_value: '7' }]).cpu).toBe('7');
});

it('takes only metrics that it knows, as they are written', () => {
  expect(read(['CPU@os', '12'])).toEqual(read());
});

it('joins the counters of an interface', () => {
  const { wlan } = read(['wlan-ath0-rx_pkts', '5'], ['wlan-ath0-tx_pkts', '6']);
  expect(wlan).toEqual({ ath0: { rx_packets: '5', tx_packets: '6' } });
});

it('leaves all other objects alone, whatever an interface is called', () => {
  read(['wlan-__proto__-rx_pkts', '5']);
  expect('rx_packets' in {}).toBe(false);
});
