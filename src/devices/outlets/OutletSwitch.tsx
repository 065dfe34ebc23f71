/*
 * Draws the switch of one outlet and sends the wanted state to the outlet service. `canSwitch`
 * decides whether it can be used: true enables it, while a text key disables it and gives the
 * hint. For a locked host that hint is a link to unlocking.
 */
import { useState } from 'react';
import '@/domain/core/entities.texts';
import { SwitchField } from '@/kit/form/SwitchField';
import { Label } from '@/kit/Label';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import { askToUnlock } from '../access/askToUnlock';
import { canSwitch, devicesOn, outletName } from './outletControl';
import { translate } from './outlets.texts';

interface OutletSwitchProps {
  hostId: number;
  outletId: string;
  /** What hangs on it, where that is one device. */
  deviceId?: number | undefined;
  label: string;
}

/** Turns an outlet off and on: a socket, or a port that gives power over its network cable. */
export function OutletSwitch({ hostId, outletId, deviceId, label }: OutletSwitchProps) {
  // What was powered a moment ago may still be on its way out.
  const [isSwitchedOff, setSwitchedOff] = useState(false);
  const outlet = useLive(() => {
    // Called below without its service, so `getDevice` must not depend on `this`.
    const { getDevice } = inject('deviceService');
    const host = getDevice(hostId);
    const outlet = host?.outlet[outletId];
    if (!host || !outlet) return undefined;
    // The plugged device has a say in the right to switch, except after switching off here: its
    // last known state may then be out of date.
    const plugged = deviceId === undefined || isSwitchedOff ? undefined : getDevice(deviceId);
    return {
      name: outletName(outlet),
      hostName: host.enriched_name,
      names: devicesOn(outlet).map(({ enriched_name }) => enriched_name),
      isOn: outlet.isOn ?? false,
      right: canSwitch(host, outlet, plugged),
    };
  });
  if (!outlet) return null;
  const { name, hostName, names, isOn, right } = outlet;

  // Turning on goes straight to the service, turning off asks first, and a refusal sends nothing.
  // The flag is set after the request, so a failed one leaves it unchanged and the error passes on
  // to the field.
  async function switchPower(isWanted: boolean) {
    if (!isWanted && !(await isSure(name, names))) return;
    await inject('outletService').setOutletPower(hostId, outletId, isWanted ? 'ON' : 'OFF');
    setSwitchedOff(!isWanted);
  }

  return (
    <SwitchField
      label={label}
      hint={right !== true && <WhyNot right={right} hostId={hostId} hostName={hostName} />}
      value={isOn}
      disabled={right !== true}
      failed="OUTLET.NOT_SWITCHED"
      onChange={switchPower}
    />
  );
}

interface WhyNotProps {
  right: TextKey;
  hostId: number;
  hostName: string;
}

/** The reason, or the way to do something about it. */
function WhyNot({ right, hostId, hostName }: WhyNotProps) {
  // Other refusals are text keys and are shown as plain words.
  if (right !== 'OUTLET.RIGHTS.HOST_LOCKED') return translate(right);
  return (
    <Label isLink onClick={() => askToUnlock(hostId)}>
      {translate('OUTLET.UNLOCK_HOST', { name: hostName })}
    </Label>
  );
}

/**
 * Names the devices on the outlet, so that people see what will lose its power before they agree.
 */
const isSure = (name: string, names: readonly string[]) =>
  tvxPopup.confirm({
    type: 'negative',
    title: translate('OUTLET.SWITCH_OFF', { name }),
    subTitle: translate('OUTLET.SWITCH_OFF_HINT', { names }),
    okText: translate('OUTLET.SWITCH_OFF_NOW'),
    okType: 'tvx-destructive',
  });
