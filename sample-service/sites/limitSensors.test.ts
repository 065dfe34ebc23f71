/*
 * Checks the sensor limit over the routes of a small sample service: a full site refuses a sensor,
 * and takes the same one after another was deleted.
 */
import { expect, it } from 'vitest';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';
import { sensorLimitOf } from './limitSensors';

const [CLINIC, HOTEL] = [107_001, 107_003];

it('a site takes as many sensors as it may have', async () => {
  // Three is the least that makes HOTEL, at index 2, an owned site and not one of the appended
  // ones.
  const service = createSampleService({ sites: 3 });
  const { devices, sites, tcp_sensors } = service.records;
  const freeOn = (id: number) => {
    const site = sites.get(id);
    return site && sensorLimitOf(site) - site.counters.usage.sensor;
  };
  expect(freeOn(CLINIC)).toBeGreaterThan(20);
  expect(freeOn(HOTEL)).toBe(0);

  const owner = await askAs(service, 'owner');
  // The device needs a sensor already, as one is deleted below.
  const watched = [...devices.of(HOTEL).values()].find((one) => tcp_sensors.get(one).size > 0);
  const path = `71001/agent/${HOTEL}/device/${watched?.id}/tcp-service`;
  const add = () => owner(path, { body: { service_id: 1, port: 4711 } });
  expect(await add()).toMatchObject({
    status: 403,
    body: { error: { code: 'SENSOR_LIMIT_EXCEEDED' } },
  });
  await owner(`${path}/1`, { method: 'DELETE' });
  expect((await add()).status).toBe(201);
});
