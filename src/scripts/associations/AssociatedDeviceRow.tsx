/*
 * Draws one device that a script runs on, with a button that takes the script away and a link to
 * the device's driver tab. The row does not take itself off the list: it goes when its association
 * leaves the list of the panel around it. Following the link closes that panel, while removing
 * leaves it open.
 */
import type { MouseEvent } from 'react';
import { useWrite } from '@/api/useWrite';
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { tellBlacklisted } from '@/devices/row/tellBlacklisted';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { type FoundDevice, nameWithSite } from '../foundDevices';
import { translate } from '../scripts.texts';
import type { DriverAssociation } from './driverAssociation';
import { confirmRemoval, removeScript } from './removeScript';
import './AssociatedDeviceRow.css';

interface AssociatedDeviceRowProps {
  driverName: string;
  association: DriverAssociation;
  device: FoundDevice;
  closeSidePanel: () => void;
}

/** A device that the script runs on: the way to what it reads there, and to take it away. */
export function AssociatedDeviceRow({
  driverName,
  association,
  device,
  closeSidePanel,
}: AssociatedDeviceRowProps) {
  // Unlike the row in the dialog for adding, this one does not ask for `showsRefusal` and has no
  // place of its own for a refusal.
  const removing = useWrite(removeScript, { failed: 'SCRIPTS.NOT_REMOVED' });
  const { to, params } = deviceLink(device);

  // For an ignored device the link is stopped and the user is told why, with the panel still open.
  // For others the event is left alone, so that the link does its work.
  function follow(event: MouseEvent): void {
    if (!device.isIgnored) {
      closeSidePanel();
      return;
    }
    event.preventDefault();
    tellBlacklisted();
  }

  return (
    <li data-testid="device-item-row" className="tvx-associated-device">
      <Button
        data-testid="open-remove-association-popup"
        type="navigation"
        height="small"
        variant="negative"
        aria-label={translate('SCRIPTS.TAKE_FROM', { name: device.name })}
        loading={removing.isBusy}
        onClick={async () => {
          // The button shows as loading during the write, not while the question is open.
          if (await confirmRemoval(driverName, nameWithSite(device)))
            await removing.run(association);
        }}
      >
        <SvgIcon iconName="close" />
      </Button>
      <SvgIcon iconName={device.icon} color="medium-gray" size={2} />
      <StateLink
        to={to}
        params={{ ...params, tab: 'driver' }}
        data-testid="open-device-details"
        onFollow={follow}
      >
        <b className="tvx-text-ellipsis">{device.name}</b>
        <small className="tvx-text-ellipsis">
          {[`@ ${device.agent_name}`, device.vendor, device.model].filter(Boolean).join(' | ')}
        </small>
        <SvgIcon iconName="arrow-right" size={2} />
      </StateLink>
    </li>
  );
}
