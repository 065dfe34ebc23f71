import { inject } from './injector';

let isOn = false;

/** The demo answers every request from files and never touches a real account. */
export function isDemo(): boolean {
  return isOn;
}

export function switchDemoOn(): void {
  isOn = true;
}

/** The switch that the demo's entry page leaves behind; it counts once. */
export function takeDemoSwitch(): boolean {
  const storage = inject('$localStorage');
  const isSet = storage.get('tarvex.demo', undefined, true) === 'true';
  storage.remove('tarvex.demo', true);
  return isSet;
}
