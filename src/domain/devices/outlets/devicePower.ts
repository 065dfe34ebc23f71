import { canSwitchOutlet, isOnlyCycled } from './outletRights';
import type { Outlet, PluggedIn } from './outlets';

/** What a smart plug tells about itself and its outlets. */
interface SmartPlug {
  isOnline?: boolean | null | undefined;
  isAuthenticated: boolean;
  outlet?: Record<string, Outlet>;
}

/** A device on an outlet of a smart plug. */
export interface Powering {
  link: Pick<PluggedIn, 'outlet_id' | 'outlet'>;
  plug: SmartPlug;
}

/** A control works as soon as one of the outlets that power the device can do it. */
export function outletControls(powering: Powering[]) {
  return {
    powerVisible: powering.some(({ link }) => !isOnlyCycled(link.outlet)),
    isDisabled: !powering.some(allowsReboot),
    powerDisabled: !powering.some(allowsPower),
  };
}

const outletOf = ({ link, plug }: Powering) => plug.outlet?.[link.outlet_id];
const isReady = ({ plug }: Powering) => Boolean(plug.isOnline && plug.isAuthenticated);

function allowsReboot(powering: Powering): boolean {
  const outlet = outletOf(powering);
  return (
    isOnlyCycled(powering.link.outlet) ||
    (isReady(powering) && outlet?.isOn === true && !outlet.switching)
  );
}

function allowsPower(powering: Powering): boolean {
  const { isOnline, isAuthenticated: isUnlocked } = powering.plug;
  return canSwitchOutlet({ isOnline, isUnlocked }, outletOf(powering)) === true;
}
