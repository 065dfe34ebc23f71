/*
 * Shows a switch for each zone that switchableZones lets through, in the order it gives. The
 * selector cuts the device down to what the card draws, and a switch writes through outletService
 * with the ids of device and zone. The value of a switch is read from the device; no state is kept
 * here.
 */
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { canControl } from '../controls/controlRights';
import { translate } from '../panels.texts';
import { playedBy, switchableZones } from './switchableZones';

/** The parts of a building that a receiver plays for, each with its own switch. */
export function OnkyoZones() {
  const { deviceId } = useDeviceHost();
  // Gaps are filled here: a zone without a name shows its id, and one whose isOn is not known
  // counts as off.
  const device = useDevice((device) => ({
    right: canControl(device),
    zones: switchableZones(device).map((zone) => ({
      id: zone.id,
      name: zone.name ?? zone.id,
      isOn: zone.isOn ?? false,
      input: playedBy(zone),
    })),
  }));
  if (!device) return null;
  // The right is either true or the text key of a reason. A key is truthy too, so it has to be
  // compared with true.
  const { right, zones } = device;
  return (
    <TitledCard
      title={translate('DEVICE.DETAILS.ONKYO.ZONES')}
      hint={
        zones.length === 0
          ? translate('DEVICE.DETAILS.ONKYO.NO_ZONES')
          : right !== true && translate(right)
      }
    >
      <ul>
        {zones.map(({ id, name, isOn, input }) => (
          <li key={id} className="tvx-card-row">
            <SwitchField
              label={name}
              hint={isOn && input && translate('DEVICE.DETAILS.ONKYO.PLAYS', { input })}
              value={isOn}
              disabled={right !== true}
              failed="DEVICE.DETAILS.ONKYO.NOT_SWITCHED"
              onChange={(isWanted) =>
                inject('outletService').setOutletPower(deviceId, id, isWanted ? 'ON' : 'OFF')
              }
            />
          </li>
        ))}
      </ul>
    </TitledCard>
  );
}
