/*
 * Draws one outlet as a card: its power controls, the devices linked to it, and buttons to link,
 * rename and unlink. The card gets two ids and reads the outlet through the device service, so
 * what it shows follows the service and not its parent. The buttons pass the same ids on to the
 * actions and wait for no result.
 */
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { editOutletName } from './editOutletName';
import { OutletControls } from './OutletControls';
import { devicesOn, outletName } from './outletControl';
import { translate } from './outlets.texts';
import { addDeviceToOutlet } from './PlugSelector';
import { removeOutlet, unlinkDevice } from './unlinkDevices';

interface OutletCardProps {
  hostId: number;
  outletId: string;
}

/** One outlet with its power and what hangs on it. */
export function OutletCard({ hostId, outletId }: OutletCardProps) {
  const shown = useLive(() => {
    const outlet = inject('deviceService').getDevice(hostId)?.outlet[outletId];
    // Takes out just the values that are drawn. A device counts as offline only when `isOnline` is
    // exactly false, so one with an unknown state gets no such note.
    return (
      outlet && {
        name: outletName(outlet),
        devices: devicesOn(outlet).map(({ id, agent_id, isDummy, enriched_name, isOnline }) => ({
          target: { id, agent_id, isDummy },
          name: enriched_name,
          isOffline: isOnline === false,
        })),
      }
    );
  });
  // Covers a host that is not known as well as an outlet that it does not have.
  if (!shown) return null;
  const { name, devices } = shown;
  // The number of devices decides what is offered. None gives a notice, one gets its own unlink
  // button, and from two on a button for all of them is added. The selector is also told whether
  // something is linked already, which changes its title.
  return (
    <Card flexDirection="column" p="md" className="tvx-outlet">
      <OutletControls hostId={hostId} outletId={outletId} label={name} />
      {devices.length === 0 && (
        <p className="tvx-outlet__nothing">{translate('OUTLET.LINK.NOTHING')}</p>
      )}
      {devices.map((device) => (
        <div key={device.target.id} className="tvx-outlet__device">
          <StateLink {...deviceLink(device.target)}>{device.name}</StateLink>
          {device.isOffline && <small>{translate('KIT.OFFLINE')}</small>}
          <Button
            type="option"
            height="small"
            aria-label={translate('OUTLET.LINK.UNLINK', { name: device.name })}
            onClick={() => void unlinkDevice(device.target.id, hostId, outletId)}
          >
            <SvgIcon iconName="unlink" />
          </Button>
        </div>
      ))}
      <div className="tvx-outlet__buttons">
        <Button
          height="small"
          onClick={() => addDeviceToOutlet(hostId, outletId, devices.length > 0)}
        >
          {translate('OUTLET.LINK.ADD')}
        </Button>
        <Button height="small" onClick={() => editOutletName(hostId, outletId)}>
          {translate('OUTLET.RENAME')}
        </Button>
        {devices.length > 1 && (
          <Button height="small" onClick={() => void removeOutlet(hostId, outletId)}>
            {translate('OUTLET.LINK.UNLINK_ALL')}
          </Button>
        )}
      </div>
    </Card>
  );
}
