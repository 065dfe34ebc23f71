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

export function canSwitch({ host, outlet }: Omit<PoePort, 'host'> & { host: Switch }): boolean {
  return Boolean(
    host.isOnline &&
      host.isAuthenticatedForGenericPurpose &&
      outlet?.isOn !== undefined &&
      !outlet.switching &&
      outlet.can_write,
  );
}
