/*
 * Offers three ways to name what is plugged into a port: press a device seen behind it, pick
 * another one in a popup, or add an unmanaged switch. The first two meet in one link function,
 * which hands the device to mapDevice; the third goes through addUnmanagedSwitch. Each way reports
 * success through the same callback.
 */
import { chooseInPopup } from '@/components/choosers/chooseInPopup';
import { Button } from '@/kit/Button';
import { CardHeading } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { addUnmanagedSwitch } from './addUnmanagedSwitch';
import { translate } from './interfaces.texts';
import { mapDevice, type PortPlace } from './manualLinks';
import { PortDeviceList } from './PortDeviceList';
import { type DeviceAtPort, readDevices } from './readPorts';

interface PortCandidatesProps {
  place: PortPlace;
  /** Seen behind the port. */
  devices: readonly DeviceAtPort[];
  /**
   * Called only once a link has been made, not when the user backs out.
   */
  onLinked: () => void;
}

/** Ways to say what is plugged in, where the network doesn't tell or is wrong. */
export function PortCandidates({ place, devices, onLinked }: PortCandidatesProps) {
  async function link(device: DeviceAtPort | undefined) {
    // A choice that found no device stops here, before anything is sent. A falsy result of
    // mapDevice leaves the candidates on screen so that another can be tried.
    if (device && (await mapDevice(place, device))) onLinked();
  }
  return (
    <section>
      <CardHeading
        Heading="h3"
        title={translate('DEVICE.INTERFACES.WHICH_ONE')}
        actions={
          devices.length > 0 && translate('DEVICE.INTERFACES.SEEN', { count: devices.length })
        }
      />
      {devices.length > 0 && (
        <PortDeviceList devices={devices} onChoose={(device) => void link(device)} />
      )}
      <div className="tvx-port-details__ways">
        <Button
          type="navigation"
          leftIcon={<SvgIcon iconName="search" size="small" />}
          onClick={async () => link(await chooseDevice(place))}
        >
          {translate('DEVICE.INTERFACES.ANOTHER')}
        </Button>
        <Button
          type="navigation"
          leftIcon={<SvgIcon iconName="plus" size="small" />}
          onClick={() => addUnmanagedSwitch(place, onLinked)}
        >
          {translate('DEVICE.INTERFACES.ADD_SWITCH')}
        </Button>
      </div>
    </section>
  );
}

/** Any other device of the site. */
async function chooseDevice({ hostId, number }: PortPlace): Promise<DeviceAtPort | undefined> {
  const ids = inject('deviceService').data.devices.map(({ id }) => id);
  // The host is taken out first, as a device can't be plugged into itself.
  const devices = readDevices(ids.filter((id) => id !== hostId));
  // Numeric order puts "Switch 2" before "Switch 10", which plain text order would reverse.
  devices.sort((a, b) => a.name.localeCompare(b.name, 'en', { numeric: true }));
  // The popup works with text values, so ids become strings here and are compared as strings again
  // below.
  const items = devices.map(({ id, name, address }) => ({
    value: String(id),
    title: address ? `${name} · ${address}` : name,
  }));
  const chosen = await chooseInPopup({
    title: translate('DEVICE.INTERFACES.CHOOSE', { number }),
    filterPlaceholder: translate('DEVICE.INTERFACES.FIND'),
    groups: [{ key: 'devices', items }],
  });
  // An answer that matches no id gives undefined, which link ignores.
  return devices.find(({ id }) => String(id) === chosen);
}
