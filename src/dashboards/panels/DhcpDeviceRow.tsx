/*
 * Draws one device as a card row with its address, vendor and rate of DHCP requests. The device
 * and its request come from the caller, which has matched them; the address is read from the store
 * by device id. The rate goes to WithCallToActionCell twice, raw for its actions and formatted as
 * the visible text.
 */
import { useRouter } from '@uirouter/react';
import { useSelector } from 'react-redux';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { WithCallToActionCell } from '@/components/variables/WithCallToActionCell';
import type { RootState } from '@/domain/core/store';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import type { DeviceState } from '@/domain/devices/store/deviceState';
import { CardRow } from '@/kit/cards/CardRow';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { unitParser } from '@/kit/values/unitParser';
import { halvesOf } from '@/platform/addressHalves';
import type { DhcpRequest } from '@/requests/sites/dhcpRequests';
import type { ValuePanelProps } from './ValuePanel';

interface DhcpDeviceRowProps {
  column: ValuePanelProps['column'];
  site: ValuePanelProps['row'];
  device: DeviceState;
  /**
   * Undefined when the answer has no entry for the device; the row is still drawn, with a dash for
   * the rate.
   */
  request: DhcpRequest | undefined;
}

/** A device that asks for an address: how often, since when, and the way to it. */
export function DhcpDeviceRow({ column, site, device, request }: DhcpDeviceRowProps) {
  const { stateService } = useRouter();
  const { id, name, icon, vendor } = device;
  const address = useSelector((state: RootState) =>
    deviceSelectors.selectIpAddressByDeviceId(state, id),
  );
  // Only an address with four parts between dots is split. A missing one or a usual IPv6 one gives
  // no halves, and the hint is then the vendor alone, without the separator.
  const halves = address?.split('.').length === 4 ? halvesOf(address) : undefined;
  // Compared with undefined below rather than tested for truth, so a rate of 0 is shown as a value
  // and only a missing one becomes a dash.
  const rate = request?.requests_per_hour;
  return (
    <CardRow
      mark={<SquareSvgIcon iconName={deviceTypeIcon(icon)} color="dark-blue" />}
      name={name}
      hint={
        <>
          {halves && (
            <>
              {halves.first_2}.<b>{halves.last_2}</b>
            </>
          )}
          {halves && vendor && ' | '}
          {vendor}
        </>
      }
    >
      <div>
        <WithCallToActionCell
          agentId={site.id}
          deviceId={id}
          entityDisplayName={site.display_name}
          columnId={column.id}
          columnLabel={column.label}
          columnUnit={column.units}
          variableId={request?.variable_id}
          variableValue={rate === undefined ? undefined : String(rate)}
          variableValueUpdateTime={request?.value_update_time}
          renderHistoryButton
          hideMonitoringProfiles
          onOpenViewDetails={() =>
            void stateService.go('app.agent.detail', { agentId: site.id, device_id: id })
          }
          justifyContent="flex-end"
        >
          {rate === undefined ? '–' : unitParser(rate, column.units)}
        </WithCallToActionCell>
      </div>
    </CardRow>
  );
}
