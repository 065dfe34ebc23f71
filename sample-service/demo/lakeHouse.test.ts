/*
 * Builds the demo service and checks that its first site uses fewer sensors than its limit, so at
 * least one can be added.
 */
import { expect, test } from 'vitest';
import { createSampleService } from '../service';
import { sensorLimitOf } from '../sites/limitSensors';

test('the house of the demo has room for the sensors that people try to add', () => {
  const [house] = createSampleService({ isDemo: true }).records.sites.values();
  if (!house) throw new Error('There is no house');
  expect(house.counters.usage.sensor).toBeLessThan(sensorLimitOf(house));
});
