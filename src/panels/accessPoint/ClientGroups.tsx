import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../panels.texts';
import { accessPointClients, type ClientGroup } from './accessPointClients';
import './ClientGroups.css';

const TEXTS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.CLIENTS';

/** All devices of the site are looked through, so only when one of them has changed. */
export const useAccessPointClients = (deviceId: number): readonly ClientGroup[] =>
  useLive(
    () => {
      const device = inject('deviceService').getDevice(deviceId);
      return device ? accessPointClients(device) : [];
    },
    () => [deviceId, inject('deviceService').data.revision],
  );

interface ClientGroupsProps {
  groups: readonly ClientGroup[];
  /** Somebody goes to the screen of a client. */
  onLeave?: (() => void) | undefined;
}

/** Who is connected, by network and channel; each opens to its devices. */
export function ClientGroups({ groups, onLeave }: ClientGroupsProps) {
  if (groups.length === 0) return <p>{translate(`${TEXTS}.NO_CONNECTED_CLIENTS`)}</p>;
  return (
    <ul className="tvx-client-groups">
      {groups.map(({ id, ssid, band, channel, devices }) => (
        <li key={id}>
          <details>
            <summary>
              <SvgIcon iconName="chevron-right" size={2} />
              <span>
                <strong>{ssid}</strong>
                <small>
                  {[band, channel && translate(`${TEXTS}.CHANNEL`, { channel })]
                    .filter(Boolean)
                    .join(' · ')}
                </small>
              </span>
              <b>{devices.length}</b>
            </summary>
            {devices.map((device) => (
              <Client key={device.id} device={device} onLeave={onLeave} />
            ))}
          </details>
        </li>
      ))}
    </ul>
  );
}

interface ClientProps {
  device: ClientGroup['devices'][number];
  onLeave: (() => void) | undefined;
}

function Client({ device, onLeave }: ClientProps) {
  const { id, name, ip, icon, isOffline } = device;
  const target = inject('deviceService').getDevice(id);
  if (!target) return null;
  return (
    <div className="tvx-client-groups__client">
      <SvgIcon iconName={icon as IconName} size={2} />
      <StateLink {...deviceLink(target)} onFollow={onLeave}>
        {name}
      </StateLink>
      <small>{isOffline ? translate('KIT.OFFLINE') : ip}</small>
    </div>
  );
}
