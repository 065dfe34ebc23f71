/*
 * Lays a power switch over the record of an outlet. Two Settling values share one clock, one for
 * the power and one for whether a switch is under way, and both commands set the two for the same
 * number of seconds.
 */
import type { OutletRecord } from '../../src/requests/devices/deviceRecord';
import { Settling } from './Settling';

const SECONDS_TO_SWITCH = 2;
const SECONDS_OFF = 5;

export interface SwitchedOutlet extends OutletRecord {
  setPower(power: 'ON' | 'OFF'): void;
  cycle(): void;
}

/** An outlet that can be turned off and on from afar. */
export function createSwitchedOutlet(
  record: OutletRecord,
  power: 'ON' | 'OFF',
  now: () => number,
): SwitchedOutlet {
  const current = new Settling(power, now);
  const isSwitching = new Settling(false, now);
  return {
    can_write: true,
    ...record,
    // Comes after the spread, so this accessor replaces any power in the record, whereas a
    // can_write in the record beats the default above.
    get power() {
      return current.current;
    },
    set power(value) {
      current.current = value;
    },
    get switching() {
      return isSwitching.current;
    },
    setPower(value) {
      isSwitching.become(false, true, SECONDS_TO_SWITCH);
      current.become(value, current.current, SECONDS_TO_SWITCH);
    },
    cycle() {
      isSwitching.become(false, true, SECONDS_OFF);
      current.become('ON', 'OFF', SECONDS_OFF);
    },
  };
}

export const isSwitched = (outlet: OutletRecord): outlet is SwitchedOutlet => 'setPower' in outlet;
