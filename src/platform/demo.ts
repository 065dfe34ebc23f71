import { inject } from './injector';

let isOn = false;

/** The demo answers every request from files and never touches a real account. */
export function isDemo(): boolean {
  return isOn;
}

export function switchDemoOn(): void {
  isOn = true;
}

const SWITCHES = ['tarvex.demo', 'saffron.demo'];

/** The switch that a demo's entry page leaves behind; it counts once. */
export function takeDemoSwitch(): boolean {
  const storage = inject('$localStorage');
  const isSet = SWITCHES.some((name) => storage.get(name, undefined, true) === 'true');
  for (const name of SWITCHES) storage.remove(name, true);
  return isSet;
}
