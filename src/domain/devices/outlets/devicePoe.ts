import { canSwitchOutlet } from './outletRights';
import type { Outlet } from './outlets';

/** A port of a switch that the device hangs on. */
interface PoePort {
  outlet?: Outlet | undefined;
  host: Switch & { isPoeSwitch: boolean };
}

interface Switch {
  isOnline?: boolean | null | undefined;
  isAuthenticatedForGenericPurpose: boolean;
}

export interface PoeControl {
  poeOnOffVisible: boolean;
  poeOnOffDisabled: boolean;
}

/** One port that can be switched is enough. */
export function poeControl(ports: PoePort[], mayAct: boolean): PoeControl {
  return {
    poeOnOffVisible:
      mayAct && ports.some(({ host, outlet }) => host.isPoeSwitch && outlet?.type === 'POE'),
    poeOnOffDisabled: !ports.some(canSwitch),
  };
}

/** Watts that a port gives away; undefined when nobody measures it. */
export function consumptionOf({ details }: Pick<Outlet, 'details'>): number | undefined {
  const { power_consumption: milliwatts } = details ?? {};
  return typeof milliwatts === 'number' ? milliwatts / 1000 : undefined;
}

/**
 * The port says one thing and its consumption another, so that nobody knows what a press on its switch
 * would do. `device` is what hangs on it.
 */
export function contradictsItself(port: Outlet, device: Pick<Switch, 'isOnline'>): boolean {
  const isDrawing = Boolean(consumptionOf(port));
  return device.isOnline ? port.isOn !== isDrawing : Boolean(port.isOn) && isDrawing;
}

function canSwitch({ host, outlet }: PoePort): boolean {
  const { isOnline, isAuthenticatedForGenericPurpose: isUnlocked } = host;
  return canSwitchOutlet({ isOnline, isUnlocked }, outlet) === true;
}
