import { inject } from './injector';

let isOn = false;

/** The demo answers every request on the page itself and never touches a real account. */
export function isDemo(): boolean {
  return isOn;
}

export function switchDemoOn(): void {
  isOn = true;
}

export const DEMO_SWITCH = 'tarvex.demo';
const SWITCHES = [DEMO_SWITCH, 'saffron.demo'];

/** The switch that a demo's entry page leaves behind; it counts once. */
export function takeDemoSwitch(): boolean {
  const storage = inject('$localStorage');
  const isSet = SWITCHES.some((name) => storage.get(name, undefined, true) === 'true');
  for (const name of SWITCHES) storage.remove(name, true);
  return isSet;
}
