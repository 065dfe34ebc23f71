/*
 * Takes a switch down under a clock that the test moves by hand, and reads its ports and their
 * history over the service's own routes. The service reads the same variable through now, so the
 * order of clock steps and timeline calls decides what is expected.
 */
import { expect, it } from 'vitest';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';

const SITE = 107_001;
const CORE = 20_005;
const MINUTE = 60_000;

it('the ports of a switch that fails carry nothing from that minute on', async () => {
  let time = Date.parse('2026-05-12T10:02:00Z');
  const service = createSampleService({ sites: 1, now: () => time });
  const ask = await askAs(service, 'owner');
  const { devices, timeline } = service.records;
  const core = devices.of(SITE).get(CORE);
  if (!core) throw new Error('There is no such switch');
  timeline.bringBack(core);
  const read = async (path: string) => (await ask(`71001/agent/${SITE}/device/${path}`)).body;
  const uplink = async () => (await read(`${CORE}/interface`))[1];
  time += MINUTE;
  expect(await uplink()).toMatchObject({ operational_status: 'up', in_octets: expect.any(Number) });
  expect((await uplink()).in_octets).toBeGreaterThan(1_000_000);

  timeline.takeDown(core);
  time += MINUTE;
  expect(await uplink()).toMatchObject({ operational_status: 'down', in_octets: 0, out_octets: 0 });
  const period = `from=${time / 1000 - 3600}&to=${time / 1000}`;
  const { time: times, interfaces } = await read(`${CORE}/interface/history?ids=2&${period}`);
  const series = Object.values<number[]>(interfaces[2]);
  // Six is the number of fields in PortTraffic; gaps must not make a series shorter than the
  // times.
  expect(series.map(({ length }) => length)).toEqual(Array(6).fill(times.length));
  // Nobody can read a switch that is away.
  expect(interfaces[2].in_octets.at(-1)).toBeNull();
  // The switch went down at 10:03 and readings lie five minutes apart, so the last but one is from
  // 10:00, when it still worked.
  expect(interfaces[2].in_octets.at(-2)).toBeGreaterThan(0);
});
