/*
 * Shows the DHCP value of a site and, below it, the devices behind it, split by whether they have
 * an address. The answer brings ids and requests, the store turns the ids into devices, and each
 * device is then matched with its request by device_id. Devices that the answer merely counts are
 * left to UnknownDevices.
 */
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { HistoryModalManager } from '@/components/variables/HistoryModalManager';
import { WithCallToActionButtonCard } from '@/components/variables/WithCallToActionButtonCard';
import type { RootState } from '@/domain/core/store';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { TitledCard } from '@/kit/cards/TitledCard';
import { unitParser } from '@/kit/values/unitParser';
import { DhcpDeviceRow } from './DhcpDeviceRow';
import { siteDhcpRequests } from './siteDhcpRequests';
import { UnknownDevices } from './UnknownDevices';
import { ValuePanel, type ValuePanelProps } from './ValuePanel';
import { translate } from './valuePanels.texts';

/**
 * One array for all renders: a new [] each time would be a changed argument for the selectors and
 * defeat any memoizing by reference.
 */
const NONE: number[] = [];

/** Which devices of a site ask for an address, and how often. */
export function DhcpPanel({ column, row, onClose }: ValuePanelProps) {
  const reply = useAnswer(siteDhcpRequests(row.id));
  // The selectors below are hooks and can't wait inside Loaded, so they run with no ids until the
  // answer is there.
  const ids = reply.answer?.deviceIds ?? NONE;
  const withoutIp = useSelector((state: RootState) =>
    deviceSelectors.selectDevicesWithoutIpAddressByIds(state, ids),
  );
  const withIp = useSelector((state: RootState) =>
    deviceSelectors.selectDevicesWithIpAddressByIds(state, ids),
  );
  // Taken from the table row, so the card at the top needs no reply and stands outside Loaded.
  const value = row.variable_data.find(({ field }) => field === column.id)?.value;
  return (
    <ValuePanel title={column.label} site={row} onClose={onClose}>
      <WithCallToActionButtonCard
        entityName="AGENT"
        agentId={row.id}
        title={column.label}
        description={translate('DHCP_SIDE_PANEL.DHCP_DESCRIPTION')}
        value={unitParser(value, column.units)}
        column={column}
        row={{ original: row }}
      />
      <Loaded reply={reply}>
        {({ requests, unknownDevices }) => {
          // Serves both cards. If find has no match, the row gets an undefined request and shows a
          // dash.
          const rows = (devices: typeof withIp) =>
            devices.map((device) => (
              <DhcpDeviceRow
                key={device.id}
                column={column}
                site={row}
                device={device}
                request={requests.find(({ device_id }) => device_id === device.id)}
              />
            ));
          // The first card is also needed when no listed device lacks an address but some are
          // unknown: with withoutIp empty and unknownDevices at 3, it holds UnknownDevices alone
          // and no empty list.
          return (
            <HistoryModalManager>
              {(withoutIp.length > 0 || unknownDevices > 0) && (
                <TitledCard title={translate('DHCP_SIDE_PANEL.WITHOUT_IP')}>
                  {withoutIp.length > 0 && <ul>{rows(withoutIp)}</ul>}
                  {unknownDevices > 0 && <UnknownDevices siteId={row.id} count={unknownDevices} />}
                </TitledCard>
              )}
              {withIp.length > 0 && (
                <TitledCard title={translate('DHCP_SIDE_PANEL.WITH_IP')}>
                  <ul>{rows(withIp)}</ul>
                </TitledCard>
              )}
            </HistoryModalManager>
          );
        }}
      </Loaded>
    </ValuePanel>
  );
}
