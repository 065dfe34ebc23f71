/*
 * Lists the outlets of the current device that power others, with one card for each. A locked
 * device gets the banner for unlocking instead. Cards receive ids and read their outlet
 * themselves.
 */
import { UnlockBanner } from '../access/UnlockBanner';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { OutletBanner } from './OutletBanner';
import { OutletCard } from './OutletCard';
import { translate } from './outlets.texts';
import './DeviceOutlets.css';

const PURPOSE = 'device-management';

/** The outlets that give power to others, and what hangs on each. */
export function DeviceOutlets() {
  const { deviceId } = useDeviceHost();
  const host = useDevice((device) => {
    // Other kinds of outlet, such as a network port of type POE, are left out.
    const outlets = Object.values(device.outlet).filter(
      ({ type }) => type === 'POWER' || type === 'REBOOTABLE',
    );
    // `isUnlinked` holds while none of these outlets has a `devices` value; the first link
    // therefore takes the banner away.
    return {
      siteId: device.agent_id,
      isLocked: device.isLocked(PURPOSE),
      outlets: outlets.map(({ id }) => id),
      isUnlinked: outlets.every(({ devices }) => !devices),
    };
  });
  if (!host) return null;
  if (host.isLocked) return <UnlockBanner purpose={PURPOSE} tabName={translate('OUTLET.POWER')} />;
  return (
    <div className="tvx-outlets">
      {host.isUnlinked && <OutletBanner siteId={host.siteId} />}
      <ul>
        {host.outlets.map((id) => (
          <li key={id}>
            <OutletCard hostId={deviceId} outletId={id} />
          </li>
        ))}
      </ul>
    </div>
  );
}
