/*
 * Tells how many unknown devices of a site asked for an address and offers to switch on the search
 * for them. The store decides what stands below the count: a notice while the site is already
 * searching, or else the button. A click writes through the agent service and sets nothing here,
 * so the notice replaces the button only once the selector gives another value.
 */
import { useSelector } from 'react-redux';
import { logAndThrow } from '@/api/logAndThrow';
import { useWrite } from '@/api/useWrite';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { translate } from './valuePanels.texts';

interface UnknownDevicesProps {
  siteId: number;
  count: number;
}

/** Some that ask for an address aren't among the devices of the site. It can look for them. */
export function UnknownDevices({ siteId, count: unknownDevices }: UnknownDevicesProps) {
  const isSearching = useSelector((state: RootState) =>
    agentsSelectors.selectDhcpDeviceDiscoveryById(state, siteId),
  );
  // This write only ever switches the discovery on; nothing here turns it off.
  const search = useWrite(
    () =>
      inject('agentService')
        .setDeviceDhcpDiscovery(true, siteId)
        .catch((error) => logAndThrow('Error while setting Device DHCP Discovery:', error)),
    { failed: 'DHCP_SIDE_PANEL.UNKNOWN_SECTION.NOT_ENABLED' },
  );
  // The texts read the number under the key `unknownDevices`, so the prop is wrapped in an object
  // of that shape. A count of 1 gives 'to see which one it is.'
  const count = { unknownDevices };
  return (
    <div className="tvx-unknown-devices" aria-live="polite">
      <p>
        <b>{translate('DHCP_SIDE_PANEL.UNKNOWN_SECTION.UNKNOWN_DEVICES', count)}</b>{' '}
        {translate('DHCP_SIDE_PANEL.UNKNOWN_SECTION.FIRST_LINE')}
      </p>
      {isSearching ? (
        <small>
          {translate('DHCP_SIDE_PANEL.UNKNOWN_SECTION.DHCP_ENABLED')}{' '}
          {translate('DHCP_SIDE_PANEL.UNKNOWN_SECTION.PLEASE_WAIT')}
        </small>
      ) : (
        <small>
          <Button
            type="navigation"
            variant="positive"
            height="small"
            loading={search.isBusy}
            onClick={() => void search.run()}
          >
            {translate('DHCP_SIDE_PANEL.UNKNOWN_SECTION.LINK')}
          </Button>{' '}
          {translate('DHCP_SIDE_PANEL.UNKNOWN_SECTION.LAST_LINE', count)}
        </small>
      )}
    </div>
  );
}
