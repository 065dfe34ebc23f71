import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { OutletBanner } from './OutletBanner';
import { OutletCard } from './OutletCard';
import './DeviceOutlets.css';

/** The outlets that give power to others, and what hangs on each. */
export function DeviceOutlets() {
  const { deviceId } = useDeviceHost();
  const host = useDevice(({ agent_id, outlet }) => {
    const outlets = Object.values(outlet).filter(
      ({ type }) => type === 'POWER' || type === 'REBOOTABLE',
    );
    return {
      siteId: agent_id,
      outlets: outlets.map(({ id }) => id),
      isUnlinked: outlets.every(({ devices }) => !devices),
    };
  });
  if (!host) return null;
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
