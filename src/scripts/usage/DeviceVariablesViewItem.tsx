import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { StateLink } from '@/components/StateLink';
import { SvgIcon } from '@/kit/SvgIcon';
import { type Status, StatusBadge } from '@/kit/status/StatusBadge';
import type { Instant } from '@/platform/dates';
import { translate } from '../scripts.texts';
import './DeviceVariablesViewItem.css';

interface DeviceWithScripts {
  id: number;
  siteId: number;
  name: string;
  icon: string | undefined;
  status: Status;
  last_status_change?: Instant;
  computed_location: string;
  /** Without a room or a zone of its own it is where its host is. */
  hasOwnLocation: boolean;
  /** How many its scripts have. */
  variables: number;
  /** How many of its scripts no longer run. */
  stopped: number;
}

/** A device in the list of those that use scripts. */
export const DeviceVariablesViewItem = ({ device }: { device: DeviceWithScripts }) => (
  <li>
    <StateLink
      to="app.agent.detail"
      params={{ agentId: device.siteId, device_id: device.id, tab: 'driver' }}
      className="tvx-script-device"
    >
      <StatusBadge status={device.status} lastStatusChange={device.last_status_change} />
      <SvgIcon iconName={deviceTypeIcon(device.icon ?? '')} color="dark-night" size={2} />
      <span className="tvx-script-device__name">
        <b>{device.name}</b>
        {device.computed_location && (
          <small>
            {device.hasOwnLocation ? device.computed_location : <em>{device.computed_location}</em>}
          </small>
        )}
        {device.stopped > 0 && (
          <small className="tvx-script-device__stopped">
            {translate('CUSTOM_DRIVERS.FAILED_DRIVER.TITLE', { count: device.stopped })}
          </small>
        )}
      </span>
      <span className="tvx-script-device__count">
        <b>{device.variables}</b>
        <small>{translate('METRICS')}</small>
      </span>
    </StateLink>
  </li>
);
