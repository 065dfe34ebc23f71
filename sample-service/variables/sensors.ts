/*
 * Builds the sensor list of a management board: six sensors that follow a measure, then two rows
 * that stay the same. `listed` numbers them by position, so a sensor put in between shifts the
 * paths of those after it.
 */
import type { Measure } from '../timeline/measures';
import { type Follow, listed, type Readings } from './reading';

const SENSORS: readonly (Omit<Measure, 'rhythm'> & { type: string })[] = [
  { name: 'Inlet Temp', type: 'Temperature', low: 19, high: 26 },
  { name: 'CPU1 Temp', type: 'Temperature', low: 38, high: 71 },
  { name: 'Fan 1', type: 'Fan', low: 3200, high: 7400 },
  { name: 'Fan 2', type: 'Fan', low: 3200, high: 7400 },
  { name: 'PSU 1 Input', type: 'Voltage', low: 226, high: 234 },
  { name: 'System Board Power', type: 'Power', low: 110, high: 260 },
];

/** What the management board of a server feels. */
export const hardwareSensors = (follow: Follow): Readings =>
  listed([
    ...SENSORS.map(({ type, ...measure }) => {
      // `type` is split off because it belongs to the reading only; name, low and high go on as
      // the measure.
      const read = follow({ ...measure, rhythm: 'WORK' });
      return {
        name: measure.name,
        status: 'OK',
        // As a function that returns a number it gets a full history, while the fixed rows below
        // get none.
        reading: (at: number) => Math.round(read(at)),
        type,
      };
    }),
    { name: 'Chassis Intrusion', status: 'OK', reading: 'Closed', type: 'Intrusion' },
    { name: 'PSU 2 Status', status: 'Absent', reading: '', type: 'Power Supply' },
  ]);
