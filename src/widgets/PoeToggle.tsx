/*
 * Shows a switch for the power of one port and writes its changes through the outlet service. The
 * state is read live from the device service; a port that isn't known there shows nothing. Cutting
 * the power needs a confirmation, giving it doesn't.
 */
import { useState } from 'react';
import { canSwitch, contradictsItself } from '@/entities/device/devicePoe';
import { SwitchField } from '@/kit/form/SwitchField';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';

interface PoeToggleProps {
  /** The switch. */
  hostId: number;
  /** Its port. */
  outletId: string;
  /** What hangs on it, where that is one device. */
  deviceId?: number;
}

/**
 * Gives host and outlet together or neither, so callers need a single check.
 */
const portOf = (hostId: number, outletId: string) => {
  const host = inject('deviceService').getDevice(hostId);
  const outlet = host?.outlet[outletId];
  return host && outlet && { host, outlet };
};

/** Switches the power that a port gives over its network cable. */
export function PoeToggle({ hostId, outletId, deviceId }: PoeToggleProps) {
  // What was powered a moment ago may still be on its way out.
  const [isSwitchedOff, setSwitchedOff] = useState(false);
  // A device whose state contradicts the port blocks the switch, unless this switch has just cut
  // its power. Without a device there is nothing to contradict.
  const port = useLive(() => {
    const known = portOf(hostId, outletId);
    const device = deviceId && inject('deviceService').getDevice(deviceId);
    const isClear = !device || isSwitchedOff || !(known && contradictsItself(known.outlet, device));
    return known && { isOn: known.outlet.isOn ?? false, canSwitch: canSwitch(known) && isClear };
  });

  async function switchPower(isOn: boolean) {
    // Looks the port up again, as it may have gone since the last render.
    const known = portOf(hostId, outletId);
    if (!known || !(isOn || (await isSure(known.outlet.name ?? outletId)))) return;
    await inject('outletService').setOutletPower(hostId, outletId, isOn ? 'ON' : 'OFF');
    // Reached only if the write didn't throw. It lifts the block, so that power can be given back
    // at once.
    setSwitchedOff(!isOn);
  }

  return (
    port && (
      <SwitchField
        label={translate('POE.LABEL')}
        value={port.isOn}
        disabled={!port.canSwitch}
        failed="POE.NOT_SWITCHED"
        onChange={switchPower}
      />
    )
  );
}

/**
 * Can stand below its user: it is called on a click, after the module has been evaluated.
 */
const isSure = (port: string) =>
  tvxPopup.confirm({
    type: 'negative',
    title: translate('POE.SWITCH_OFF', { port }),
    subTitle: translate('POE.SWITCH_OFF_HINT'),
    okText: translate('POE.SWITCH_OFF_NOW'),
    okType: 'tvx-destructive',
  });
