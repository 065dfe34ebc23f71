/*
 * Draws the head of a panel about one device: its name and icon, a link to its site, an address,
 * the status and a link to the device itself. The names and ids come from the row that is passed
 * in, while the status is worked out live from that row and the device the service holds. A dummy
 * shows no status.
 */
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { SvgIcon } from '@/kit/SvgIcon';
import { StatusCell } from '@/kit/table/cells/StatusCell';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { addressesOf, isDummy, listedStatus, useDeviceIcon } from '../devices/deviceFacts';
import { translate } from '../devices/deviceTable.texts';
import type { ListedDevice } from '../listedRows';
import './EntityPanelHeader.css';

export type PanelDevice = ListedDevice &
  Pick<SearchedDevice, 'main_ip_address' | 'primary_ip_address' | 'ip_addresses'>;

/** Which device a panel beside a table is about, with the ways to it and to its site. */
export function DevicePanelHeader({ device }: { device: PanelDevice }) {
  const { id, agent_id, name, agent_name } = device;
  // Only the first address is shown. Without one, the dot that would set it apart goes too.
  const [address] = addressesOf(device);
  // The device is looked up inside the function, so each run asks the service anew instead of
  // holding on to an earlier device.
  const { state, word, variant } = useLive(() =>
    listedStatus(device, inject('deviceService').getDevice(id)),
  );
  return (
    <header className="tvx-entity-header">
      <SquareSvgIcon iconName={useDeviceIcon(device)} color="dark-blue" />
      <div>
        <h3 className="tvx-text-ellipsis">{name}</h3>
        <small>
          <StateLink to="app.agent" params={{ agentId: agent_id }}>
            {agent_name}
          </StateLink>
          {address && ` · ${address}`}
        </small>
      </div>
      {!isDummy(device) && (
        <StatusCell isOnline={state === 'ONLINE'} isIdle={variant === 'neutral'} label={word} />
      )}
      <StateLink {...deviceLink({ id, agent_id, isDummy: isDummy(device) })}>
        <SvgIcon
          iconName="arrow-right"
          size={2}
          aria-label={translate('DEVICE_ACTIONS.OPEN_DEVICE')}
        />
      </StateLink>
    </header>
  );
}
